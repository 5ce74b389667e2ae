import { Icon, BRAND_TOKENS as tokens } from '@zq-bc/design-system';
import type { ReactNode } from 'react';
import { View, type ViewStyle } from 'react-native';
import { styled } from '~/app/core/theme';

export interface TimelineOption {
  icon: string;
  children: ReactNode;
}

interface TimelineVerticalProps {
  options: readonly TimelineOption[];
  alignItems?: ViewStyle['alignItems'];
  testID: string;
}

/** One step after the other, each with its picture. */
export const TimelineVertical = ({ options, alignItems = 'center', testID }: TimelineVerticalProps) => (
  <View testID={`${testID}-timeline-vertical`} style={{ rowGap: 32 }}>
    {options.map(({ icon, children }) => (
      <Row key={icon} style={{ alignItems }} testID={`${testID}-timeline-vertical-row`}>
        <Badge testID={`${testID}-timeline-vertical-wrapper-icon`}>
          <Icon symbol={icon} size="medium" color={tokens.colorSubscription500} />
        </Badge>
        <View style={{ flex: 1 }} testID={`${testID}-timeline-vertical-children`}>
          {children}
        </View>
      </Row>
    ))}
  </View>
);

const Row = styled(View)({ flexDirection: 'row', columnGap: 16 });
const Badge = styled(View)({
  width: 48,
  height: 48,
  alignItems: 'center',
  justifyContent: 'center',
  borderRadius: 24,
  backgroundColor: tokens.colorSubscription100,
});
