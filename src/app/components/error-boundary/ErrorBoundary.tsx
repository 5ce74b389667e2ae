import { Button } from '@zq-bc/design-system';
import { Component, type ErrorInfo, type ReactNode } from 'react';
import { ScrollView } from 'react-native';
import { captureException } from '~/app/core/logging';
import { commonStrings } from '~/app/core/texts';
import { styled } from '~/app/core/theme';
import { hideSplashScreen } from '~/platform/splashScreen';
import { styledText } from '../typography';

interface Props {
  children: ReactNode;
  /** What stands for a part that can't be drawn; without it, what stands for the whole app. */
  fallback?: (tryAgain: () => void) => ReactNode;
}

interface State {
  hasError: boolean;
}

const intact: State = { hasError: false };

/** Reports what can't be drawn, and offers another try in its place. */
export class ErrorBoundary extends Component<Props, State> {
  override state = intact;

  constructor(props: Props) {
    super(props);
    console.log('ZRN.ErrorBoundary.constructor');
  }

  static getDerivedStateFromError(): State {
    return { hasError: true };
  }

  override componentDidCatch(error: unknown, { componentStack }: ErrorInfo): void {
    console.error('ZRN.ErrorBoundary.Error', error, componentStack);
    captureException(error);
    hideSplashScreen();
  }

  private tryAgain = () => this.setState(intact);

  override render() {
    const { children, fallback } = this.props;
    if (!this.state.hasError) return children;
    if (fallback) return fallback(this.tryAgain);
    return (
      <Page contentContainerStyle={{ padding: 24, gap: 16 }}>
        <Title accessibilityRole="header">{commonStrings.errors.broken}</Title>
        <Button label={commonStrings.placeholder.error.button} onPress={this.tryAgain} />
      </Page>
    );
  }
}

const Page = styled(ScrollView)(theme => ({ flex: 1, backgroundColor: theme.color.white }));

const Title = styledText('large', 'bold', ({ spacing }) => ({ marginTop: spacing.xxLarge }));
