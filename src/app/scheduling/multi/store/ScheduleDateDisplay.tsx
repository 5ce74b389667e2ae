import { View } from 'react-native';
import { InputLabelOverField } from '~/app/components/field-label';
import { Body } from '~/app/components/typography';
import { hues, styled, useLargeText } from '~/app/core/theme';

interface ScheduleDateDisplayProps {
  /** Stands on the upper edge. */
  date: string;
  label: string;
}

/** The chosen day, which can't be changed here. */
export const ScheduleDateDisplay = ({ date, label }: ScheduleDateDisplayProps) => (
  <InputLabelOverField label={date}>
    <Frame isLarge={useLargeText()}>
      <Body>{label}</Body>
    </Frame>
  </InputLabelOverField>
);

const Frame = styled(View)<{ isLarge: boolean }>(({ color, fieldHeight, spacing }, { isLarge }) => ({
  width: '100%',
  minHeight: fieldHeight,
  justifyContent: 'center',
  paddingHorizontal: spacing.medium,
  // Clear of the label
  paddingTop: isLarge ? spacing.medium : 0,
  borderWidth: 1,
  borderRadius: 8,
  borderColor: hues.frame,
  backgroundColor: color.grayXLight,
}));
