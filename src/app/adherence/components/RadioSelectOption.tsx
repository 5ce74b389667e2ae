import { Radio } from '@zq-bc/design-system';
import { StyleSheet } from 'react-native';
import { Touchable } from '~/app/components/touchable';
import { styledText } from '~/app/components/typography';
import { styled } from '~/app/core/theme';

interface RadioSelectOptionProps {
  label: string;
  value: string;
  selected: boolean;
  onTap: () => void;
}

/** One choice of a list. */
export const RadioSelectOption = ({ label, value, selected, onTap }: RadioSelectOptionProps) => (
  <Row accessible={false} accessibilityRole="none" tabIndex={-1} onPress={onTap}>
    <Radio value={value} selected={selected} accessibilityLabel={label} onPress={onTap} />
    <Label aria-hidden>{label}</Label>
  </Row>
);

const Row = styled(Touchable)(({ redesignTheme }) => ({
  flexDirection: 'row',
  alignItems: 'center',
  paddingVertical: 4,
  borderTopWidth: StyleSheet.hairlineWidth,
  borderBottomWidth: StyleSheet.hairlineWidth,
  borderColor: redesignTheme.color.content.shade300,
}));
const Label = styledText('small', 'regular', { flex: 1, marginLeft: 8 });
