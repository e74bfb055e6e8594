import { Component, type ReactNode } from 'react';

import { unexpectedText } from '@/core/services/failures';
import { crashReporter } from '@/platform/crash-reporter';

import { NoticePage } from './notice-page';

/** Around each screen: a fault while drawing takes that screen away, never the app. */
export class ScreenBoundary extends Component<{ children: ReactNode }> {
  state = { hasFailed: false };

  static getDerivedStateFromError() {
    return { hasFailed: true };
  }

  componentDidCatch(error: unknown) {
    crashReporter.recordError(error);
  }

  render() {
    if (!this.state.hasFailed) return this.props.children;
    const button = {
      label: 'Tekrar Dene',
      onPress: () => this.setState({ hasFailed: false }),
      testID: 'broken-retry-button',
    };
    return <NoticePage testID="broken" headline={unexpectedText} button={button} />;
  }
}
