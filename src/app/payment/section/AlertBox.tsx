import { useEffect, useEffectEvent } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { AssetImage } from '~/app/components/asset-image';
import { Body } from '~/app/components/typography';
import { hues, styled } from '~/app/core/theme';
import { debitEvents } from '../debit/debitEvents';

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
    if (benviraDebitSelected) debitEvents.refusalShown(message);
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
  backgroundColor: hues.alert,
}));
