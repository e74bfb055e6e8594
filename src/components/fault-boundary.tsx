import { Component, type ReactNode } from 'react';

import { crashReporter } from '@/platform/crash-reporter';

interface FaultBoundaryProps {
  children: ReactNode;
  /** Drawn in the place of the children; nothing if missing. */
  renderFault?: (retry: () => void) => ReactNode;
}

/** A fault while drawing takes these children away, and nothing around them. */
export class FaultBoundary extends Component<FaultBoundaryProps> {
  state = { hasFailed: false };

  static getDerivedStateFromError() {
    return { hasFailed: true };
  }

  componentDidCatch(error: unknown) {
    crashReporter.recordError(error);
  }

  render() {
    const { children, renderFault } = this.props;
    return this.state.hasFailed ? renderFault?.(() => this.setState({ hasFailed: false })) : children;
  }
}
