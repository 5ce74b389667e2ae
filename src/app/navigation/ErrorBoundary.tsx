/*
 * Replaces a tree that throws while it is drawn with a plain page that names the error. React
 * first takes the new state from getDerivedStateFromError, so that the next render shows the page,
 * and then calls componentDidCatch to log the error. Nothing sets hasError back, so the page stays
 * until the boundary is mounted anew.
 */
import { Component, type ErrorInfo, type ReactNode } from 'react';
import { ScrollView, Text } from 'react-native';
import { styled } from '~/app/core/theme';
import { hideSplashScreen } from '~/platform/splashScreen';

const title = 'Algo deu muito errado.';

/** An error's own fields are hidden from JSON. */
const describe = (error: unknown) =>
  JSON.stringify(error, error instanceof Error ? ['name', 'message'] : undefined);

/**
 * hasError stands apart from error because code may throw null or undefined too, which couldn't be
 * told from no error.
 */
interface State {
  hasError: boolean;
  error: unknown;
}

/** Shows what went wrong in place of an app that can't be drawn. */
export class ErrorBoundary extends Component<{ children: ReactNode }, State> {
  override state: State = { hasError: false, error: null };

  constructor(props: { children: ReactNode }) {
    super(props);
    console.log('ZRN.ErrorBoundary.constructor');
  }

  static getDerivedStateFromError(error: unknown): State {
    return { hasError: true, error };
  }

  override componentDidCatch(error: unknown, { componentStack }: ErrorInfo): void {
    console.error('ZRN.ErrorBoundary.Error', error, componentStack);
    // An app that fails in its first drawing may still lie under the splash screen, which would
    // cover the error page.
    hideSplashScreen();
  }

  override render() {
    if (!this.state.hasError) return this.props.children;
    return (
      <Page contentContainerStyle={{ padding: 24, gap: 16 }}>
        <Title accessibilityRole="header">{title}</Title>
        <Details selectable>{describe(this.state.error)}</Details>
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
