import { BRAND_TOKENS as tokens } from '@zq-bc/design-system';
import { Text, type TextStyle } from 'react-native';
import { Localized } from '~/app/core/texts';
import { styled } from '~/app/core/theme';
import { InformativeCard } from './InformativeCard';

/** Tells who subscribed that the order waits in a store. */
export function OrderCompletedSuccess({ testID = 'order-completed-success' }: { testID?: string }) {
  const { infoCardTitle, infoCardSubTitle, accessibility } = Localized.strings.checkoutSuccess.subscription;
  const [before, strong, after] = infoCardSubTitle;
  return (
    <InformativeCard
      testID={testID}
      icon="zqicon-store-checkmark"
      iconColor={tokens.colorSubscription500}
      backgroundColor={tokens.colorSubscription100}
      marginTop={tokens.spacingInlineMedium}
      marginBottom={tokens.spacingInlineTiny}
      centralized
    >
      <Label
        testID={`${testID}-title`}
        accessibilityLabel={accessibility.infoCardAccessibility}
        fontSize={tokens.fontSizeTiny}
        fontWeight={tokens.fontWeightBold}
      >
        {infoCardTitle}
      </Label>
      <Label testID={`${testID}-sub-title`}>
        {before}
        <Text style={{ color: tokens.colorPositivePure, fontWeight: tokens.fontWeightBold }}>{strong}</Text>
        {after}
      </Label>
    </InformativeCard>
  );
}

const Label = styled(Text)<Pick<TextStyle, 'fontSize' | 'fontWeight'>>((_theme, look) => ({
  marginTop: 12,
  textAlign: 'center',
  color: tokens.colorContent900,
  fontFamily: tokens.fontFamilyGlobal,
  fontSize: look.fontSize ?? tokens.fontSizeNano,
  fontWeight: look.fontWeight ?? tokens.fontWeightRegular,
  lineHeight: 18,
}));
