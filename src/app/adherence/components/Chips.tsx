import { BRAND_TOKENS, Icon } from '@zq-bc/design-system';
import type { ReactNode } from 'react';
import { Text } from 'react-native';
import { Touchable, type TouchableProps } from '~/app/components/touchable';
import { styled } from '~/app/core/theme';

interface ChipsProps extends TouchableProps {
  contentText: ReactNode;
  selected?: boolean;
}

/** One of several values, of which some can be chosen. */
export const Chips = ({ contentText, selected = false, ...pressable }: ChipsProps) => (
  <Chip selected={selected} accessibilityRole="checkbox" aria-checked={selected} {...pressable}>
    {selected && <Icon symbol="zqicon-checkmark" size="medium" colorName="colorBrand500" />}
    {typeof contentText === 'string' ? <Label selected={selected}>{contentText}</Label> : contentText}
  </Chip>
);

const GREY = BRAND_TOKENS.colorContent500;

const Chip = styled(Touchable)<{ selected: boolean }>(({ color }, { selected }) => ({
  flexDirection: 'row',
  alignItems: 'center',
  justifyContent: selected ? 'space-between' : 'center',
  gap: 8,
  minHeight: 44,
  minWidth: 44,
  paddingVertical: 10,
  paddingHorizontal: 16,
  borderWidth: 1,
  borderRadius: 8,
  borderColor: selected ? color.redesignTheme.brand500 : GREY,
}));
const Label = styled(Text)<{ selected: boolean }>(({ color, fontFamily }, { selected }) => ({
  fontFamily: fontFamily.primary.bold,
  fontSize: 14,
  lineHeight: 20,
  color: selected ? color.redesignTheme.brand500 : GREY,
}));
