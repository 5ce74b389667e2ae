import { CardShape, Icon, BRAND_TOKENS as tokens } from '@zq-bc/design-system';
import { View } from 'react-native';
import { styled } from '~/app/core/theme';
import { Label } from '../components/Label';

/** Says why a subscription is held up. */
export const FailureCard = ({ testID, errorMessage }: { testID: string; errorMessage: string }) => (
  <CardShape type="custom" color="negative">
    <Row testID={`${testID}-wrapper`}>
      <Icon symbol="zqicon-box-warning" size="medium" color={tokens.colorFeedbackNegative500} />
      <Label fontColor={tokens.colorContent700} testID={`${testID}-label`}>
        {errorMessage}
      </Label>
    </Row>
  </CardShape>
);

const Row = styled(View)({
  flexDirection: 'row',
  alignItems: 'center',
  alignSelf: 'stretch',
  columnGap: 12,
  padding: 16,
});
