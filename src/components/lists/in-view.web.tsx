import { useContext, useEffect, useEffectEvent, useRef } from 'react';
import { View } from 'react-native';

import type { InViewProps } from './in-view';
import { ScrollAreaContext } from './scroll-area';

/** Uses the browser's own observer. */
export function InView({ onInViewChange, lowerMargin = 0, ...rest }: InViewProps) {
  const view = useRef<View>(null);
  const wasInView = useRef<boolean>(undefined);
  const area = useContext(ScrollAreaContext);

  const report = useEffectEvent((isInView: boolean) => {
    if (isInView === wasInView.current) return;
    wasInView.current = isInView;
    onInViewChange(isInView);
  });
  useEffect(() => {
    const element = view.current as unknown as Element;
    const observer = new IntersectionObserver(
      (entries) => {
        // A covered page has no layout; its parts are still where they were.
        if (element.getClientRects().length) report(entries.at(-1)!.isIntersecting);
      },
      { root: area?.scroller.current as unknown as Element, rootMargin: `0px 0px -${lowerMargin}px 0px` },
    );
    observer.observe(element);
    return () => observer.disconnect();
  }, [area, lowerMargin]);
  return <View ref={view} {...rest} />;
}
