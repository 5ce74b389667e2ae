import { Component, type ReactNode } from 'react';
import { captureException } from '~/app/core/logging';

/** Takes away a section that can't be drawn, and nothing else of the page. */
export class SectionBoundary extends Component<{ children: ReactNode }, { hasFailed: boolean }> {
  override state = { hasFailed: false };

  static getDerivedStateFromError() {
    return { hasFailed: true };
  }

  override componentDidCatch(error: unknown): void {
    captureException(error);
  }

  override render() {
    return this.state.hasFailed ? null : this.props.children;
  }
}
