/** The colours that controls share; a screen with a look of its own takes a theme instead. */
export const colors = {
  ink: '#3f536c',
  /** Second lines and captions. */
  inkSoft: 'rgba(63, 83, 108, 0.7)',
  hint: '#6f7e90',
  /** Around fields and boxes. */
  line: '#cfd4da',
  /** Around cards and between their parts. */
  cardLine: 'rgba(207, 212, 218, 0.6)',
  /** Between the parts of a page. */
  separator: 'rgb(236, 238, 244)',
  /** Between two values that stand side by side. */
  divider: 'rgba(111, 126, 143, 0.3)',
  /** Between the parts of a flight, and behind white words about one. */
  flightLine: '#d8e8f2',
  flightGround: 'rgb(43, 63, 88)',
  /** A quiet ground, as of a search box or a disabled field. */
  pale: '#f0f4fa',
  /** A ground that draws the eye a little. */
  tint: 'rgb(237, 244, 253)',
  /** Behind white cards. */
  ground: '#f6f5f8',
  /** What a bar runs on, and how far it has come. */
  track: 'rgb(224, 228, 234)',
  progress: 'rgb(76, 132, 202)',
  /** Where a picture is still to come. */
  picture: '#e6ebf1',
  /** Behind a sign on a picture. */
  onPicture: 'rgba(236, 239, 242, 0.9)',
  /** Behind white words that explain something. */
  explanation: '#394a5c',
  /** Behind dark ones. */
  explanationTint: 'rgb(252, 234, 225)',
  /** Links, icons and what else draws the eye. */
  accent: 'rgb(17, 91, 185)',
  /** The buttons that a page is there for. */
  action: 'rgb(54, 89, 173)',
  /** What is ticked, typed or answered with yes. */
  selected: '#2a5ab3',
  /** A price that has come down, and what else is on offer. */
  offer: 'rgb(132, 55, 188)',
  /** Behind white words, where the server gives no colour. */
  badge: 'rgb(136, 136, 136)',
  /** A campaign's name, where it brings no colour of its own. */
  campaign: 'rgb(211, 22, 124)',
  success: 'rgb(0, 145, 84)',
  successTint: 'rgb(230, 255, 242)',
  /** The status of a booking that stands, and of any other. */
  booked: '#289463',
  notBooked: '#e1b37b',
  warning: '#c2570c',
  warningTint: 'rgb(255, 245, 236)',
  /** Behind a note that must not be missed. */
  attention: 'rgb(255, 179, 71)',
  /** What there is to know about packages and journeys. */
  notice: 'rgb(2, 66, 147)',
  noticeTint: '#ddecfe',
  noticeLine: 'rgba(2, 66, 147, 0.25)',
  error: 'red',
  /** Around a picker or phone field that is wrong, and what is written in red. */
  errorFrame: '#d80939',
  errorTint: 'rgb(250, 230, 235)',
  /** What a review has come to. */
  waiting: '#F38421',
  approved: '#038742',
  rejected: '#D6243B',
  rejectedTint: 'rgb(255, 225, 228)',
  /** Behind the best scores. */
  bestScore: '#014caa',
  /** What can't be taken back. */
  danger: '#e80000',
  /** Behind and around a member's points. */
  pointsTrack: 'rgb(195, 214, 237)',
  spentPoints: 'rgb(68, 138, 41)',
  pendingPoints: 'rgb(255, 127, 21)',
  /** The club's own. */
  gold: '#ff9c18',
  club: '#35b7a3',
  /** Behind white words. */
  clubGround: '#0f4c5c',
  /** Behind white words on a photo. */
  photoShade: 'rgba(0, 0, 0, 0.6)',
  /** Over the page while a window is open. */
  shade: 'rgba(0, 0, 0, 0.45)',
  /** The same behind a message. */
  messageShade: 'rgba(63, 83, 108, 0.55)',
  /** Cast by what lies over the page. */
  shadow: 'rgba(0, 0, 0, 0.15)',
  /** Over a photo, and under the words on one. */
  pictureVeil: 'rgba(0, 0, 0, 0.25)',
  pictureBand: 'rgba(0, 0, 0, 0.4)',
  premiumGround: 'rgb(0, 62, 105)',
  warmTint: 'rgb(253, 242, 237)',
  sun: 'rgb(254, 198, 16)',
  white: '#fff',
  black: '#000',
};
