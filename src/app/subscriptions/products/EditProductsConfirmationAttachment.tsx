import { BRAND_TOKENS as tokens } from '@zq-bc/design-system';
import { View } from 'react-native';
import { Button } from '~/app/components/button';
import { useClosePage } from '~/app/core/navigation';
import { Localized } from '~/app/core/texts';
import { Label } from '../components/Label';

interface EditProductsConfirmationAttachmentProps {
  /** Saves the changes. */
  onTap: () => void;
  /** Leaves without them. */
  onClose: () => void;
}

const testID = 'edit-products-confirmation-attachment';
const centred = { textAlign: 'center' } as const;

/** Asks what becomes of the changes when the customer leaves. The sheet that it stands on closes first. */
export function EditProductsConfirmationAttachment({
  onTap,
  onClose,
}: EditProductsConfirmationAttachmentProps) {
  const texts = Localized.strings.subscriptions.editProducts.confirmationAttachmentBottomSheet;
  const closeSheet = useClosePage();
  const after = (action: () => void) => () => {
    if (closeSheet()) action();
  };
  return (
    <View style={{ padding: 16, rowGap: 16 }}>
      <Label
        role="heading"
        fontWeight={tokens.fontWeightBold}
        fontSize={tokens.fontSizeTiny}
        style={centred}
        testID={`${testID}-title`}
      >
        {texts.title}
      </Label>
      <Label fontColor={tokens.colorContent700} style={centred} testID={`${testID}-description`}>
        {texts.description}
      </Label>
      <Button.Subscription expanded text={texts.save} onTap={after(onTap)} testID={`${testID}-button-save`} />
      <Button.SubscriptionText
        expanded
        text={texts.leaveWithoutSaving}
        onTap={after(onClose)}
        testID={`${testID}-button-leave-without-saving`}
      />
    </View>
  );
}
