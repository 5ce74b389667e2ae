import { BrandText } from '@zq-bc/ports';
import type { ComponentProps } from 'react';

/** With the margins of its page. */
export const HelpText = (props: ComponentProps<typeof BrandText>) => (
  <BrandText {...props} style={[{ marginHorizontal: 16 }, props.style]} />
);
