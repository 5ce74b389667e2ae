import { BRAND_TOKENS as tokens } from '@zq-bc/design-system';
import { View } from 'react-native';
import { Button } from '~/app/components/button';
import { toSubscriptions, useClosePage } from '~/app/core/navigation';
import { Localized } from '~/app/core/texts';
import { Label } from '~/app/subscriptions/shared';

const testID = 'delete-subscription-address-bottom-sheet';
const centred = { textAlign: 'center' } as const;

/** Tells that a subscription needs the address, and leads there. The sheet around it is the subscriptions'. */
export function DeleteSubscriptionAddressBottomSheet() {
  const texts = Localized.strings.subscriptions.edit;
  const close = useClosePage();
  function navigateToSubscriptions() {
    if (close()) toSubscriptions()?.();
  }
  return (
    <View style={{ padding: 16, rowGap: 16 }}>
      <Label
        role="heading"
        fontWeight={tokens.fontWeightBold}
        fontSize={tokens.fontSizeTiny}
        style={centred}
        testID={`${testID}-title`}
      >
        {texts.addressDeleteBottomSheetTitle}
      </Label>
      <Label fontColor={tokens.colorContent700} style={centred} testID={`${testID}-description`}>
        {texts.addressDeleteBottomSheetMessage}
      </Label>
      <Button.Subscription
        expanded
        text={texts.addressDeleteBottomSheetOnTap}
        onTap={navigateToSubscriptions}
      />
      <Button.SubscriptionText expanded text={texts.addressDeleteBottomSheetOnClose} onTap={close} />
    </View>
  );
}
