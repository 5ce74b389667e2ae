import { Icon } from '@zq-bc/design-system';
import { Touchable } from '~/app/components/touchable';
import { styledText } from '~/app/components/typography';
import { styled, useTheme } from '~/app/core/theme';

interface ScheduleSearchClearButtonProps {
  icon: string;
  label: string;
  onPress: () => void;
}

const Row = styled(Touchable)(({ spacing }) => ({
  minHeight: 44,
  flexDirection: 'row',
  alignItems: 'center',
  justifyContent: 'center',
  gap: spacing.small,
}));

const Label = styledText('large', 'bold', ({ color }) => ({ color: color.brand.pure }));

/** Takes a search back. */
export const ScheduleSearchClearButton = ({ icon, label, onPress }: ScheduleSearchClearButtonProps) => (
  <Row onPress={onPress}>
    <Icon symbol={icon} size="large" color={useTheme().color.brand.pure} />
    <Label>{label}</Label>
  </Row>
);
