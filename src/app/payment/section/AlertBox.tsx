import { useEffect, useEffectEvent } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { AssetImage } from '~/app/components/asset-image';
import { Body } from '~/app/components/typography';
import { ANALYTICS_STRINGS } from '~/app/core/analytics';
import { styled } from '~/app/core/theme';
import { reportDebit } from '../debit/payrollDebit';

/** Why payroll debit can't be used, by what the back end's message says. */
const reasons = [
  ['Desconto de Laboratório', 'alerta_erro_desc_lab'],
  ['lojas parceiras', 'alerta_erro_parceiros'],
  ['cupom de desconto', 'alerta_erro_cupom_desc'],
] as const;

interface AlertBoxProps {
  message: string;
  /** It explains the payroll debit that the customer has chosen. */
  benviraDebitSelected?: boolean;
  icon?: string;
  testID?: string;
  style?: StyleProp<ViewStyle>;
}

export function AlertBox({ message, benviraDebitSelected, icon, ...frame }: AlertBoxProps) {
  const report = useEffectEvent(() => {
    const label = reasons.find(([text]) => message.includes(text))?.[1];
    if (!label || !benviraDebitSelected) return;
    const { COMMON, CHECKOUT } = ANALYTICS_STRINGS.BENVIRA;
    const action = CHECKOUT.DEBIT.PAYMENT.EVENT_ACTION.UNAVAILABLE_MSG;
    reportDebit(COMMON.EVENT_NAME_NON_INTERACTION, COMMON.SCREEN_NAME_PAYMENT, action, label);
  });
  useEffect(() => report(), []);
  return (
    <Box {...frame}>
      {icon && <AssetImage value={icon} size="xsmall" />}
      <Body style={{ flex: 1 }}>{message}</Body>
    </Box>
  );
}

const Box = styled(View)(({ border, spacing }) => ({
  flexDirection: 'row',
  alignItems: 'center',
  columnGap: spacing.small,
  marginBottom: spacing.small,
  padding: spacing.medium,
  borderRadius: border.radiusMedium,
  backgroundColor: '#E5F1FA',
}));
