import { setTimeout as pause } from 'node:timers/promises';

import { window } from '../device';
import type { Gestures } from '../native/gestures';
import { textIn } from './nodes';
import { isScrolling, isWindow, parentsOf, urgency, type Point, type Screen, type View } from './screen';

const middleOf = ({ place }: View): Point => ({ x: place.x + place.width / 2, y: place.y + place.height / 2 });
const isInside = ({ place }: View, { x, y }: Point) =>
  x >= place.x && y >= place.y && x < place.x + place.width && y < place.y + place.height;

const tapMs = 90;
const stepsOfDrag = 10;
/** Distance from which a moving finger scrolls. */
const slop = 10;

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
    const touch = this.touching(under);
    await touch('Start', middleOf(now));
    await pause(tapMs);
    await touch('End', middleOf(now));
  }

  /** Moves by so many points on the view, and scrolls what lies there. */
  async drag(view: View, by: Point) {
    const { now, under } = await this.reach(view);
    const side = by.x ? 'width' : 'height';
    const list = parentsOf(under).find((each) => isScrolling(each) && each.content[side] > each.frame[side]);
    if (!list) throw new Error('nothing there scrolls');
    const [from, start] = [middleOf(now), this.screen.scrolledBy(list.node)];
    const touch = this.touching(under);
    await touch('Start', from);
    for (let step = 1; step <= stepsOfDrag; step++) {
      const [x, y] = [(by.x * step) / stepsOfDrag, (by.y * step) / stepsOfDrag];
      await touch('Move', { x: from.x + x, y: from.y + y });
      if (Math.hypot(x, y) > slop) await this.screen.scroll(list, { x: start.x - x, y: start.y - y }, true);
    }
    // Android takes the touch from the app once something scrolls.
    await touch(this.screen.hasIPhoneTouches ? 'End' : 'Cancel', { x: from.x + by.x, y: from.y + by.y });
  }

  /** Swipes over the view by so many points. */
  async swipe(view: View, by: Point) {
    const { now, under } = await this.reach(view);
    this.gestures.swipe(under, middleOf(now), by);
  }

  async pinch(view: View) {
    const { now, under } = await this.reach(view);
    this.gestures.pinch(under, middleOf(now));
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
      if (this.screen.hasIPhoneTouches && parents.some(isTooClear)) return false;
      return isInside(view, point) && isSeen && takesTouches(parents) && (!top || parents.includes(top));
    });
  }

  /** Returns a function that tells a view of the finger on it. */
  private touching(view: View) {
    return (stage: 'Start' | 'Move' | 'End' | 'Cancel', { x, y }: Point) => {
      const at = { pageX: x, pageY: y, locationX: x - view.place.x, locationY: y - view.place.y };
      const finger = { identifier: 0, target: view.node.tag, timestamp: performance.now(), ...at };
      const touches = stage === 'Start' || stage === 'Move' ? [finger] : [];
      const details = { ...finger, touches, changedTouches: [finger] };
      return this.screen.send(view, `topTouch${stage}`, details, urgency.discrete);
    };
  }
}

/** Whether an iPhone gives the view no touches. It keeps opacities as floats: 0.01 becomes a little less. */
const isTooClear = ({ node }: View) => Math.fround(node.props.opacity ?? 1) < 0.01;

const clips = (view: View) => isScrolling(view) || view.node.props.overflow === 'hidden';

function takesTouches([view, ...parents]: View[]) {
  const modes = parents.map(({ node }) => node.props.pointerEvents);
  const own = view!.node.props.pointerEvents;
  return own !== 'none' && own !== 'box-none' && !modes.includes('none') && !modes.includes('box-only');
}
