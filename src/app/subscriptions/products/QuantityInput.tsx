import { Announced, Icon, BRAND_TOKENS as tokens } from '@zq-bc/design-system';
import { View } from 'react-native';
import { TouchableOpacityIcon } from '~/app/components/touchable';
import { Localized } from '~/app/core/texts';
import { styled } from '~/app/core/theme';
import { Label } from '../components/Label';

interface QuantityInputProps {
  value?: number;
  onChange: (value: number) => void;
  min?: number;
  max?: number;
  disabled?: boolean;
  /** What is counted, for screen readers. */
  name?: string;
  testID?: string;
}

export function QuantityInput({
  min = 1,
  value = min,
  max = Number.POSITIVE_INFINITY,
  onChange,
  disabled = false,
  name = '',
  testID = 'subscription-quantity-input',
}: QuantityInputProps) {
  const step = (icon: 'minus' | 'plus', label: string, next: number) => {
    const isOff = disabled || next < min || next > max;
    return (
      <TouchableOpacityIcon
        accessibilityLabel={`${label} ${name}`.trim()}
        aria-disabled={isOff}
        disabled={isOff}
        onPress={() => onChange(next)}
        testID={`${testID}-${icon}-button`}
      >
        <Icon
          symbol={`zqicon-${icon}`}
          size="medium"
          color={isOff ? tokens.colorBackground400 : tokens.colorSubscription500}
        />
      </TouchableOpacityIcon>
    );
  };
  return (
    <Frame disabled={disabled} testID={`${testID}-container`}>
      {step('minus', Localized.strings.subscriptions.fewer, value - 1)}
      <Announced isChange>
        <Label
          fontColor={disabled ? tokens.colorContent400 : tokens.colorContent900}
          style={{ flex: 1, textAlign: 'center' }}
          testID={`${testID}-text-value`}
        >
          {value}
        </Label>
      </Announced>
      {step('plus', Localized.strings.subscriptions.more, value + 1)}
    </Frame>
  );
}

const Frame = styled(View)<{ disabled: boolean }>((_theme, { disabled }) => ({
  flexDirection: 'row',
  alignItems: 'center',
  width: 124,
  borderWidth: tokens.borderWidthHairline,
  borderRadius: tokens.borderRadiusRounded,
  borderColor: disabled ? tokens.colorBackground400 : tokens.colorBackground500,
}));
