import { BRAND_TOKENS as tokens } from '@zq-bc/design-system';
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { Button } from '~/app/components/button';
import { Localized } from '~/app/core/texts';
import { styled } from '~/app/core/theme';

export const FooterWrapper = ({ testID, children }: { testID: string; children: ReactNode }) => (
  <View>
    <Separator testID={`${testID}-separator`} />
    <View testID={`${testID}-container`} style={{ padding: 16 }}>
      {children}
    </View>
  </View>
);

interface OnboardingFooterProps {
  testID: string;
  /** Goes on with the laboratory's discount. */
  onPressPbm: () => void;
  /** Goes on without it. */
  onPressPbmActive?: () => void;
}

export function OnboardingFooter({ testID, onPressPbm, onPressPbmActive }: OnboardingFooterProps) {
  const { btnApplyDiscount, btnApplyWithoutDiscount, accessibility } =
    Localized.strings.subscriptions.onboarding;
  return (
    <View style={{ rowGap: 8 }}>
      <Button.Subscription
        expanded
        testID={`${testID}-button-pbm`}
        text={btnApplyDiscount}
        accessibilityLabel={accessibility.btnApplyDiscount}
        onTap={onPressPbm}
        style={corners}
      />
      {onPressPbmActive && (
        <Button.SubscriptionSecondary
          expanded
          testID={`${testID}-button-without-pbm`}
          text={btnApplyWithoutDiscount}
          accessibilityLabel={accessibility.btnApplyWithoutDiscount}
          onTap={onPressPbmActive}
          style={[corners, outline]}
        />
      )}
    </View>
  );
}

const corners = { borderRadius: 4 };
const outline = { borderWidth: 1, borderColor: tokens.colorSubscription500, backgroundColor: 'transparent' };
const Separator = styled(View)({ width: '100%', height: 1, backgroundColor: tokens.colorBackground300 });
