import type { ReactNode } from 'react';
import { View, type LayoutChangeEvent } from 'react-native';

import { useNextPass } from '@/components/use-next-pass';

interface PageSectionsProps<Key extends string> {
  keys: readonly Key[];
  draw: (key: Key) => ReactNode;
  /** Draws all sections at once, so that the page can scroll back to where it was. */
  isAgain: boolean;
  onSectionLayout: (key: Key, event: LayoutChangeEvent) => void;
}

/** Draws the sections one after the other, so that the visible ones don't wait for those further down. */
export function PageSections<Key extends string>({ keys: [key, ...further], ...props }: PageSectionsProps<Key>) {
  const isNextDue = useNextPass(props.isAgain);
  if (!key) return null;
  return (
    <>
      <View onLayout={(event) => props.onSectionLayout(key, event)}>{props.draw(key)}</View>
      {isNextDue && <PageSections {...props} keys={further} />}
    </>
  );
}
