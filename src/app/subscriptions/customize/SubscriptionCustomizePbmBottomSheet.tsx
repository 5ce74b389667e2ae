import { BRAND_TOKENS as tokens } from '@zq-bc/design-system';
import { useEffect } from 'react';
import { View } from 'react-native';
import { Button } from '~/app/components/button';
import { DividerGray } from '~/app/components/layout';
import { useClosePage } from '~/app/core/navigation';
import { Localized } from '~/app/core/texts';
import { Label } from '../components/Label';
import { subscribingEvents } from '../subscribingEvents';

interface SubscriptionCustomizePbmBottomSheetProps {
  /** Leads to the field for the CPF. */
  focus: () => void;
  /** Goes on without the discount. */
  onPress: () => void;
}

/** The laboratory's discount needs a CPF: give one, or go on without. */
export function SubscriptionCustomizePbmBottomSheet(props: SubscriptionCustomizePbmBottomSheetProps) {
  const { title, subTitle, buttonInsert, buttonContinue } =
    Localized.strings.subscriptions.pbmCustomizeBottomSheet;
  const closeSheet = useClosePage();
  useEffect(subscribingEvents.cpfMissing, []);

  function insert() {
    if (!closeSheet()) return;
    subscribingEvents.cpfPromised();
    props.focus();
  }
  function goOn() {
    if (!closeSheet()) return;
    subscribingEvents.cpfRefused();
    props.onPress();
  }
  return (
    <View
      testID="subscription-customize-pbm-bottom-sheet-itens-container"
      style={{ rowGap: 16, paddingVertical: 16 }}
    >
      <Label
        role="heading"
        fontSize={tokens.fontSizeSmall}
        fontWeight={tokens.fontWeightBold}
        style={{ textAlign: 'center' }}
      >
        {`${title.prefix}\n${title.sufix}`}
      </Label>
      <Label style={{ textAlign: 'center' }}>{`${subTitle.prefix}\n${subTitle.sufix}`}</Label>
      <DividerGray />
      <Button.Subscription expanded text={buttonInsert} onTap={insert} />
      <Button.SubscriptionSecondary
        expanded
        text={buttonContinue}
        onTap={goOn}
        style={{ backgroundColor: 'transparent' }}
      />
    </View>
  );
}
