import { setTimeout as pause } from 'node:timers/promises';

import type { AppWorld } from '../native/app-world';
import type { Frame, Layout, Placed, Size } from './layout';
import type { Props, ViewNode } from './nodes';

/** Native view with its position. */
export interface View {
  node: ViewNode;
  parent?: View;
  /** Position in its parent. */
  frame: Frame;
  /** Position on the screen, with everything scrolled as it is. */
  place: Frame;
  /** Size of the content, which may exceed a list's own. */
  content: Size;
  isShown: boolean;
}

export interface Point {
  x: number;
  y: number;
}

/** Priorities with which React answers an event. */
export const urgency = { usual: 0, discrete: 1, continuous: 2, idle: 3 };

/** An animated scroll takes a quarter of a second. */
const stepsOfScroll = 10;
const stepMs = 25;

interface Listener {
  /** Called when a view is drawn for the first time, or looks different. */
  onView(view: View, before?: View): void;
  onGone(view: View): void;
  onCommand(view: View, command: string, details: unknown[]): void;
}

export const isWindow = (view: View) => view.node.name === 'RCTModalHostView';
export const isScrolling = (view: View) => view.node.name.endsWith('ScrollView');

/** The view itself, then its parents, up to its window. */
export function parentsOf(view: View): View[] {
  return view.parent && !isWindow(view) ? [view, ...parentsOf(view.parent)] : [view];
}

/** Holds the native views that React describes, lays them out, and tells the app what a real screen would. */
export class Screen {
  private readonly surfaces = new Map<number, ViewNode[]>();
  private readonly layouts = new Map<number, Layout>();
  private readonly scrolled = new Map<number, Point>();
  private views = new Map<number, View>();
  private dispatch: (handle: unknown, event: string, details: unknown) => void = () => {};
  eventUrgency = urgency.usual;
  viewsMade = 0;
  hasIPhoneTouches = false;

  constructor(
    private readonly world: AppWorld,
    private readonly openLayout: () => Layout,
    private readonly listener: Listener,
  ) {}

  setDispatch(dispatch: typeof this.dispatch) {
    this.dispatch = dispatch;
  }

  viewOf = (node: ViewNode | null) => this.views.get(node?.tag ?? 0);

  scrolledBy = (node: ViewNode | null): Point => this.scrolled.get(node?.tag ?? 0) ?? { x: 0, y: 0 };

  nodesOf = (surface: number) => this.surfaces.get(surface) ?? [];

  /** Visible views, the lowest first: windows lie over the rest. */
  shown(): View[] {
    const all = [...this.views.values()].filter((view) => view.isShown);
    const windows = all.filter(isWindow);
    const windowOf = (view: View) => windows.indexOf(parentsOf(view).find(isWindow)!);
    return all.toSorted((a, b) => windowOf(a) - windowOf(b));
  }

  /** Takes React's new description of a surface. */
  show(surface: number, nodes: ViewNode[]) {
    this.surfaces.set(surface, nodes);
    if (!this.layouts.has(surface)) this.layouts.set(surface, this.openLayout());
    const before = this.views;
    this.views = new Map();
    for (const [id, layout] of this.layouts) for (const root of layout.layOut(this.nodesOf(id))) this.add(root);
    for (const view of this.views.values()) {
      const old = before.get(view.node.tag);
      if (view.node.props.onLayout && !isAlike(view.frame, old?.frame)) {
        void this.send(view, 'topLayout', { layout: view.frame });
      }
      if (old?.node.props !== view.node.props) this.listener.onView(view, old);
    }
    for (const old of before.values()) if (!this.views.has(old.node.tag)) this.listener.onGone(old);
  }

  /** Applies changes that come from the drawing thread, past React. */
  restyle(changes: [node: ViewNode, props: Props][]) {
    for (const [{ tag }, props] of changes) {
      const node = this.views.get(tag)?.node;
      if (!node) continue;
      Object.assign(node.props, props);
      this.layouts.get(node.surface)?.restyle(node, props);
    }
    for (const [surface, nodes] of this.surfaces) this.show(surface, nodes);
  }

  /** Sends an event of a view, which waits for its turn like everything from the system. */
  send(view: View, event: string, details: object = {}, howUrgent = urgency.usual) {
    const { tag } = view.node;
    return this.world.turn(() => {
      this.eventUrgency = howUrgent;
      try {
        // React also hears of a finger that leaves when the view under it is gone.
        this.dispatch(this.views.get(tag)?.node.handle ?? null, event, this.world.copy({ target: tag, ...details }));
      } finally {
        this.eventUrgency = urgency.usual;
      }
    });
  }

  command(view: View, command: string, details: unknown[]) {
    const [x = 0, y = 0] = details as number[];
    const { width, height } = view.content;
    if (command === 'scrollTo') void this.scrollByItself(view, { x, y }, details[2]);
    else if (command === 'scrollToEnd') void this.scrollByItself(view, { x: width, y: height }, details[0]);
    else this.listener.onCommand(view, command, details);
  }

  /** Scrolls a list at once or step by step, until another scroll takes over. */
  private async scrollByItself({ node }: View, to: Point, isAnimated: unknown) {
    const from = this.scrolledBy(node);
    for (let step = isAnimated ? 1 : stepsOfScroll; step <= stepsOfScroll; step++) {
      const view = this.viewOf(node);
      if (!view) return;
      const share = step / stepsOfScroll;
      const told = this.scroll(view, { x: from.x + (to.x - from.x) * share, y: from.y + (to.y - from.y) * share });
      const reached = this.scrolledBy(node);
      await Promise.all([told, pause(stepMs)]);
      if (this.scrolledBy(node) !== reached) return;
    }
  }

  /** Scrolls a list to a point, as far as it goes. */
  async scroll(view: View, to: Point, isByFinger = false) {
    const { content, frame, node } = view;
    const within = (at: number, side: 'width' | 'height') => Math.max(0, Math.min(at, content[side] - frame[side]));
    const contentOffset = { x: within(to.x, 'width'), y: within(to.y, 'height') };
    this.scrolled.set(node.tag, contentOffset);
    this.show(node.surface, this.nodesOf(node.surface));
    const details = {
      contentOffset,
      contentSize: content,
      layoutMeasurement: { width: frame.width, height: frame.height },
      contentInset: { top: 0, right: 0, bottom: 0, left: 0 },
      velocity: { x: 0, y: 0 },
      zoomScale: 1,
      // On Android, a list that scrolls by itself doesn't cancel a press elsewhere.
      responderIgnoreScroll: !this.hasIPhoneTouches,
    };
    if (isByFinger) await this.send(view, 'topScrollBeginDrag', details, urgency.discrete);
    await this.send(view, 'topScroll', details, urgency.continuous);
    if (isByFinger) {
      await this.send(view, 'topScrollEndDrag', details, urgency.discrete);
      await this.send(view, 'topMomentumScrollEnd', details, urgency.discrete);
    }
  }

  private add({ node, frame, children }: Placed, parent?: View, isOnTop = true) {
    const { tag, props, name } = node;
    const base = parent?.place ?? { x: 0, y: 0 };
    const scrolled = this.scrolledBy(parent?.node ?? null);
    const place = {
      ...frame,
      x: base.x - scrolled.x + frame.x + shiftOf(props, 'translateX'),
      y: base.y - scrolled.y + frame.y + shiftOf(props, 'translateY'),
    };
    // A window fills the screen, wherever the view stands that opened it.
    if (name === 'RCTModalHostView') Object.assign(place, { x: 0, y: 0 });
    const isShown = isOnTop && (parent?.isShown ?? true) && props.display !== 'none' && props.activityState !== 0;
    const content = children.length === 1 ? children[0]!.frame : frame;
    const view: View = { node, parent, frame, place, content, isShown };
    this.views.set(tag, view);

    // The last screen of a stack hides those below, unless it is transparent.
    const covering = name === 'RNSScreenStack' ? children.findLastIndex((child) => !isSeeThrough(child)) : 0;
    const layers = [...children.entries()].toSorted(([, a], [, b]) => layerOf(a) - layerOf(b));
    for (const [index, child] of layers) this.add(child, view, index >= covering);
  }
}

const layerOf = ({ node }: Placed): number => node.props.zIndex ?? 0;
const isSeeThrough = ({ node }: Placed) => /transparent|overlay/i.test(node.props.stackPresentation ?? '');

function shiftOf({ transform }: Props, direction: string): number {
  const steps: Props[] = Array.isArray(transform) ? transform : [];
  return steps.reduce((sum, step) => sum + (Number(step[direction]) || 0), 0);
}

const isAlike = (a: Frame, b?: Frame) => a.x === b?.x && a.y === b.y && a.width === b.width && a.height === b.height;
