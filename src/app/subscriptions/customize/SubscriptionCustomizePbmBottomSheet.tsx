import { BRAND_TOKENS as tokens } from '@zq-bc/design-system';
import { useEffect } from 'react';
import { View } from 'react-native';
import { Button } from '~/app/components/button';
import { DividerGray } from '~/app/components/layout';
import { ANALYTICS_STRINGS, AnalyticsService } from '~/app/core/analytics';
import { Container } from '~/app/core/container';
import { useClosePage } from '~/app/core/navigation';
import { Localized } from '~/app/core/texts';
import { Label } from '../widgets/Label';

interface SubscriptionCustomizePbmBottomSheetProps {
  /** Leads to the field for the CPF. */
  focus: () => void;
  /** Goes on without the discount. */
  onPress: () => void;
}

const { INSERT_CPF, CONTINUE_WITHOUT_DISCOUNT } = ANALYTICS_STRINGS.SUBSCRIPTION.PBM_CUSTOMIZE_BOTTOMSHEET;
const send = (event: string, params: object) => Container.get(AnalyticsService).sendEvent(event, params);

const report = ({ SCREEN_NAME, EVENT_CATEGORY, EVENT_LABEL }: typeof INSERT_CPF) =>
  send(CONTINUE_WITHOUT_DISCOUNT.EVENT_NAME, {
    screenName: SCREEN_NAME,
    eventCategory: EVENT_CATEGORY,
    eventAction: 'clicou',
    eventLabel: EVENT_LABEL,
  });

/** The laboratory's discount needs a CPF: give one, or go on without. */
export function SubscriptionCustomizePbmBottomSheet(props: SubscriptionCustomizePbmBottomSheetProps) {
  const { title, subTitle, buttonInsert, buttonContinue } =
    Localized.strings.subscriptions.pbmCustomizeBottomSheet;
  const closeSheet = useClosePage();
  useEffect(() => send('screen_view', { screenName: INSERT_CPF.SCREEN_NAME }), []);

  function insert() {
    if (!closeSheet()) return;
    report(INSERT_CPF);
    props.focus();
  }
  function goOn() {
    if (!closeSheet()) return;
    report(CONTINUE_WITHOUT_DISCOUNT);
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
