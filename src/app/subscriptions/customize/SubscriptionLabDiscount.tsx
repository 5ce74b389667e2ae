import { Icon, BRAND_TOKENS as tokens } from '@zq-bc/design-system';
import { View } from 'react-native';
import { PrivacyNotice } from '~/app/components/privacy-notice';
import { Touchable } from '~/app/components/touchable';
import { formatCpf } from '~/app/core/format';
import { Navigation } from '~/app/core/navigation';
import { Localized } from '~/app/core/texts';
import { styled } from '~/app/core/theme';
import { SubscriptionDeliveryTitle } from '../address-block/SubscriptionDeliveryTitle';
import { Label } from '../components/Label';

interface SubscriptionLabDiscountProps {
  /** The CPF that the laboratory's programme has, when it is known */
  cpf?: string;
  /** The one that the customer wants to buy with */
  acceptedCpf?: string;
  setAcceptedCpf: (cpf: string) => void;
  testID?: string;
}

const showPrivacyNotice = () =>
  Navigation.showOverlay('SubscriptionBottomSheet', { children: <PrivacyNotice /> });

/** Says whose CPF the laboratory's discount is for. */
export function SubscriptionLabDiscount(props: SubscriptionLabDiscountProps) {
  const { cpf, acceptedCpf, setAcceptedCpf, testID = 'subscription-lab-discount' } = props;
  const texts = Localized.strings.subscriptions.customizeSubscription.labDiscount;
  const frameColor = acceptedCpf ? tokens.colorContent300 : tokens.colorContent400;
  const accent = { fontWeight: tokens.fontWeightBold, fontColor: tokens.colorSubscription500 };
  return (
    <Box testID={`${testID}-container`}>
      <SubscriptionDeliveryTitle
        testID={`${testID}-title`}
        symbol="zqicon-health-plan"
        title={texts.title}
        accessibilityLabel={texts.title}
      />
      <Label testID={`${testID}-subtitle`}>
        {texts.ActiveDiscount}
        <Label fontWeight={tokens.fontWeightBold}>{texts.registeredCpf}</Label>
        {texts.programInLab}
        <Label role="link" {...accent} onPress={showPrivacyNotice}>
          {` ${texts.privateWarning}`}
        </Label>
      </Label>
      <CpfBox style={{ borderColor: frameColor }}>
        <Title>
          <Label fontSize={tokens.fontSizeNano} fontColor={tokens.colorContent500}>
            {texts.registeredCpfInProgram}
          </Label>
        </Title>
        {acceptedCpf && (
          <>
            <Icon symbol="zqicon-checkmark-circle" size="medium" color={tokens.colorContent300} />
            <Label testID={`${testID}-text-field`}>{formatCpf(acceptedCpf)}</Label>
          </>
        )}
      </CpfBox>
      {cpf && !acceptedCpf && (
        <Offer accessibilityRole="button" onPress={() => setAcceptedCpf(cpf)}>
          <Label testID={`${testID}-input-cpf`} {...accent}>{`${texts.inputCpf} ${formatCpf(cpf)}`}</Label>
          <Icon symbol="zqicon-arrow-up" size="medium" color={tokens.colorSubscription500} />
        </Offer>
      )}
    </Box>
  );
}

const Box = styled(View)({ rowGap: 16, padding: 16, paddingBottom: 0 });
const CpfBox = styled(View)({
  flexDirection: 'row',
  alignItems: 'center',
  columnGap: 8,
  width: '100%',
  minHeight: 44,
  paddingHorizontal: 12,
  borderWidth: tokens.borderWidthHairline,
  borderRadius: tokens.borderRadiusRounded,
});
const Title = styled(View)({
  position: 'absolute',
  top: -11,
  left: 8,
  paddingHorizontal: 4,
  backgroundColor: tokens.colorBackgroundWhite,
});
const Offer = styled(Touchable)({ flexDirection: 'row', alignItems: 'center', columnGap: 4, minHeight: 44 });
