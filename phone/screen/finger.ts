import { window } from '../device';
import type { Gestures } from '../native/gestures';
import { textIn } from './nodes';
import { isScrolling, isWindow, parentsOf, urgency, type Point, type Screen, type View } from './screen';

const middleOf = ({ place }: View): Point => ({ x: place.x + place.width / 2, y: place.y + place.height / 2 });
const isInside = ({ place }: View, { x, y }: Point) =>
  x >= place.x && y >= place.y && x < place.x + place.width && y < place.y + place.height;

/** Presses and scrolls as a finger does: only visible views that aren't covered can be reached. */
export class Finger {
  constructor(
    private readonly screen: Screen,
    private readonly gestures: Gestures,
    /** Upper edge of the keyboard, or the end of the screen. */
    private readonly bottom: () => number,
  ) {}

  /** Scrolls until the view is visible, and presses its middle. */
  async press(view: View) {
    const { now, under } = await this.reach(view);
    // A traveller would see that, and wait.
    if (now.node.props.accessibilityState?.disabled) throw new Error('it is disabled');
    if (now.node.props.editable === false) throw new Error("it can't be edited");
    await this.touch(under, middleOf(now));
  }

  /** Swipes over the view by so many points. */
  async swipe(view: View, by: Point) {
    const { now, under } = await this.reach(view);
    this.gestures.swipe(under, middleOf(now), by);
  }

  async doubleTap(view: View) {
    const { now, under } = await this.reach(view);
    this.gestures.doubleTap(under, middleOf(now));
  }

  /** Finds the view's current position, and what a finger meets in its middle. */
  private async reach(view: View) {
    const now = await this.reveal(view);
    if (!now) throw new Error('it is gone');
    const under = this.viewAt(middleOf(now));
    if (!under || !parentsOf(under).includes(now)) throw new Error(`${this.nameAt(middleOf(now), under)} lies there`);
    return { now, under };
  }

  private nameAt({ y }: Point, under?: View) {
    if (y >= window.height || y < 0) return 'the edge of the screen';
    if (y >= this.bottom()) return 'the keyboard';
    const named = under && parentsOf(under).find(({ node }) => node.props.testID);
    return named?.node.props.testID ?? (under && textIn(under.node)) ?? 'another window';
  }

  /** Scrolls until the view is visible, even if the list grows meanwhile. */
  private async reveal({ node }: View): Promise<View | undefined> {
    for (let tries = 0; tries < 10; tries++) {
      const view = this.screen.viewOf(node);
      const list = view && parentsOf(view).find((each) => isScrolling(each) && !isInside(each, middleOf(view)));
      if (!list) break;
      const at = this.screen.scrolledBy(list.node);
      const [from, to] = [middleOf(list), middleOf(view)];
      await this.screen.scroll(list, { x: at.x + to.x - from.x, y: at.y + to.y - from.y }, true);
      await new Promise((resolve) => setTimeout(resolve, 50));
    }
    return this.screen.viewOf(node);
  }

  private viewAt(point: Point): View | undefined {
    if (point.y >= this.bottom()) return undefined;
    const shown = this.screen.shown();
    const top = shown.findLast(isWindow);
    return shown.findLast((view) => {
      const parents = parentsOf(view);
      const isSeen = parents.every((each) => isInside(each, point) || !clips(each));
      return isInside(view, point) && isSeen && takesTouches(parents) && (!top || parents.includes(top));
    });
  }

  private async touch(view: View, { x, y }: Point) {
    const at = { pageX: x, pageY: y, locationX: x - view.place.x, locationY: y - view.place.y };
    const finger = { identifier: 0, target: view.node.tag, timestamp: performance.now(), ...at };
    const send = (event: string, touches: object[]) =>
      this.screen.send(view, event, { ...finger, touches, changedTouches: [finger] }, urgency.discrete);
    await send('topTouchStart', [finger]);
    await send('topTouchEnd', []);
  }
}

const clips = (view: View) => isScrolling(view) || view.node.props.overflow === 'hidden';

function takesTouches([view, ...parents]: View[]) {
  const modes = parents.map(({ node }) => node.props.pointerEvents);
  const own = view!.node.props.pointerEvents;
  return own !== 'none' && own !== 'box-none' && !modes.includes('none') && !modes.includes('box-only');
}
