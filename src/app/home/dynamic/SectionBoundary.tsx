import { Component, type ReactNode } from 'react';
import { captureException } from '~/app/core/logging';
import { useOnReturn } from '~/app/core/query';

function AtReturn({ draw }: { draw: () => void }) {
  useOnReturn(draw);
  return null;
}

/** Takes away a section that can't be drawn, and nothing else of the page. It is drawn again when the customer returns. */
export class SectionBoundary extends Component<{ children: ReactNode }, { hasFailed: boolean }> {
  override state = { hasFailed: false };

  static getDerivedStateFromError() {
    return { hasFailed: true };
  }

  override componentDidCatch(error: unknown): void {
    captureException(error);
  }

  override render() {
    if (!this.state.hasFailed) return this.props.children;
    return <AtReturn draw={() => this.setState({ hasFailed: false })} />;
  }
}
