/*
 * Maps each drawing name to a view box and the shapes inside it. `Drawing` looks a name up here,
 * works out the missing side from the box and hands both to `Art`, which paints them. Most entries
 * are a single glyph built by `mark`; the composed ones list glyphs, paths or words in the units
 * of their own box. The keys also form the type of the names that callers may use, so renaming one
 * changes that type.
 */
import type { Box, GlyphName, Shape } from './art';
import { glyphs } from './paths';

interface Picture {
  /**
   * Gives the view box and also the proportions: `Drawing` divides width by height, so the height
   * must not be 0. A glyph without `at` is fitted into this whole box.
   */
  box: Box;
  /**
   * Painted in order, later shapes over earlier ones. In `brand-pin` the white circle has to
   * follow the pin and precede the logo, or it would be hidden or hide the logo.
   */
  shapes: readonly Shape[];
}

/**
 * Each use wraps it as a tint, so a caller's colour still replaces it.
 */
const blue = '#115bb9';

/** One glyph in the caller's colour; `room` is left free around it, as a share of its size. */
function mark(glyph: GlyphName, color = '#3f536c', room = 0): Picture {
  const [x, y, width, height] = glyphs[glyph][0];
  // Room is added on both sides, hence the doubled share in width and height. A glyph box of 0 0
  // 20 20 with a room of 0.2 becomes -4 -4 28 28.
  const box = [x - width * room, y - height * room, width * (1 + 2 * room), height * (1 + 2 * room)] as const;
  // Passing the glyph's own box as `at` makes the fit a scale of 1 with no shift. Without it `Art`
  // would stretch the glyph over the enlarged box and the free room would vanish.
  return { box, shapes: [{ glyph, at: glyphs[glyph][0], fill: { tint: color } }] };
}

/** View box of bank cards. */
const cardBox = [0, 0, 780, 500] as const;

/**
 * These three stand outside the table because two names share each of them, and an object literal
 * cannot refer to its own keys. `undefined` keeps the default colour while still setting the room.
 */
const close = mark('cross', undefined, 0.2);
const down = mark('mdiChevronDown');
const pin = mark('mdiMapMarkerOutline');

/**
 * A plain string colour stays as it is, while a `tint` gives way to the caller's colour: in `logo`
 * the word changes and the sun does not. The middle shape of the card with two circles is their
 * overlap. Their centres lie 100 units either side of x 390 with a radius of 170, so they cross
 * 137.5 above and below y 250, at 112.5 and 387.5.
 */
export const drawings = {
  close,
  check: mark('mdiCheck'),
  'check-circle': mark('mdiCheckCircle'),
  'arrow-left': mark('mdiArrowLeft'),
  'chevron-down': down,
  'chevron-up': mark('mdiChevronUp'),
  'chevron-left': mark('mdiChevronLeft'),
  'chevron-right': mark('mdiChevronRight'),
  calendar: mark('mdiCalendarMonthOutline'),
  search: mark('mdiMagnify'),
  pin,
  map: mark('mdiMapOutline'),
  filter: mark('mdiTuneVariant'),
  sort: mark('mdiSwapVertical'),
  heart: mark('mdiHeart'),
  'heart-outline': mark('mdiHeartOutline'),
  share: mark('mdiShareVariant'),
  facebook: mark('mdiFacebook'),
  whatsapp: mark('mdiWhatsapp'),
  eye: mark('mdiEyeOutline'),
  'eye-off': mark('mdiEyeOffOutline'),
  'email-sent': mark('mdiEmailCheckOutline'),

  // Ski centres
  HikingL: mark('mdiHiking'),
  Temperature: mark('mdiThermometer'),
  Wind: mark('mdiWeatherWindy'),
  Snow: mark('mdiSnowflake'),
  Mountein: mark('mdiImageFilterHdr'),
  Road: mark('mdiRoadVariant'),
  Camera: mark('mdiCctv'),
  LiveIcon: mark('mdiBroadcast', '#d80939'),

  // The account area's menu
  AccountIcon: mark('mdiAccount'),
  AccountGroupIcon: mark('mdiAccountGroup'),
  ReservationIcon: mark('mdiBagSuitcase'),
  WalletIcon: mark('mdiWallet'),
  ReviewIcon: mark('mdiCommentText'),
  FavoritesIcon: mark('mdiHeart'),
  PayProgramIcon: mark('mdiCashClock'),
  PayMethodIcon: mark('mdiCreditCard'),
  CloseButtonIcon: close,
  CouponIcon: mark('mdiTicketPercent'),
  QuestionIcon: mark('mdiHelpCircle'),
  SaleOfficeIcon: mark('mdiStore'),
  ContactIcon: mark('mdiEmail'),
  CallerPhoneIcon: mark('mdiPhoneInTalk'),
  AboutUsIcon: mark('zv'),
  LogoutIcon: mark('mdiLogout'),
  RightArrowIcon: mark('mdiChevronRight'),
  ZvClubMenu: mark('coins'),
  DownArrowIcon: down,
  TabIcon: mark('mdiTab'),

  // The search forms, the hotel list and its map
  OtelIcon: mark('hotel'),
  TourIcon: mark('mdiSignDirection'),
  PlaneIcon: mark('mdiAirplane'),
  PinIcon: pin,
  HostingIcon: mark('mdiCalendarMonthOutline'),
  HostingNumberIcon: mark('mdiAccountMultipleOutline'),
  DepartureIcon: mark('mdiAirplaneTakeoff'),
  ArrivalIcon: mark('mdiAirplaneLanding'),
  ClassFilledIcon: mark('mdiSeatReclineExtra'),
  SwapIcon: mark('mdiSwapHorizontal'),
  CancelIcon: mark('mdiCloseCircleOutline'),
  PlayIcon: mark('mdiPlay'),
  ConnectionIcon: mark('mdiTransitConnectionVariant'),
  MapIcon: mark('mdiMapSearchOutline'),
  BlueCloseIcon: mark('cross', blue, 0.2),
  BlueIcon: mark('mdiMapMarker', blue),
  MarkIcon: {
    box: [0, 0, 16, 22],
    shapes: [
      { glyph: 'mdiMapMarker', at: [1, 1, 14, 20], fill: '#fff', stroke: { tint: blue }, strokeWidth: 1.5 },
      { glyph: 'mdiCircle', at: [5.5, 5.5, 5, 5], fill: { tint: blue } },
    ],
  },

  // The hotel page
  InfoIcon: mark('mdiInformationOutline'),
  PurpleIcon: mark('mdiCreation', '#843792'),
  MicrophoneIcon: mark('mdiMicrophoneVariant'),
  PercentageIcon: mark('mdiSale'),

  // A booked journey
  TakeoffIcon: mark('mdiAirplaneTakeoff'),
  TransferBusSimpleIcon: mark('mdiBusSide'),
  TransportRouteArrowIcon: {
    box: [0, 0, 70, 12],
    shapes: [{ d: 'M1 6H8M14 6H21M27 6H34M40 6H47M53 6H68M63 1L68.5 6L63 11', stroke: { tint: '#6f819a' } }],
  },

  // What a stay was like, from the worst to the best
  SmileVerySad: mark('mdiEmoticonCryOutline'),
  SmileSad: mark('mdiEmoticonSadOutline'),
  SmileNone: mark('mdiEmoticonNeutralOutline'),
  SmileIcon: mark('mdiEmoticonHappyOutline'),
  SmileMouth: mark('mdiEmoticonExcitedOutline'),

  // The brand
  logo: {
    box: [0, 0, 115, 29],
    shapes: [
      { glyph: 'wordmark', at: glyphs.wordmark[0], fill: { tint: '#004CAA' } },
      { glyph: 'zvSun', at: [66.5, 0.4, 8.2, 7.4], fill: '#F38421' },
    ],
  },
  'club-mark': {
    box: [0, 0, 24, 24],
    shapes: [
      { glyph: 'mdiCircle', fill: '#F38421' },
      { d: 'M12 2A10 10 0 0 1 12 22A10 10 0 0 1 12 2Z', stroke: '#fff' },
      { glyph: 'zvLogo', at: [5, 4.5, 14, 13], fill: '#fff' },
    ],
  },
  'club-logo': {
    box: [0, 0, 81, 24],
    shapes: [
      { glyph: 'mdiCircle', at: [0, 1, 22, 22], fill: '#F38421' },
      { glyph: 'zvLogo', at: [4, 5, 14, 13], fill: '#fff' },
      { glyph: 'clubWord', at: [26, 6, 55, 12], fill: { tint: '#004CAA' } },
    ],
  },
  'brand-pin': {
    box: [0, 0, 28, 40],
    shapes: [
      { glyph: 'mdiMapMarker', at: [0, 0, 28, 40], fill: '#004CAA' },
      { glyph: 'mdiCircle', at: [4, 4, 20, 20], fill: '#fff' },
      { glyph: 'zvLogo', at: [6.5, 6, 15, 14], fill: '#004CAA' },
    ],
  },

  // Bank cards
  'card-mastercard': {
    box: cardBox,
    shapes: [
      { d: 'M290 80A170 170 0 0 1 290 420A170 170 0 0 1 290 80Z', fill: '#eb001b' },
      { d: 'M490 80A170 170 0 0 1 490 420A170 170 0 0 1 490 80Z', fill: '#f79e1b' },
      { d: 'M390 112.5A170 170 0 0 1 390 387.5A170 170 0 0 1 390 112.5Z', fill: '#ff5f00' },
    ],
  },
  'card-visa': {
    box: cardBox,
    shapes: [{ word: 'VISA', x: 390, y: 340, fontSize: 260, letterSpacing: -8, fill: '#1a1f71' }],
  },
  'card-plain': {
    box: cardBox,
    shapes: [
      {
        d: 'M40 0H740A40 40 0 0 1 780 40V460A40 40 0 0 1 740 500H40A40 40 0 0 1 0 460V40A40 40 0 0 1 40 0Z',
        fill: '#33415c',
      },
      {
        d: 'M85 130H185A20 20 0 0 1 205 150V215A20 20 0 0 1 185 235H85A20 20 0 0 1 65 215V150A20 20 0 0 1 85 130Z',
        fill: '#e0b354',
      },
      { d: 'M75 320H195M245 320H365M415 320H535M585 320H705M75 400H300', stroke: '#fff', strokeWidth: 26 },
    ],
  },
} satisfies Record<string, Picture>;

/**
 * `satisfies` checks the entries without widening the keys to `string`, so this stays a union of
 * the exact names.
 */
export type DrawingName = keyof typeof drawings;
