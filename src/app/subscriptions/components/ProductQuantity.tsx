import { Icon, BRAND_TOKENS as tokens } from '@zq-bc/design-system';
import { View } from 'react-native';
import { styled } from '~/app/core/theme';
import { Label } from './Label';

/** How many products a subscription holds. */
export const ProductQuantity = ({
  quantityProducts,
  testID,
}: {
  quantityProducts: number;
  testID?: string;
}) => (
  <Row testID={testID}>
    <Icon symbol="zqicon-box" size="medium" color={tokens.colorContent500} />
    <Label fontColor={tokens.colorContent500} testID={testID && `${testID}-title`}>
      {`${quantityProducts} ${quantityProducts > 1 ? 'produtos' : 'produto'}`}
    </Label>
  </Row>
);

const Row = styled(View)({ flexDirection: 'row', alignItems: 'center', columnGap: 8 });
