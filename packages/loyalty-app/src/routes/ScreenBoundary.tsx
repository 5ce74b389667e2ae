import { captureException } from '@zq-bc/ports';
import { Component, type ReactNode } from 'react';
import { goBack } from '../core/navigation';
import { Message } from './Message';

interface Props {
  onRetry: () => void;
  children: ReactNode;
}

/** A screen that can't be loaded or drawn takes only itself away. */
export class ScreenBoundary extends Component<Props, { hasFailed: boolean }> {
  override state = { hasFailed: false };

  static getDerivedStateFromError() {
    return { hasFailed: true };
  }

  override componentDidCatch(error: unknown): void {
    captureException(error);
  }

  private readonly retry = () => {
    this.props.onRetry();
    this.setState({ hasFailed: false });
  };

  override render(): ReactNode {
    if (!this.state.hasFailed) return this.props.children;
    return (
      <Message
        title="Algo deu muito errado."
        actions={[
          ['Tentar novamente', this.retry],
          ['Voltar', goBack],
        ]}
      />
    );
  }
}
