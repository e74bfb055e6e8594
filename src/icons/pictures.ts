/*
 * Holds the icons that take a list of shapes instead of one plain glyph, for `Art` to paint from
 * first to last. Backgrounds therefore come first, as the disc in `success` does before its tick.
 * Coordinates are in the units of each icon's view box, which is not kept here, so the two have to
 * be changed together. Colours written as strings are fixed, while tints yield to the caller's
 * colour. `homeTab` also needs a blend passed to `Art`, since its outer disc is filled with the
 * gradient defined from it. The constants below are parts that several icons share.
 */
import type { Shape } from './art';
import { glyphs } from './paths';

/**
 * A default, not a fixed colour: it serves fills and strokes alike and is replaced wherever the
 * caller gives a colour. In `noCard` a caller's red reaches the card and the cross, but the pale
 * disc between them keeps its own string colour, so the cross stays readable against the card.
 */
const dark = { tint: '#222' };
/**
 * Not the same as the string '#fff', which the caller cannot change. Given red, `whiteCalendar`
 * gets red lines and no fill, whereas `hollowCalendar` keeps its white lines and has its body
 * filled red.
 */
const white = { tint: '#fff' };
/**
 * Paints nothing until the caller gives a colour, and then takes that colour. Leaving `fill` out
 * looks the same at first but never picks the colour up. So `info` in red has a red disc behind a
 * grey ring, while its letter, which has no `fill`, stays a plain stroke.
 */
const empty = { tint: 'none' };
/**
 * Colours every shape of `visa` and `conditions`, so a caller's colour changes those icons as a
 * whole. Shapes that use it for the stroke alone, such as the card's frame, remain outlines.
 */
const ink = { tint: '#3f526b' };

/**
 * A rounded body from 1, 2.5 to 12, 13, a line across it at 6.25 and two pegs at x 4 and 9. The
 * line and the pegs enclose no area, so a fill colours the body alone. Each of its three icons
 * strokes it 1.5 wide, which adds 0.75 all round: the drawing reaches from 0.25 to 12.75 across
 * and, with the round caps of the pegs, from 0.25 to 13.75 down.
 */
const calendar =
  'M2.75 2.5H10.25A1.75 1.75 0 0 1 12 4.25V11.25A1.75 1.75 0 0 1 10.25 13H2.75A1.75 1.75 0 0 1 1 11.25V4.25A1.75 1.75 0 0 1 2.75 2.5ZM1 6.25H12M4 1V3.5M9 1V3.5';
/**
 * A circle of radius 8.5 around 10, 10, made of two half arcs because a single arc that ends where
 * it starts draws nothing. The other circles written as paths here follow the same pattern. With a
 * stroke of 2 the ring reaches from 0.5 to 19.5, so a wider stroke or radius soon leaves a box of
 * 20.
 */
const infoRing = 'M10 1.5A8.5 8.5 0 0 1 10 18.5A8.5 8.5 0 0 1 10 1.5Z';
/**
 * The stem runs from 9.5 to 14. The dot is a line just 0.01 long, whose round caps, set in `Art`,
 * turn it into a spot as wide as the stroke, here 2. The windows of `buildingTile` are drawn the
 * same way. It is kept apart from the ring so that a caller's colour can fill the ring without
 * touching the letter.
 */
const infoLetter = 'M10 9.5V14M10 6H10.01';
/**
 * A tile of 32 by 32 with corners of radius 8, so the straight sides run from 8 to 24. It has to
 * be the first shape of its icon, or it would cover the white drawing on it. Glyphs placed at 6, 6
 * with a size of 20 are centred on 16, 16 and leave 6 units free on each side.
 */
const square = 'M8 0H24A8 8 0 0 1 32 8V24A8 8 0 0 1 24 32H8A8 8 0 0 1 0 24V8A8 8 0 0 1 8 0Z';
/**
 * A whole shape, not just a path: a white bar 1 wide and 42 high that closes the right side of
 * `clubJoin` and `clubEarn`. Words are anchored at their middle, so their x of 36.5 is half of the
 * 73 units left of the bar; moving the bar means moving the words too. `clubSpend` has no bar and
 * centres its words on 37.
 */
const divider = { d: 'M73 0H74V42H73Z', fill: '#fff' };

/** Icons of several shapes, each in the units of its view box. */
export const pictures = {
  homeTab: [
    { d: 'M27 0A27 27 0 0 1 27 54A27 27 0 0 1 27 0Z', fill: 'url(#blend)' },
    { glyph: 'mdiCircle', at: [3, 3, 48, 48], fill: '#fff' },
    { glyph: 'zvLogo', at: [11, 11, 32, 29], fill: '#004FB0' },
  ],
  nearMe: [
    { glyph: 'mdiCircle', fill: '#115BB9' },
    { glyph: 'mdiNavigationVariant', at: [9, 10, 16, 16], fill: '#EDF4FD', stroke: '#EDF4FD' },
  ],
  hotelBySea: [
    { glyph: 'mdiOfficeBuilding', at: [2, 0, 8.289, 8.6], fill: dark },
    { d: 'M.6 10q1.4 1.2 2.8 0t2.8 0 2.8 0 2.8 0M.6 12.2q1.4 1.2 2.8 0t2.8 0 2.8 0 2.8 0', stroke: dark },
  ],
  whiteCalendar: [{ d: calendar, stroke: white, strokeWidth: 1.5 }],
  boldCalendar: [
    { glyph: 'mdiCalendarMonthOutline', at: [1, 1, 23, 23], fill: '#6F7E90', stroke: '#6F7E90', strokeWidth: 0.2 },
  ],
  ringAndHeart: [
    { glyph: 'mdiHeart', at: [4.8, 0, 10, 8], fill: dark },
    { glyph: 'mdiRing', at: [0, 9.5, 19.534, 21.4], fill: dark },
  ],
  twoChildren: [
    { glyph: 'mdiBabyFaceOutline', at: [0, 0, 15.4, 19.61], fill: dark },
    { glyph: 'mdiBabyFaceOutline', at: [16.46, 0, 15.4, 19.61], fill: dark },
  ],
  noCard: [
    { glyph: 'mdiCreditCard', at: [0, 0, 12.727, 10], fill: dark },
    { glyph: 'mdiCircle', at: [8.085, 6.085, 7, 7], fill: '#f0fff9' },
    { d: 'M10.4 8.4L12.8 10.8M12.8 8.4L10.4 10.8', stroke: dark, strokeWidth: 1.2 },
  ],
  squareMetres: [
    {
      d: 'M.6.6H11.74V11.74H.6ZM3.4 8.94L8.94 3.4M5.7 3.4H8.94V6.64M3.4 5.7V8.94H6.64',
      stroke: dark,
      strokeWidth: 1.2,
    },
  ],
  moonPlusOne: [
    { d: 'M8.9 7.7A4.4 4.4 0 1 1 4.4 1.2A4.6 4.6 0 0 0 8.9 7.7Z', stroke: { tint: '#3F536C' } },
    {
      d: 'M6.4 2.7H7.6V1.5H8.5V2.7H9.7V3.6H8.5V4.8H7.6V3.6H6.4ZM10.1 1.6L11.2.8H11.8V5.3H10.9V2L10.1 2.6Z',
      fill: { tint: '#3F536C' },
    },
  ],
  logo: [
    { glyph: 'zv', at: glyphs.zv[0], fill: '#004CAA' },
    { glyph: 'zvSun', at: glyphs.zvSun[0], fill: '#F38421' },
  ],
  blueCalendar: [{ d: calendar, fill: empty, stroke: '#3659AD', strokeWidth: 1.5 }],
  hollowCalendar: [{ d: calendar, fill: empty, stroke: '#fff', strokeWidth: 1.5 }],
  success: [
    { glyph: 'mdiCircle', fill: '#009154' },
    { glyph: 'mdiCheck', at: [13, 13, 28, 28], fill: '#fff' },
  ],
  error: [
    { glyph: 'mdiCircle', fill: '#ff0c1a' },
    { glyph: 'cross', at: [16, 16, 22, 22], fill: '#fff' },
  ],
  paleTimer: [{ glyph: 'mdiTimerOutline', fill: dark, opacity: 0.7 }],
  plusFilled: [{ glyph: 'plus', at: [1, 1, 15, 15], fill: { tint: '#115BB9' }, stroke: { tint: '#115BB9' } }],
  plusEmpty: [{ glyph: 'plus', at: [1, 1, 15, 15], stroke: { tint: '#115BB9' } }],
  info: [
    { d: infoRing, fill: empty, stroke: '#6F7E90', strokeWidth: 2 },
    { d: infoLetter, stroke: '#6F7E90', strokeWidth: 2 },
  ],
  logout: [
    { d: 'M10 20.5H5.5A2 2 0 0 1 3.5 18.5V5.5A2 2 0 0 1 5.5 3.5H10', fill: empty, stroke: '#3F536C', strokeWidth: 2 },
    { d: 'M10 12H20.5M16 7.5L20.5 12L16 16.5', stroke: '#3F536C', strokeWidth: 2 },
  ],
  eye: [
    {
      d: 'M1 10C3 6.2 6.2 4 10 4S17 6.2 19 10C17 13.8 13.8 16 10 16S3 13.8 1 10ZM10 7.4A2.6 2.6 0 0 1 10 12.6A2.6 2.6 0 0 1 10 7.4Z',
      stroke: { tint: '#6F7E90' },
      strokeWidth: 1.5,
    },
  ],
  baggageTile: [
    { d: square, fill: '#115BB9' },
    { glyph: 'mdiBagSuitcase', at: [6, 6, 20, 20], fill: '#fff' },
  ],
  buildingTile: [
    { d: square, fill: '#115BB9' },
    { d: 'M10 6H22A1 1 0 0 1 23 7V26H18V22.5H14V26H9V7A1 1 0 0 1 10 6Z', fill: '#fff' },
    { d: 'M13 10H13.1M19 10H19.1M13 14H13.1M19 14H19.1M13 18H13.1M19 18H19.1', stroke: '#115BB9', strokeWidth: 2 },
  ],
  cableCarTile: [
    { d: square, fill: '#115BB9' },
    { glyph: 'mdiGondola', at: [6, 6, 20, 20], fill: '#fff' },
  ],
  airport: [
    { d: 'M3 6H11L9.5 10H4.5ZM5.5 10H8.5V21H5.5ZM2 21H22', fill: empty, stroke: '#fff', strokeWidth: 1.5 },
    { d: 'M7 3.5V6', stroke: '#fff', strokeWidth: 1.5 },
    { glyph: 'mdiAirplane', at: [12.5, 6, 10, 9], fill: '#fff' },
  ],
  clubJoin: [
    { glyph: 'mdiAccountStar', at: [28, 2, 18, 18], fill: '#fff' },
    { word: 'İlk Üyeliğe', x: 36.5, y: 30, fontSize: 6, fill: '#fff' },
    { word: '1.000 ZV Puan Kazan', x: 36.5, y: 38, fontSize: 6, fill: '#fff' },
    divider,
  ],
  clubEarn: [
    {
      d: 'M33.5 7A4.5 4.5 0 0 1 33.5 16A4.5 4.5 0 0 1 33.5 7ZM39.7 8.2A4.5 4.5 0 1 1 37.4 15.2M26.5 8.5Q28.5 3.5 34 3M34 3L32 1.4M34 3L32.4 5M46.5 14.5Q44.5 19.5 39 20M39 20L41 21.6M39 20L40.6 18',
      stroke: '#fff',
    },
    { word: 'Harcadıkça', x: 36.5, y: 30, fontSize: 6, fill: '#fff' },
    { word: 'ZV Puan Kazan', x: 36.5, y: 38, fontSize: 6, fill: '#fff' },
    divider,
  ],
  clubSpend: [
    {
      d: 'M33 6H43A1.5 1.5 0 0 1 44.5 7.5V18A1.5 1.5 0 0 1 43 19.5H33A1.5 1.5 0 0 1 31.5 18V7.5A1.5 1.5 0 0 1 33 6ZM35.5 6V3H40.5V6M28.5 7V18.5',
      stroke: '#fff',
      strokeWidth: 1.5,
    },
    { word: 'Rezervasyonlarında', x: 37, y: 30, fontSize: 6, fill: '#fff' },
    { word: 'Kullan', x: 37, y: 38, fontSize: 6, fill: '#fff' },
  ],
  mapAndLens: [
    { glyph: 'mapCut', at: [2, 2, 36, 36], fill: { tint: '#115BB9' } },
    { glyph: 'mapLens', at: [20, 21, 22.5, 22.5], fill: { tint: '#4C84CA' } },
  ],
  thinChevron: [{ d: 'M1 1L7 7L1 13', stroke: { tint: '#3F536C' }, strokeWidth: 2 }],
  orangeInfo: [
    { d: infoRing, fill: empty, stroke: '#F38421', strokeWidth: 2 },
    { d: infoLetter, stroke: '#F38421', strokeWidth: 2 },
  ],
  moonAndPluses: [
    { d: 'M18 8A21 21 0 1 0 41 36A18 18 0 0 1 18 8Z', fill: '#000', stroke: dark },
    {
      d: 'M32 3H37V10H44V15H37V22H32V15H25V10H32ZM26 23H29V27H33V30H29V34H26V30H22V27H26ZM40 25H42.5V28.5H46V31H42.5V34.5H40V31H36.5V28.5H40Z',
      fill: dark,
    },
  ],
  visa: [
    {
      d: 'M3.5 1H37A2.5 2.5 0 0 1 39.5 3.5V23.6A2.5 2.5 0 0 1 37 26.1H3.5A2.5 2.5 0 0 1 1 23.6V3.5A2.5 2.5 0 0 1 3.5 1Z',
      stroke: ink,
      strokeWidth: 2,
    },
    { glyph: 'mdiCheckDecagram', at: [5, 7, 13, 13], fill: ink },
    {
      d: 'M21 6L23 11L25 6M27.5 6V11M33 6H31A1.2 1.2 0 0 0 31 8.5H32A1.2 1.2 0 0 1 32 11H30',
      stroke: ink,
      strokeWidth: 1.3,
    },
    { d: 'M34.2 11L35.7 6L37.2 11M34.8 9.4H36.6', stroke: ink, strokeWidth: 1.1 },
    { d: 'M21 14.5H35M21 18H35M21 21.5H30', stroke: ink, strokeWidth: 1.6 },
  ],
  conditions: [
    { d: 'M4.5 4V31M24.3 4V31', stroke: ink, strokeWidth: 1.8 },
    { d: 'M2 2.5H26.8M2 32.8H26.8', stroke: ink, strokeWidth: 4 },
    { d: 'M9.4 10.2H9.5', stroke: ink, strokeWidth: 3.4 },
    {
      d: 'M7.8 17.8L9.2 19.3L11.6 16.3M8 24.1L11 27.1M11 24.1L8 27.1M14.5 10.2H20.5M14.5 17.8H20.5M14.5 25.6H20.5',
      stroke: ink,
      strokeWidth: 1.8,
    },
  ],
  consultant: [
    { glyph: 'mdiFaceWomanOutline', at: [0, 7, 27, 28], fill: white },
    { glyph: 'mdiChatOutline', at: [23, 0, 13.43, 12], fill: white },
  ],
  limousine: [
    {
      d: 'M6.5 19.5H2V13.5Q2 11.5 4 11L12 9.2L18.5 4H40.5L48.5 9.5L57.5 11.2Q60.5 12 60.5 15V19.5H55.5M16.5 19.5H45.5M15 10H47M25 4V10M35.5 4V10M26.5 4V1H33.5V4',
      stroke: white,
      strokeWidth: 1.5,
    },
    {
      d: 'M11.5 15A4.5 4.5 0 0 1 11.5 24A4.5 4.5 0 0 1 11.5 15ZM50.5 15A4.5 4.5 0 0 1 50.5 24A4.5 4.5 0 0 1 50.5 15Z',
      stroke: white,
      strokeWidth: 1.5,
    },
  ],
  flightPackage: [
    { glyph: 'ticketPackage', at: [0, 2.5, 20, 17], fill: white },
    { glyph: 'spark', at: [1.5, 0, 5.5, 5.5], fill: white },
    { glyph: 'spark', at: [15.5, 15, 4.5, 4.5], fill: white },
  ],
  flyRoom: [
    {
      d: 'M4 0H56.891A4 4 0 0 1 60.891 4V13.5A5.8 5.8 0 0 0 60.891 25V34.565A4 4 0 0 1 56.891 38.565H4A4 4 0 0 1 0 34.565V25A5.8 5.8 0 0 0 0 13.5V4A4 4 0 0 1 4 0Z',
      fill: white,
    },
    { glyph: 'mdiAirplane', at: [10, 9.5, 20, 20], fill: { tint: '#578bce' } },
    { glyph: 'hotel', at: [34, 8, 16, 22.5], fill: { tint: '#578bce' } },
  ],
  planeAndCar: [
    { glyph: 'mdiAirplane', at: [0, 0, 16, 16], fill: { tint: '#6f7e90' } },
    { glyph: 'mdiCar', at: [18.5, 1, 15.321, 14], fill: { tint: '#6f7e90' } },
  ],
  passenger: [
    { glyph: 'mdiSeatPassenger', at: [0, 1.5, 16, 21], fill: white },
    {
      d: 'M12.5 1H15A1.9 1.9 0 0 1 16.9 2.9V8A1.9 1.9 0 0 1 15 9.9H12.5A1.9 1.9 0 0 1 10.6 8V2.9A1.9 1.9 0 0 1 12.5 1Z',
      stroke: white,
      strokeWidth: 1.4,
    },
  ],
  thinHeart: [
    {
      d: 'M8 14L2.1 8A3.6 3.6 0 0 1 2.1 3A3.5 3.5 0 0 1 7.1 3L8 4L8.9 3A3.5 3.5 0 0 1 13.9 3A3.6 3.6 0 0 1 13.9 8Z',
      stroke: white,
    },
  ],
  showMore: [
    { d: 'M85 5V9', stroke: dark },
    { d: 'M82 9L85 13L88 9Z', fill: dark, stroke: dark },
  ],
  showLess: [{ d: 'M85 13V9M82 9L85 5L88 9Z', stroke: '#CFD4DA' }],
  priceTag: [
    {
      d: 'M2 3A1 1 0 0 1 3 2H9L16.3 9.3A1 1 0 0 1 16.3 10.7L10.7 16.3A1 1 0 0 1 9.3 16.3L2 9ZM5.5 4.3A1.2 1.2 0 0 1 5.5 6.7A1.2 1.2 0 0 1 5.5 4.3Z',
      fill: empty,
      stroke: white,
    },
    {
      d: 'M10 7.6L10.7 9.2L12.4 9.3L11.1 10.5L11.5 12.2L10 11.3L8.5 12.2L8.9 10.5L7.6 9.3L9.3 9.2Z',
      fill: empty,
      stroke: white,
      strokeWidth: 0.8,
    },
  ],
  share: [
    { d: 'M12 3.5L4 8L12 12.5', stroke: '#fff' },
    {
      d: 'M12 1.2A2.3 2.3 0 0 1 12 5.8A2.3 2.3 0 0 1 12 1.2ZM4 5.7A2.3 2.3 0 0 1 4 10.3A2.3 2.3 0 0 1 4 5.7ZM12 10.2A2.3 2.3 0 0 1 12 14.8A2.3 2.3 0 0 1 12 10.2Z',
      fill: { tint: '#000' },
      stroke: '#fff',
    },
  ],
  premium: [
    { glyph: 'zvLogo', at: [0, 0, 16, 12], fill: { tint: '#fff' } },
    { d: 'M22 0H23V12H22Z', fill: { tint: '#fff' } },
    { word: 'PREMIUM', x: 70, y: 10, fontSize: 11, letterSpacing: 3, fill: { tint: '#fff' } },
  ],
} satisfies Record<string, readonly Shape[]>;
