import { Component, type ReactNode } from 'react';

import { crashReporter } from '@/platform/crash-reporter';

/** Around each section: one that can't be drawn from what the server sent is left out, and the search forms stay. */
export class SectionBoundary extends Component<{ children: ReactNode }> {
  state = { hasFailed: false };

  static getDerivedStateFromError() {
    return { hasFailed: true };
  }

  componentDidCatch(error: unknown) {
    crashReporter.recordError(error);
  }

  render() {
    return !this.state.hasFailed && this.props.children;
  }
}
