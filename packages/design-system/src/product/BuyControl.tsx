import { Button } from '../button/Button';
import { Counter } from '../counter/Counter';
import type { ProductInfo } from './ProductInfo';

export function BuyControl({ buttonProps, counterProps }: Pick<ProductInfo, 'buttonProps' | 'counterProps'>) {
  if (counterProps) return <Counter size="small" {...counterProps} />;
  return buttonProps ? <Button styleType="conversion" size="small" fullWidth {...buttonProps} /> : null;
}
