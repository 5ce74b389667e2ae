import { useTitleFocus } from '@zq-bc/design-system';
import { Text, type TextProps } from './Text';

/** What a screen, a window or a result is called. On phones screen readers are led there as it appears. */
export const ScreenTitle = (props: TextProps) => (
  <Text role="heading" aria-level={1} ref={useTitleFocus()} {...props} />
);
