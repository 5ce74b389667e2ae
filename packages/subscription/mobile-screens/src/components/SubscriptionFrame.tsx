import { getTheme, ThemeProvider } from '@zq-bc/design-system';
import { Frame, type FrameProps, useRefInject } from '@zq-bc/ports';

/** A screen of subscriptions, which have their own colour in both brands, and the brand's face. */
export function SubscriptionFrame(props: FrameProps) {
  const fontFamilyGlobal = useRefInject('Theme').get('fontFamily.openSans');
  return (
    <ThemeProvider theme={{ ...getTheme('subscription'), fontFamilyGlobal }}>
      <Frame {...props} />
    </ThemeProvider>
  );
}
