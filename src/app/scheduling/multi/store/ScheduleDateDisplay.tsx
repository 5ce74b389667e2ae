import { View } from 'react-native';
import { InputLabelOverField } from '~/app/components/field-label';
import { Body } from '~/app/components/typography';
import { styled } from '~/app/core/theme';

interface ScheduleDateDisplayProps {
  /** Stands on the upper edge. */
  date: string;
  label: string;
}

/** The chosen day, which can't be changed here. */
export const ScheduleDateDisplay = ({ date, label }: ScheduleDateDisplayProps) => (
  <InputLabelOverField label={date}>
    <Frame>
      <Body>{label}</Body>
    </Frame>
  </InputLabelOverField>
);

const Frame = styled(View)(({ color, fieldHeight, spacing }) => ({
  width: '100%',
  minHeight: fieldHeight,
  justifyContent: 'center',
  paddingHorizontal: spacing.medium,
  borderWidth: 1,
  borderRadius: 8,
  borderColor: '#ccc',
  backgroundColor: color.grayXLight,
}));
