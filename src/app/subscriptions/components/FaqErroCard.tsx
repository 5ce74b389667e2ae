import { Icon, BRAND_TOKENS as tokens } from '@zq-bc/design-system';
import { View } from 'react-native';
import { styled } from '~/app/core/theme';
import { COMPONENTS_CONSTANTS } from '../texts/componentsConstants';
import { Label } from './Label';

/** How to reach the customer service when a page fails. */
export function FaqErroCard({ testID = 'faq-error-card' }: { testID?: string }) {
  const texts = COMPONENTS_CONSTANTS.COMPONENTS.FAQ_ERROR_CARD;
  return (
    <Card>
      <Label style={{ marginBottom: 16 }} testID={`${testID}-descriptionWarningCard`}>
        {texts.DESCRIPTION_WARN}
      </Label>
      <Row testID={`${testID}-wrapper`}>
        <Icon symbol="zqicon-mail" size="medium" color={tokens.colorSubscription500} />
        <Label fontWeight={tokens.fontWeightBold} testID={`${testID}-descripitionEmailSacCard`}>
          {texts.DESCRIPTION_EMAIL_SAC}
        </Label>
      </Row>
      <Line />
      <Row>
        <Icon symbol="zqicon-headphone" size="medium" color={tokens.colorSubscription500} />
        <Label fontWeight={tokens.fontWeightBold} testID={`${testID}-descripitionPhoneCard`}>
          {texts.DESCRIPTION_PHONE}
        </Label>
      </Row>
      <Label
        fontSize={tokens.fontSizeNano}
        fontColor={tokens.colorContent700}
        style={{ marginBottom: 16 }}
        testID={`${testID}-descripitionOpeningHoursCard`}
      >
        {texts.DESCRIPTION_OPEN_HOURS}
      </Label>
    </Card>
  );
}

const Card = styled(View)({
  width: '100%',
  padding: 16,
  borderRadius: 8,
  backgroundColor: tokens.colorBackground100,
});
const Row = styled(View)({ flexDirection: 'row', alignItems: 'center', columnGap: 8, minHeight: 56 });
const Line = styled(View)({ height: 1, backgroundColor: tokens.colorBackground300 });
