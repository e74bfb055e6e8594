import { useContext, useEffect, useEffectEvent, useRef } from 'react';
import { View, type ViewProps } from 'react-native';

import { ScrollAreaContext } from './scroll-area';

export interface InViewProps extends ViewProps {
  /** Called at first, and whenever the view enters or leaves the visible part of the page. */
  onInViewChange: (isInView: boolean) => void;
  /** Distance between the page's lower edge and the end of its visible part. */
  lowerMargin?: number;
}

/** Reports whether the traveller can see it. */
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
