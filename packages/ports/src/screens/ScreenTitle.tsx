import { useTitleFocus } from '@zq-bc/design-system';
import { BrandText, type BrandTextProps } from '../components/BrandText';

/** What a screen, a step or a result is called. On phones screen readers are led there as it appears. */
export const ScreenTitle = (props: Omit<BrandTextProps, 'isHeading' | 'ref'>) => (
  <BrandText isHeading ref={useTitleFocus()} {...props} />
);
