// The screen's side of React Native: React describes views through the first object, refs measure them through the
// second.
import { textIn, type Props, type ViewNode } from './nodes';
import { parentsOf, urgency, type Screen } from './screen';

type Ref = ViewNode | null;
type Callback = (...numbers: number[]) => void;

const nothing = () => {};

/**
 * Tag and handle stay, so the copy stands for the same view. New props lie over the old ones, and
 * a prop that isn't named keeps its value. The list of children is copied because appendChild adds
 * to it in place: a shared list would change the tree that is still shown.
 */
const cloneOf = (node: ViewNode, props = {}, children: ViewNode[] = []) => ({
  ...node,
  props: { ...node.props, ...props },
  children: [...children],
});

export const uiManagerOf = (screen: Screen) => ({
  createNode(tag: number, name: string, surface: number, props: Props, handle: unknown): ViewNode {
    // Only new views count; clones leave the number as it is.
    screen.viewsMade++;
    return { tag, name, surface, props: { ...props }, handle, children: [], REANIMATED_MAGIC_KEY: true };
  },
  cloneNode: (node: ViewNode) => cloneOf(node, {}, node.children),
  cloneNodeWithNewProps: (node: ViewNode, props: Props) => cloneOf(node, props, node.children),
  // The copy starts without children; React then appends the new ones.
  cloneNodeWithNewChildren: (node: ViewNode) => cloneOf(node),
  cloneNodeWithNewChildrenAndProps: (node: ViewNode, props: Props) => cloneOf(node, props),
  appendChild(parent: ViewNode, child: ViewNode) {
    parent.children.push(child);
    return parent;
  },
  createChildSet: (): ViewNode[] => [],
  appendChildToSet: (nodes: ViewNode[], node: ViewNode) => void nodes.push(node),
  // The new tree reaches the screen only here, with all top views of the surface at once, so a
  // half-built one is never shown.
  completeRoot: (surface: number, nodes: ViewNode[]) => screen.show(surface, nodes),

  registerEventHandler: (dispatch: Parameters<Screen['setDispatch']>[0]) => screen.setDispatch(dispatch),
  unstable_DefaultEventPriority: urgency.usual,
  unstable_DiscreteEventPriority: urgency.discrete,
  unstable_ContinuousEventPriority: urgency.continuous,
  unstable_IdleEventPriority: urgency.idle,
  unstable_getCurrentEventPriority: () => screen.eventUrgency,

  dispatchCommand(ref: Ref, command: string, details: unknown[]) {
    const view = screen.viewOf(ref);
    // A command to a view that is no longer there is dropped.
    if (view) screen.command(view, command, details);
  },
  ...measuresOf(screen),
  findShadowNodeByTag_DEPRECATED: nothing,
  // Nothing is animated, so the end is reported at once; code that waits for it would otherwise
  // hang.
  configureNextLayoutAnimation: (_: unknown, onEnd?: () => void) => onEnd?.(),
  sendAccessibilityEvent: nothing,
  setIsJSResponder: nothing,
  setNativeProps: nothing,
});

export const domOf = (screen: Screen) => ({
  ...measuresOf(screen),
  isConnected: (ref: Ref) => Boolean(screen.viewOf(ref)),
  // React knows its components by their handles, so these are returned instead of nodes. A top
  // view has no parent here and gives undefined.
  getParentNode: (ref: Ref) => screen.viewOf(ref)?.parent?.node.handle,
  getChildNodes: (ref: Ref) => screen.viewOf(ref)?.node.children.map(({ handle }) => handle) ?? [],
  // Reads the given node itself, without asking the screen for its current view.
  getTextContent: (ref: Ref) => (ref ? textIn(ref) : ''),
  getTagName: (ref: Ref) => `RN:${ref?.name}`,
  getBorderWidth: () => [0, 0, 0, 0],
  getInnerSize: (ref: Ref) => sizes(screen.viewOf(ref)?.frame),
  getScrollSize: (ref: Ref) => sizes(screen.viewOf(ref)?.content),
  getScrollPosition(ref: Ref) {
    const { x, y } = screen.scrolledBy(ref);
    return [x, y];
  },
  linkRootNode: (tag: number) => ({ tag, name: 'root', children: screen.nodesOf(tag) }),
});

const sizes = ({ width, height } = { width: 0, height: 0 }) => [width, height];

function measuresOf(screen: Screen) {
  const nowhere = { x: 0, y: 0, width: 0, height: 0 };
  // A view that isn't on the screen measures as zero at the corner, so callbacks are still called.
  const placeOf = (ref: Ref) => screen.viewOf(ref)?.place ?? nowhere;
  return {
    // Gives the position in the parent, the size, and then the position on the screen: a view at x
    // 10 in a parent at x 20 reports 10 first and 30 later.
    measure(ref: Ref, callback: Callback) {
      const { x, y } = screen.viewOf(ref)?.frame ?? nowhere;
      const place = placeOf(ref);
      callback(x, y, place.width, place.height, place.x, place.y);
    },
    measureInWindow(ref: Ref, callback: Callback) {
      const { x, y, width, height } = placeOf(ref);
      callback(x, y, width, height);
    },
    measureLayout(ref: Ref, base: Ref, fail: () => void, callback: Callback) {
      // Unlike the other measures, this one reports a missing view through a callback of its own,
      // and the sums below need both views.
      if (!screen.viewOf(ref) || !screen.viewOf(base)) return fail();
      // However far a list between the two is scrolled.
      const from = (at: Ref, side: 'x' | 'y') =>
        parentsOf(screen.viewOf(at)!).reduce((sum, { frame }) => sum + frame[side], 0);
      const { width, height } = placeOf(ref);
      // Frames are added up from each view to the top, and the difference is the distance. A view
      // at y 50 in a list at y 100 gives 150 - 100 = 50, even if the list is scrolled by 30 and
      // the view stands at 120 on the screen.
      callback(from(ref, 'x') - from(base, 'x'), from(ref, 'y') - from(base, 'y'), width, height);
    },
    getBoundingClientRect(ref: Ref) {
      const { x, y, width, height } = placeOf(ref);
      return [x, y, width, height];
    },
  };
}
