import { masks } from '@zq-bc/design-system';
import { digitsOf } from '@zq-bc/ports';

export const maskPhone = (text: string) => masks.maskText(masks.phone, digitsOf(text));
