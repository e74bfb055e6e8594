import type { ReactNode } from 'react';

import { FaultBoundary } from '@/components/fault-boundary';
import { unexpectedText } from '@/core/services/failures';

import { NoticePage } from './notice-page';

const renderFault = (retry: () => void) => (
  <NoticePage
    testID="broken"
    headline={unexpectedText}
    button={{ label: 'Tekrar Dene', onPress: retry, testID: 'broken-retry-button' }}
  />
);

/** Around each screen: a fault while drawing takes that screen away, never the app. */
export const ScreenBoundary = ({ children }: { children: ReactNode }) => (
  <FaultBoundary renderFault={renderFault}>{children}</FaultBoundary>
);
