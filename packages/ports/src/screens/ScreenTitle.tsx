import { useTitleFocus } from '@zq-bc/design-system';
import { BrandText, type BrandTextProps } from '../components/BrandText';

interface ScreenTitleProps extends Omit<BrandTextProps, 'isHeading' | 'ref'> {
  children: string;
}

/** What a screen, a step or a result is called. On phones screen readers are led there as it appears. */
export const ScreenTitle = (props: ScreenTitleProps) => (
  <BrandText isHeading ref={useTitleFocus(props.accessibilityLabel ?? props.children)} {...props} />
);
