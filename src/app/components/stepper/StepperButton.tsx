import { BRAND_TOKENS, Icon } from '@zq-bc/design-system';
import { memo } from 'react';
import { styled } from '~/app/core/theme';
import { Touchable } from '../touchable';

const Container = styled(Touchable)({
  width: 44,
  height: 46,
  alignItems: 'center',
  justifyContent: 'center',
});

interface StepperButtonProps {
  /** Symbol of a design-system icon. */
  icon: string;
  onTap?: () => void;
  disabled?: boolean;
  accessible?: boolean;
  accessibilityLabel?: string;
  accessibilityHint?: string;
  testID?: string;
}

export const StepperButton = memo(function StepperButton({
  icon,
  onTap,
  disabled,
  ...props
}: StepperButtonProps) {
  const { colorContentLightest, colorBrand500 } = BRAND_TOKENS;
  return (
    <Container {...props} disabled={disabled} onPress={onTap}>
      <Icon symbol={icon} size="medium" color={disabled ? colorContentLightest : colorBrand500} />
    </Container>
  );
});
