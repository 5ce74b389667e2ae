import { Button, Icon, TitleFocus } from '@zq-bc/design-system';
import { useSubmission } from '@zq-bc/ports';
import { Text, View } from 'react-native';
import { BenviraProvider } from '~/app/benefits';
import { AssetImage } from '~/app/components/asset-image';
import { BottomSheet } from '~/app/components/bottom-sheet';
import { BenviraCareTag } from '~/app/components/freight-tags';
import { useCloseOnBack } from '~/app/components/header';
import { useEndWithSession } from '~/app/components/login-guard';
import { Body, Bold, H2 } from '~/app/components/typography';
import { Container } from '~/app/core/container';
import { formatMoney } from '~/app/core/format';
import { Navigation } from '~/app/core/navigation';
import type { PageProps } from '~/app/core/page';
import { Localized } from '~/app/core/texts';
import { hues } from '~/app/core/theme';
import { bestBenefitEvents } from './bestBenefitEvents';

export interface ActivateBenefitParams {
  /** The card's number in the programme. */
  customerId: number;
  companyName: string | null;
  discountValue: number;
  /** What the cart costs without the card, and with it. */
  discountFrom: number;
  discountTo: number;
  isBenvira: boolean;
  isBenviraCare: boolean;
  onActivationSuccess: () => void;
  onActivationError: () => void;
}

function ActivateBenefit({ params, routeKey }: { params: ActivateBenefitParams; routeKey: string }) {
  const { companyName, discountValue, discountFrom, discountTo } = params;
  const { onActivationSuccess, onActivationError } = params;
  const { title, description, discountInfo, buttonActivate, buttonContinue } =
    Localized.strings.benvira.checkout.benefitBottomSheet;
  const [loading, submit] = useSubmission();
  useEndWithSession(routeKey);

  function end(report: (company: string | null) => void, tell: () => void) {
    report(companyName);
    tell();
    Navigation.close(routeKey);
  }
  async function activate() {
    bestBenefitEvents.wanted(companyName);
    await Container.get(BenviraProvider).activeBenviraCard({
      clientId: params.customerId,
      showFlash: false,
      onSuccess: () => end(bestBenefitEvents.activated, onActivationSuccess),
      onError: () => end(bestBenefitEvents.failed, onActivationError),
    });
  }
  function goOn() {
    bestBenefitEvents.declined();
    Navigation.close(routeKey);
  }
  useCloseOnBack(true, goOn);
  return (
    <BottomSheet hideDragIndicator showCloseButton onClose={goOn}>
      <View style={{ gap: 12, padding: 16, paddingTop: 0 }}>
        <TitleFocus>
          <H2>{title}</H2>
        </TitleFocus>
        <Body>
          {description[0]}
          <Bold>{description[1]}</Bold>
          {description[2]}
        </Body>
        <View style={{ flexDirection: 'row', columnGap: 12, paddingVertical: 12 }}>
          <Icon symbol="zqicon-checkmark-circle" size="medium" color={hues.benefitActive} />
          <View style={{ flex: 1 }}>
            {params.isBenvira && <AssetImage value="image.custom.benvira.checkoutLogo" size="semiSmall" />}
            <Body>
              <Bold>{companyName}</Bold>
            </Body>
            <Body>
              <Bold>{formatMoney(discountValue)}</Bold> {discountInfo[0]}
            </Body>
          </View>
          <View style={{ alignItems: 'flex-end', rowGap: 4 }}>
            <BenviraCareTag isBenviraCare={params.isBenviraCare} />
            <Body>
              {discountInfo[1]}
              <Text style={{ textDecorationLine: 'line-through' }}>{formatMoney(discountFrom)}</Text>
            </Body>
            <Body>
              <Bold>
                {discountInfo[2]} {formatMoney(discountTo)}
              </Bold>
            </Body>
          </View>
        </View>
        <Button
          fullWidth
          styleType="primary"
          label={buttonActivate}
          loading={loading}
          onPress={() => void submit(activate)}
        />
        <Button fullWidth styleType="secondary" label={buttonContinue} onPress={goOn} />
      </View>
    </BottomSheet>
  );
}

/** Offers to use a benefit card for this purchase. */
export function ActivateBenefitBottomSheet({
  route: { params, key },
}: PageProps<'ActivateBenefitBottomSheet'>) {
  return params ? <ActivateBenefit params={params} routeKey={key} /> : null;
}
