/** Props of a native view: as varied as the views, and without types. */
export type Props = Record<string, any>;

/** Native view as React describes it. It never changes: React makes a new one in its place. */
export interface ViewNode {
  tag: number;
  name: string;
  surface: number;
  props: Props;
  /** Lets React find the component of an event. */
  handle: unknown;
  children: ViewNode[];
  /** Worklets hand on by reference whatever claims to have this member, as all native objects do. */
  REANIMATED_MAGIC_KEY: true;
}

/** All text in a view. */
export const textIn = ({ name, props, children }: ViewNode): string =>
  name === 'RCTRawText' ? String(props.text ?? '') : children.map(textIn).join('');
