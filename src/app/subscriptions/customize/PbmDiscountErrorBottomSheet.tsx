import { BRAND_TOKENS as tokens } from '@zq-bc/design-system';
import { useEffect } from 'react';
import { View } from 'react-native';
import { Button } from '~/app/components/button';
import { Localized } from '~/app/core/texts';
import { Label } from '../components/Label';
import { subscribingEvents } from '../subscribingEvents';

interface PbmDiscountErrorBottomSheetProps {
  tryAgain?: () => void;
  withoutDiscount?: () => void;
  /** How often the customer has tried again */
  maximumLimit: number;
}

const testID = 'pbm-discount-error-bottom-sheet';

/** The laboratory didn't answer: try again, or go on without its discount. */
export function PbmDiscountErrorBottomSheet(props: PbmDiscountErrorBottomSheetProps) {
  const { tryAgain, withoutDiscount, maximumLimit } = props;
  const texts = Localized.strings.subscriptions.pbmCustomizeBottomSheet.pbmDiscountErrorBottomSheet;
  useEffect(subscribingEvents.laboratoryFailed, []);
  return (
    <View style={{ rowGap: 20, paddingVertical: 16, alignItems: 'center' }}>
      <Label
        role="heading"
        testID={`${testID}-title`}
        fontSize={tokens.fontSizeSmall}
        fontWeight={tokens.fontWeightBold}
        style={{ textAlign: 'center' }}
      >
        {texts.title}
      </Label>
      <Label testID={`${testID}-description`} style={{ textAlign: 'center' }}>
        {texts.description}
      </Label>
      {maximumLimit < texts.maximumLimitRetry && (
        <View testID={`${testID}-button-with-discount`} style={{ alignSelf: 'stretch' }}>
          <Button.Subscription expanded text={texts.primaryButton} onTap={tryAgain} />
        </View>
      )}
      <Button.SubscriptionText
        testID={`${testID}-button-without-discount`}
        text={texts.secondaryButton}
        onTap={withoutDiscount}
      />
    </View>
  );
}
