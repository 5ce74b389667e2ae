import { View, type ViewProps } from 'react-native';
import { styled } from './theme';

export interface SeparatorProps extends ViewProps {
  /** The heavier line after a list or between sections. */
  big?: boolean;
}

export const Separator = styled(View)<SeparatorProps>((theme, { big }) => ({
  width: '100%',
  height: big ? 4 : 1,
  backgroundColor: theme.colorsZolt.greys.grey2,
}));
