import { View } from 'react-native';
import { styled } from '~/app/core/theme';

/** The white ground of what the dashboard lists. */
export const DashboardCard = styled(View)(({ border, color, cssShadow, spacing }) => ({
  marginBottom: spacing.medium,
  borderRadius: border.radiusMedium,
  backgroundColor: color.white,
  ...cssShadow.default.both,
}));
