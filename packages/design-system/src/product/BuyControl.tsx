import { View } from 'react-native';
import { Button } from '../button/Button';
import { Counter } from '../counter/Counter';
import { styled } from '../theme/styled';
import type { ProductInfo } from './ProductInfo';

export function BuyControl({ buttonProps, counterProps }: Pick<ProductInfo, 'buttonProps' | 'counterProps'>) {
  if (!counterProps && !buttonProps) return null;
  return (
    <Place>
      {counterProps ? (
        <Counter size="small" {...counterProps} />
      ) : (
        <Button styleType="conversion" size="small" fullWidth {...buttonProps} />
      )}
    </Place>
  );
}

const Place = styled(View)(theme => ({ marginTop: theme.spacingStackMicro }));
