/** The colours that controls share; a screen with a look of its own takes a theme instead. */
export const colors = {
  ink: '#3f536c',
  /** Secondary lines and captions. */
  inkSoft: 'rgba(63, 83, 108, 0.7)',
  hint: '#6f7e90',
  /** Frames of fields and boxes. */
  line: '#cfd4da',
  /** Frames of cards and lines between their parts. */
  cardLine: 'rgba(207, 212, 218, 0.6)',
  /** Lines between the parts of a page. */
  separator: 'rgb(236, 238, 244)',
  /** Lines between two values side by side. */
  divider: 'rgba(111, 126, 143, 0.3)',
  /** Lines within a flight, and the background of white text about one. */
  flightLine: '#d8e8f2',
  flightGround: 'rgb(43, 63, 88)',
  /** Background of search boxes and disabled fields. */
  pale: '#f0f4fa',
  /** Background of highlighted boxes. */
  tint: 'rgb(237, 244, 253)',
  /** Background of pages with white cards. */
  ground: '#f6f5f8',
  /** Progress bars: the whole bar, and the part that is done. */
  track: 'rgb(224, 228, 234)',
  progress: 'rgb(76, 132, 202)',
  /** Reached steps of a flight's checkout. */
  step: '#2563eb',
  /** Placeholder of a picture that is loading. */
  picture: '#e6ebf1',
  /** Background of icons on a picture. */
  onPicture: 'rgba(236, 239, 242, 0.9)',
  /** Background of explanations in white text, then in dark text. */
  explanation: '#394a5c',
  explanationTint: 'rgb(252, 234, 225)',
  /** Links and icons. */
  accent: 'rgb(17, 91, 185)',
  /** Main buttons of a page. */
  action: 'rgb(54, 89, 173)',
  /** Chosen options, ticked boxes and typed text. */
  selected: '#2a5ab3',
  /** Reduced prices and other offers. */
  offer: 'rgb(132, 55, 188)',
  /** Background of badges for which the server gives no colour. */
  badge: 'rgb(136, 136, 136)',
  /** Name of a campaign that brings no colour of its own. */
  campaign: 'rgb(211, 22, 124)',
  success: 'rgb(0, 145, 84)',
  successTint: 'rgb(230, 255, 242)',
  /** Status of a booking that stands, and of any other. */
  booked: '#289463',
  notBooked: '#e1b37b',
  warning: '#c2570c',
  warningTint: 'rgb(255, 245, 236)',
  /** Background of warnings that must not be missed. */
  attention: 'rgb(255, 179, 71)',
  /** Notes about packages and journeys. */
  notice: 'rgb(2, 66, 147)',
  noticeTint: '#ddecfe',
  noticeLine: 'rgba(2, 66, 147, 0.25)',
  error: 'red',
  /** Frame of a picker or phone field with an error, and red text. */
  errorFrame: '#d80939',
  errorTint: 'rgb(250, 230, 235)',
  /** Text and background of a countdown. */
  countdown: '#b81e11',
  countdownTint: '#fee6e6',
  /** Status of a review. */
  waiting: '#F38421',
  approved: '#038742',
  rejected: '#D6243B',
  rejectedTint: 'rgb(255, 225, 228)',
  /** Background of the best scores. */
  bestScore: '#014caa',
  /** Actions that can't be undone. */
  danger: '#e80000',
  /** Bar and frame of a member's points. */
  pointsTrack: 'rgb(195, 214, 237)',
  spentPoints: 'rgb(68, 138, 41)',
  pendingPoints: 'rgb(255, 127, 21)',
  /** Colours of the club. */
  gold: '#ff9c18',
  club: '#35b7a3',
  /** Background of the club's white text. */
  clubGround: '#0f4c5c',
  /** Background of white text on a photo. */
  photoShade: 'rgba(0, 0, 0, 0.6)',
  /** Dims the page behind a window. */
  shade: 'rgba(0, 0, 0, 0.45)',
  /** Dims the page behind a message. */
  messageShade: 'rgba(63, 83, 108, 0.55)',
  /** Shadow of whatever lies over the page. */
  shadow: 'rgba(0, 0, 0, 0.15)',
  /** Tints a photo behind white words. */
  pictureVeil: 'rgba(0, 0, 0, 0.55)',
  /** Background of a countdown's digits. */
  countdownDigit: 'rgba(0, 0, 0, 0.25)',
  premiumGround: 'rgb(0, 62, 105)',
  warmTint: 'rgb(253, 242, 237)',
  sun: 'rgb(254, 198, 16)',
  white: '#fff',
  black: '#000',
};
