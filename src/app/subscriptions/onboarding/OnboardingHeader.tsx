import { Icon, TitleFocus, BRAND_TOKENS as tokens } from '@zq-bc/design-system';
import { View } from 'react-native';
import { TouchableOpacityIcon } from '~/app/components/touchable';
import { Localized } from '~/app/core/texts';
import { InformativeMessage } from '../components/InformativeMessage';
import { Label } from '../components/Label';

interface OnboardingHeaderProps {
  isPBM?: boolean;
  isBenvira?: boolean;
  testID: string;
  onDismissModal: () => void;
}

export function OnboardingHeader({ isPBM, isBenvira, testID, onDismissModal }: OnboardingHeaderProps) {
  const { header, accessibility } = Localized.strings.subscriptions.onboarding;
  const { title, secondaryTitlePBM, secondaryTitleBenvira } = header;
  const secondTitle = isBenvira ? secondaryTitleBenvira : isPBM && secondaryTitlePBM;
  const discountSubTitle = isBenvira ? header.subTitleWithBenvira : header.subTitleWithPBM;
  const hasDiscount = Boolean(isPBM || isBenvira);
  const subTitle = hasDiscount ? discountSubTitle : header.subTitle;
  return (
    <>
      <View style={{ alignItems: 'flex-end' }}>
        <TouchableOpacityIcon
          accessibilityLabel={accessibility.header.btnClose}
          testID={`${testID}-button`}
          onPress={onDismissModal}
        >
          <Icon symbol="zqicon-dismiss" size="large" color={tokens.colorBackground500} />
        </TouchableOpacityIcon>
      </View>
      <InformativeMessage
        testID={testID}
        icon="zqicon-calendar-box"
        iconColor={tokens.colorSubscription500}
        paddingVertical={0}
        paddingHorizontal={0}
      >
        <TitleFocus>
          <Label
            role="heading"
            testID={`${testID}-title`}
            fontSize={tokens.fontSizeMedium}
            fontWeight={tokens.fontWeightMedium}
            fontColor={tokens.colorSubscription500}
          >
            {title}
          </Label>
        </TitleFocus>
        {secondTitle && (
          <Label
            testID={`${testID}-secondary-title`}
            fontSize={tokens.fontSizeSmall}
            fontWeight={tokens.fontWeightBold}
          >
            {secondTitle}
          </Label>
        )}
      </InformativeMessage>
      <Label
        testID={`${testID}-sub-title`}
        fontSize={tokens.fontSizeSmall}
        fontWeight={tokens.fontWeightBold}
        style={{ marginTop: hasDiscount ? 24 : 8, marginBottom: 24 }}
      >
        {subTitle}
      </Label>
    </>
  );
}
