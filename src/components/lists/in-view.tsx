import { useContext, useEffect, useEffectEvent, useRef } from 'react';
import { View, type ViewProps } from 'react-native';

import { ScrollAreaContext } from './scroll-area';

export interface InViewProps extends ViewProps {
  /** Told at first, and whenever some of it comes into the page's visible part or nothing of it is left there. */
  onInViewChange: (isInView: boolean) => void;
  /** How far above its lower edge the page's visible part ends. */
  lowerMargin?: number;
}

/** A part of a page that knows whether the traveller can see it. */
export function InView({ onInViewChange, lowerMargin = 0, ...rest }: InViewProps) {
  const view = useRef<View>(null);
  const wasInView = useRef<boolean>(undefined);
  const area = useContext(ScrollAreaContext);

  const look = useEffectEvent(() => {
    area?.scroller.current?.getNativeScrollRef()?.measureInWindow((_x, top, _width, height) =>
      view.current?.measureInWindow((_viewX, viewTop, _viewWidth, viewHeight) => {
        const isInView = viewTop < top + height - lowerMargin && viewTop + viewHeight > top;
        if (isInView === wasInView.current) return;
        wasInView.current = isInView;
        onInViewChange(isInView);
      }),
    );
  });
  useEffect(() => {
    look();
    return area?.onMove(() => look());
  }, [area]);
  return <View ref={view} collapsable={false} {...rest} />;
}
