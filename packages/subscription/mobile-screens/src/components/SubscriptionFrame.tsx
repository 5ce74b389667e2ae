import { ThemeProvider } from '@zq-bc/design-system';
import { Frame, type FrameProps } from '@zq-bc/ports';

/** A screen of subscriptions, which have their own colour in both brands. */
export const SubscriptionFrame = (props: FrameProps) => (
  <ThemeProvider theme="subscription">
    <Frame {...props} />
  </ThemeProvider>
);
