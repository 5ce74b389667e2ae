import { memo } from 'react';
import { View } from 'react-native';
import { styled } from '~/app/core/theme';

interface PageIndicatorProps {
  current: number;
  total: number;
  bulletRadius?: number;
}

export const PageIndicator = memo(function PageIndicator({
  current,
  total,
  bulletRadius = 12,
}: PageIndicatorProps) {
  return (
    <Row>
      {Array.from({ length: total }, (_, step) => (
        <PageIndicatorBullet key={String(step)} selected={step === current} radius={bulletRadius} />
      ))}
    </Row>
  );
});

export const PageIndicatorBullet = styled(View)<{ selected: boolean; radius: number }>(
  (theme, { selected, radius }) => ({
    width: radius,
    height: radius,
    borderRadius: radius / 2,
    backgroundColor: selected ? theme.color.primary : theme.color.grayLight,
  }),
);

const Row = styled(View)(theme => ({
  flexDirection: 'row',
  justifyContent: 'center',
  gap: theme.spacing.small,
}));
