import { CardShape, BRAND_TOKENS as tokens, useColumn } from '@zq-bc/design-system';
import { View } from 'react-native';
import { AssetImage } from '~/app/components/asset-image';
import { styled } from '~/app/core/theme';
import { Label } from '../components/Label';
import { COMPONENTS_CONSTANTS } from '../texts/componentsConstants';

/** The brands' marks by the names that the back end gives them. */
const flags: Partial<Record<string, string>> = {
  visa: 'icon.custom.visa',
  mastercard: 'icon.custom.mastercard',
  amex: 'icon.custom.amex',
  diners: 'icon.custom.diners',
  elo: 'icon.custom.elo',
  hipercard: 'icon.custom.hipercard',
  jcb: 'icon.custom.jcb',
};

interface CardDetailsProps {
  /** The brand's name. */
  type: string;
  lastNumbers: string;
  testID: string;
}

/** A payment card by its brand and the end of its number. */
export function CardDetails({ type, lastNumbers, testID }: CardDetailsProps) {
  const { width } = useColumn();
  const flag = flags[type.toLowerCase()];
  return (
    <CardShape type="filled">
      <Row style={{ minWidth: width * 0.9 }} testID={`${testID}-container`}>
        <Flag testID={`${testID}-image`}>{flag && <AssetImage value={flag} height={24} />}</Flag>
        <View style={{ flexShrink: 1 }}>
          <Label
            fontWeight={tokens.fontWeightBold}
            fontColor={tokens.colorContent700}
            testID={`${testID}-type`}
          >
            {type}
          </Label>
          <Label fontColor={tokens.colorContent700} testID={`${testID}-lastNumbers`}>
            {COMPONENTS_CONSTANTS.COMPONENTS.CARD_DETAILS.MASK_CARD + lastNumbers}
          </Label>
        </View>
      </Row>
    </CardShape>
  );
}

const Row = styled(View)({ flexDirection: 'row', alignItems: 'center', columnGap: 15, padding: 16 });
const Flag = styled(View)({
  width: 36,
  height: 24,
  alignItems: 'center',
  backgroundColor: tokens.colorContentWhite,
});
