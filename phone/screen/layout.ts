// Sizes and places of native views, by the layout engine that React Native itself uses.
import {
  Align,
  BoxSizing,
  Direction,
  Display,
  Edge,
  Errata,
  FlexDirection,
  Gutter,
  Justify,
  loadYoga,
  MeasureMode,
  Overflow,
  PositionType,
  Wrap,
  type Node as Box,
} from 'yoga-layout/load';

import { insets, pixelRatio, window } from '../device';
import type { Props, ViewNode } from './nodes';
import { lineHeightOf, measureText } from './text-size';

export interface Size {
  width: number;
  height: number;
}

export interface Frame extends Size {
  x: number;
  y: number;
}

/** A view with its place in its parent. */
export interface Placed {
  node: ViewNode;
  frame: Frame;
  children: Placed[];
}

/**
 * Setters take numbers, words or edges' values; a parameter of type never lets them all fit into
 * one map.
 */
type Setter = (box: Box, value: never) => void;

/**
 * The keys are endings of style names: Top makes marginTop, paddingTop and borderTopWidth, and the
 * empty one makes plain margin.
 */
const sides = {
  '': Edge.All,
  Top: Edge.Top,
  Right: Edge.Right,
  Bottom: Edge.Bottom,
  Left: Edge.Left,
  Start: Edge.Start,
  End: Edge.End,
  Horizontal: Edge.Horizontal,
  Vertical: Edge.Vertical,
};
const words = {
  AlignContent: Align,
  AlignItems: Align,
  AlignSelf: Align,
  BoxSizing,
  Display,
  FlexDirection,
  FlexWrap: Wrap,
  JustifyContent: Justify,
  Overflow,
};
const plain = ['Width', 'Height', 'MinWidth', 'MinHeight', 'MaxWidth', 'MaxHeight', 'AspectRatio'] as const;
const flex = ['Flex', 'FlexGrow', 'FlexShrink', 'FlexBasis'] as const;

const small = (name: string) => name.charAt(0).toLowerCase() + name.slice(1);
/** Constant of the engine for a word: SpaceBetween for "space-between". */
function wordIn<Meanings extends object>(meanings: Meanings, word: string) {
  // Raises the first letter and each one after a dash, and drops the dashes: "row-reverse" gives
  // RowReverse. "nowrap" would give Nowrap, but the engine spells it NoWrap.
  const name = word.replace(/(?:^|-)(\w)/g, (_, letter: string) => letter.toUpperCase()).replace('Nowrap', 'NoWrap');
  return meanings[name as keyof Meanings];
}

/** Call of the engine for each part of a style. */
const setters = new Map<string, Setter>([
  ...[...plain, ...flex].map((name): [string, Setter] => [small(name), (box, value) => box[`set${name}`](value)]),
  ...Object.entries(words).map(([name, meanings]): [string, Setter] => [
    small(name),
    (box, value) => box[`set${name as keyof typeof words}`](wordIn(meanings, value) as never),
  ]),
  ...Object.entries(sides).flatMap(([side, edge]): [string, Setter][] => [
    [`margin${side}`, (box, value) => box.setMargin(edge, value)],
    [`padding${side}`, (box, value) => box.setPadding(edge, value)],
    [`border${side}Width`, (box, value) => box.setBorder(edge, value)],
    [side ? small(side) : 'inset', (box, value) => box.setPosition(edge, value)],
  ]),
  ['position', (box, value) => box.setPositionType(wordIn(PositionType, value))],
  ['gap', (box, value) => box.setGap(Gutter.All, value)],
  ['rowGap', (box, value) => box.setGap(Gutter.Row, value)],
  ['columnGap', (box, value) => box.setGap(Gutter.Column, value)],
]);

/** Views to which the system gives a position or a size of its own. */
const systemRules: Record<string, (box: Box, node: ViewNode) => void> = {
  // A modal gets the size of the window, whatever the size of its parent.
  RCTModalHostView: (box) => {
    box.setWidth(window.width);
    box.setHeight(window.height);
  },
  RNSScreenStackHeaderConfig: (box) => box.setDisplay(Display.None),
  RNCSafeAreaView: (box, { props }) => {
    for (const side of ['Top', 'Right', 'Bottom', 'Left'] as const) {
      const name = small(side) as keyof typeof insets;
      // An edge gets its inset unless it is "off". This replaces a padding that the style sets for
      // the same side.
      if (props.edges?.[name] !== 'off') box.setPadding(sides[side], insets[name]);
    }
  },
  RCTText: (box, node) => box.setMeasureFunc(measureText(node)),
  // Takes the whole width on offer, or 100 points if there is no limit. The height is that of a
  // single line.
  AndroidTextInput: (box, node) =>
    box.setMeasureFunc((width, mode) => ({
      width: mode === MeasureMode.Undefined ? 100 : width,
      height: lineHeightOf(node),
    })),
  AndroidSwitch: (box) => box.setMeasureFunc(() => ({ width: 48, height: 27 })),
  AndroidProgressBar: (box) => box.setMeasureFunc(() => ({ width: 20, height: 20 })),
};

/** Views that draw their content themselves. */
const isWhole = ({ name }: ViewNode) => name in leaves || name.startsWith('RNSVGSvgView');
/**
 * The engine allows no children in a box that has a measure function. These four have one in the
 * rules above, so a view that gets such a rule must be listed here as well.
 */
const leaves = { RCTText: 1, AndroidTextInput: 1, AndroidSwitch: 1, AndroidProgressBar: 1 };

/** Lays out a surface each time that React describes it anew. */
export interface Layout {
  /**
   * Takes the top views of the surface in their order. The result mirrors their tree, and each
   * frame counts from the parent's corner.
   */
  layOut(roots: ViewNode[]): Placed[];
  /** Applies a change that React doesn't know of. */
  restyle(node: ViewNode, props: Props): void;
}

/** Loads the engine. */
export async function loadLayout(): Promise<() => Layout> {
  const yoga = await loadYoga();
  const config = yoga.Config.create();
  // Keeps the engine's old departures from the web's rules, on which styles for React Native may
  // rely.
  config.setErrata(Errata.All);
  // Lets the engine round to whole pixels of the device: at a ratio of 2, to half points.
  config.setPointScaleFactor(pixelRatio);

  // Each call gives a layout with a surface and boxes of its own; engine and configuration are
  // shared.
  return () => {
    const surface = yoga.Node.create(config);
    let boxes = new Map<ViewNode, Box>();

    /** Keeps the boxes of nodes that React hasn't described anew, and most of their sizes. */
    function boxFor(node: ViewNode, now: typeof boxes): Box {
      // The node itself is the key. As nodes don't change once they are shown, the same node means
      // the same style and children, and its box can stay as it is.
      const known = boxes.get(node);
      const box = known ?? yoga.Node.create(config);
      now.set(node, box);
      // The system's rules come after the style, so that they win where both set the same value.
      if (!known) {
        applyStyle(box, node.props);
        systemRules[node.name]?.(box, node);
      }
      if (isWhole(node)) return box;
      for (const [index, child] of node.children.entries()) {
        // A known box already holds its children, but they are visited all the same: those missing
        // from the new map would be freed while still in use.
        const inside = boxFor(child, now);
        if (!known) adopt(box, inside, index);
      }
      return box;
    }

    return {
      layOut(roots) {
        const now: typeof boxes = new Map();
        roots.forEach((node, index) => adopt(surface, boxFor(node, now), index));
        // Boxes live in the engine's own memory, which isn't collected like other objects. Only
        // after the walk is it clear which are no longer needed, and they must go before the
        // calculation, so that former top views take up no room.
        for (const [node, box] of boxes) if (!now.has(node)) box.free();
        boxes = now;
        surface.calculateLayout(window.width, window.height, Direction.LTR);
        return roots.map((node) => place(node, boxes));
      },
      // Sets the style only; frames follow at the next layout. The change lasts as long as the
      // node: when React replaces it, the new box starts from the new props. A node without a box
      // is passed over.
      restyle(node, props) {
        const box = boxes.get(node);
        if (box) applyStyle(box, props);
      },
    };
  };
}

function adopt(parent: Box, child: Box, index: number) {
  // A cloned node gets a new box but may share children with the old node, and the engine refuses
  // a child that still has a parent.
  child.getParent()?.removeChild(child);
  parent.insertChild(child, index);
}

function applyStyle(box: Box, props: Props) {
  for (const [name, value] of Object.entries(props)) {
    // Props also hold colours, handlers and objects. Whatever has no setter, or is neither number
    // nor string, has no part in the layout.
    if (typeof value === 'number' || typeof value === 'string') setters.get(name)?.(box, value as never);
  }
}

const nowhere: Frame = { x: 0, y: 0, width: 0, height: 0 };

function place(node: ViewNode, boxes: Map<ViewNode, Box>): Placed {
  // What lies inside a view that draws itself, such as the raw text in a text, has no box and gets
  // an empty frame.
  const layout = boxes.get(node)?.getComputedLayout();
  const frame = layout ? { x: layout.left, y: layout.top, width: layout.width, height: layout.height } : nowhere;
  return { node, frame, children: node.children.map((child) => place(child, boxes)) };
}
