import { View } from 'react-native';
import { Body } from '~/app/components/typography';
import { styled } from '~/app/core/theme';

export const ControlledInfoBox = ({ message }: { message: string }) => (
  <Panel>
    <Body>{message}</Body>
  </Panel>
);

const Panel = styled(View)(({ border, color, spacing }) => ({
  padding: spacing.medium,
  borderRadius: border.radius,
  backgroundColor: color.warning2,
}));
