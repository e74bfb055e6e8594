/** What the app may set on a native view is as varied as the views, and comes without types. */
export type Props = Record<string, any>;

/** A native view as React describes it. Described once, it never changes: React makes a new one in its place. */
export interface ViewNode {
  tag: number;
  name: string;
  surface: number;
  props: Props;
  /** How React finds the component that an event is for. */
  handle: unknown;
  children: ViewNode[];
  /** Worklets hand on by reference whatever claims to have this member, as all native objects do. */
  REANIMATED_MAGIC_KEY: true;
}

/** All words in a view. */
export const textIn = ({ name, props, children }: ViewNode): string =>
  name === 'RCTRawText' ? String(props.text ?? '') : children.map(textIn).join('');
