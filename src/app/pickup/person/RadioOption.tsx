import { Radio } from '@zq-bc/design-system';
import { Touchable } from '~/app/components/touchable';
import { Body2 } from '~/app/components/typography';
import { styled } from '~/app/core/theme';

interface RadioOptionProps<Value extends string> {
  value: Value;
  label: string;
  selected: boolean;
  onSelect: (value: Value) => void;
}

/** A framed choice, pressed anywhere. */
export function RadioOption<Value extends string>(props: RadioOptionProps<Value>) {
  const { value, label, selected, onSelect } = props;
  const select = () => onSelect(value);
  return (
    <Frame accessible={false} tabIndex={-1} accessibilityRole="none" selected={selected} onPress={select}>
      <Radio value={value} selected={selected} accessibilityLabel={label} onPress={select} />
      <Body2 aria-hidden style={{ flex: 1 }}>
        {label}
      </Body2>
    </Frame>
  );
}

const Frame = styled(Touchable)<{ selected: boolean }>(({ border, color, spacing }, { selected }) => ({
  flexDirection: 'row',
  alignItems: 'center',
  minHeight: 50,
  paddingHorizontal: spacing.small,
  borderWidth: 1,
  borderColor: selected ? color.buyAndPickUp.bgButton : color.grayLight,
  borderRadius: border.radiusMedium,
}));
