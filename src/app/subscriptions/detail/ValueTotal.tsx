import { BRAND_TOKENS as tokens } from '@zq-bc/design-system';
import { View } from 'react-native';
import { useContainer } from '~/app/core/StateContainer';
import { styled } from '~/app/core/theme';
import { Label } from '../components/Label';
import { SubscriptionFlags } from '../SubscriptionFlags';
import { COMPONENTS_CONSTANTS } from '../texts/componentsConstants';

interface TotalLabelProps {
  label: string;
  value?: string;
  color: string;
  testID: string;
}

const TotalLabel = ({ label, value, color, testID }: TotalLabelProps) => (
  <Line testID={`${testID}-container-total-label`}>
    <Label fontColor={tokens.colorContent700}>{label}</Label>
    <Label fontWeight={tokens.fontWeightBold} fontColor={color} testID={`${testID}-total-label-children`}>
      {value}
    </Label>
  </Line>
);

/** What one delivery costs. Its shipping is free. */
export function ValueTotal({ valueTotal, testID = 'value-total' }: { valueTotal?: string; testID?: string }) {
  const isTotalShown = useContainer(SubscriptionFlags, state => state.valueTotalSubscription);
  const { FRETE, RESULT_FRETE, TOTAL } = COMPONENTS_CONSTANTS.COMPONENTS.VALUE_TOTAL;
  return (
    <Lines testID={`${testID}-container`}>
      <TotalLabel
        label={FRETE}
        value={RESULT_FRETE}
        color={tokens.colorSubscription500}
        testID={`${testID}-label-shipping`}
      />
      {isTotalShown && (
        <TotalLabel
          label={TOTAL}
          value={valueTotal}
          color={tokens.colorContent900}
          testID={`${testID}-label-value`}
        />
      )}
    </Lines>
  );
}

const Lines = styled(View)({ rowGap: 8 });
const Line = styled(View)({ flexDirection: 'row', justifyContent: 'space-between', columnGap: 16 });
