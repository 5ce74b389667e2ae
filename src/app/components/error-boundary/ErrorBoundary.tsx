import { Button } from '@zq-bc/design-system';
import { Component, type ErrorInfo, type ReactNode } from 'react';
import { ScrollView, Text } from 'react-native';
import { captureException } from '~/app/core/logging';
import { commonStrings } from '~/app/core/texts';
import { styled } from '~/app/core/theme';
import { hideSplashScreen } from '~/platform/splashScreen';

const title = 'Algo deu muito errado.';

/** An error's own fields are hidden from JSON. */
const describe = (error: unknown) =>
  JSON.stringify(error, error instanceof Error ? ['name', 'message'] : undefined);

interface Props {
  children: ReactNode;
  /** What stands for a part that can't be drawn; without it, what stands for the whole app. */
  fallback?: (tryAgain: () => void) => ReactNode;
}

interface State {
  hasError: boolean;
  error: unknown;
}

const intact: State = { hasError: false, error: null };

/** Reports what can't be drawn, and offers another try in its place. */
export class ErrorBoundary extends Component<Props, State> {
  override state = intact;

  constructor(props: Props) {
    super(props);
    console.log('ZRN.ErrorBoundary.constructor');
  }

  static getDerivedStateFromError(error: unknown): State {
    return { hasError: true, error };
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
        <Title accessibilityRole="header">{title}</Title>
        <Details selectable>{describe(this.state.error)}</Details>
        <Button label={commonStrings.placeholder.error.button} onPress={this.tryAgain} />
      </Page>
    );
  }
}

const Page = styled(ScrollView)(theme => ({ flex: 1, backgroundColor: theme.color.white }));

const Title = styled(Text)(theme => ({
  marginTop: theme.spacing.xxLarge,
  fontFamily: theme.fontFamily.primary.bold,
  fontSize: theme.fontSize.large,
  color: theme.color.grayXDark,
}));

const Details = styled(Text)(theme => ({
  fontFamily: theme.fontFamily.primary.regular,
  fontSize: theme.fontSize.small,
  color: theme.color.grayDark,
}));
