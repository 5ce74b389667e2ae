import { fieldNamed } from '@zq-bc/design-system';
import { TextInput, View } from 'react-native';
import { KitIcon } from './KitIcon';
import { textScaling, typeStyle } from './Text';
import { Touchable, type TouchableProps } from './Touchable';
import { styled, useThemeContext, ValuePx } from './theme';

export interface IncrementButtonProps {
  value: number | string;
  onDecrement?: () => void;
  onIncrement?: () => void;
  onChange?: (text: string) => void;
}

/** Shows a number and what the member does to it; the caller counts. */
export function IncrementButton({ value, onDecrement, onIncrement, onChange }: IncrementButtonProps) {
  const { greys, brands } = useThemeContext().theme.colorsZolt;
  return (
    <Box>
      <Step accessibilityLabel="Diminuir quantidade" onPress={onDecrement}>
        <KitIcon source="minus" color={greys.grey4} />
      </Step>
      <NumberField
        {...textScaling}
        {...fieldNamed('Quantidade', { value: String(value) })}
        keyboardType="number-pad"
        value={String(value)}
        onChangeText={onChange}
      />
      <Step accessibilityLabel="Aumentar quantidade" onPress={onIncrement}>
        <KitIcon source="plus" color={brands.primary} />
      </Step>
    </Box>
  );
}

const Step = (props: TouchableProps) => (
  <Touchable
    hitSlop={10}
    {...props}
    style={{ width: ValuePx(24), alignSelf: 'stretch', alignItems: 'center', justifyContent: 'center' }}
  />
);

const Box = styled(View)(theme => ({
  width: ValuePx(104),
  flexDirection: 'row',
  alignItems: 'center',
  justifyContent: 'space-between',
  padding: 4,
  borderWidth: 2,
  borderRadius: 6,
  borderColor: theme.colorsZolt.greys.grey2,
}));

const NumberField = styled(TextInput)(theme => ({
  flex: 1,
  minWidth: 0,
  maxWidth: ValuePx(56),
  padding: 0,
  textAlign: 'center',
  fontFamily: theme.fontsZolt.regular,
  color: theme.colorsZolt.greys.grey8,
  ...typeStyle(theme, 'h4'),
}));
