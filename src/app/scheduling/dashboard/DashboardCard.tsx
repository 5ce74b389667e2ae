import { View, type ViewProps } from 'react-native';
import { Spared } from '~/app/components/lazy-section';
import { styled } from '~/app/core/theme';

/** The white ground of what the dashboard lists, which keeps nothing of its own. */
export const DashboardCard = (props: ViewProps) => (
  <Spared>
    <Ground {...props} />
  </Spared>
);

const Ground = styled(View)(({ border, color, cssShadow, spacing }) => ({
  marginBottom: spacing.medium,
  borderRadius: border.radiusMedium,
  backgroundColor: color.white,
  ...cssShadow.default.both,
}));
