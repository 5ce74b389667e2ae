import { Icon, BRAND_TOKENS as tokens } from '@zq-bc/design-system';
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { Body } from '~/app/components/typography';
import { styled } from '~/app/core/theme';

/** Notes about subscriptions, in their colours. */
export const InformativeContainer = styled(View)<{ horizontalMargin?: number }>(
  (_, { horizontalMargin = 0 }) => ({
    marginVertical: 16,
    marginHorizontal: horizontalMargin,
    padding: 12,
    borderRadius: 8,
    backgroundColor: tokens.colorSubscription100,
  }),
);

export const InformativeItem = ({ iconName, children }: { iconName: string; children: ReactNode }) => (
  <View style={{ flexDirection: 'row', alignItems: 'center', columnGap: 12, paddingVertical: 8 }}>
    <View testID="icon-wrapper">
      <Icon symbol={iconName} size="medium" color={tokens.colorSubscription500} />
    </View>
    <View style={{ flex: 1 }} testID="children-wrapper">
      <Body>{children}</Body>
    </View>
  </View>
);
