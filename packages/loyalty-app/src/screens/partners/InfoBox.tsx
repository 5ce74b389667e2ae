import { Announced } from '@zq-bc/design-system';
import { useState } from 'react';
import { View } from 'react-native';
import { formatNumber } from '../../kit/formatNumber';
import { Text } from '../../kit/Text';
import { styled, useThemeContext, ValuePx } from '../../kit/theme';
import { TextInput } from './TextInput';

/** An empty field counts as 0, which the next digit replaces. */
export const toPoints = (typed: string): string => typed.replace(/\D/g, '').replace(/^0(?=.)/, '') || '0';

interface InfoBoxProps {
  info?: string;
  /** The calculator begins with its own example, whatever these say. */
  zoltExample?: string;
  moneyExample?: string;
}

/** What points are worth at the till. */
export function InfoBox({ info = '100 zolt = R$1,00' }: InfoBoxProps) {
  const { theme } = useThemeContext();
  const [points, setPoints] = useState('500');
  return (
    <Box>
      <Half>
        <View style={{ flexDirection: 'row', alignItems: 'center' }}>
          <TextInput
            accessibilityLabel="Quantidade de zolt"
            inputMode="numeric"
            maxLength={6}
            color={theme.colorsZolt.greys.grey8}
            value={points}
            onChange={text => setPoints(toPoints(text))}
            style={{ minHeight: 44 }}
          />
          <Text type="body2"> zolt</Text>
        </View>
        <Line />
        <Text type="body2" colorName="grey6">
          {info}
        </Text>
      </Half>
      <Disc accessible accessibilityLabel="é igual a" role="img">
        <Dash />
        <Dash />
      </Disc>
      <Announced isChange>
        <Half>
          <Text type="h2" bold colorName="secondary" adjustsFontSizeToFit numberOfLines={1}>
            {formatNumber(Number(points) / 100)}
          </Text>
        </Half>
      </Announced>
    </Box>
  );
}

const Box = styled(View)(theme => ({
  flexDirection: 'row',
  alignItems: 'center',
  justifyContent: 'space-between',
  marginHorizontal: ValuePx(16),
  marginBottom: ValuePx(32),
  padding: ValuePx(12),
  borderWidth: 1,
  borderRadius: ValuePx(6),
  borderColor: theme.colorsZolt.greys.grey4,
}));
const Half = styled(View)({ width: '40%' });
const Line = styled(View)(theme => ({
  height: 1,
  marginBottom: 4,
  backgroundColor: theme.colorsZolt.greys.grey4,
}));
const Disc = styled(View)(theme => ({
  width: ValuePx(42),
  height: ValuePx(42),
  alignItems: 'center',
  justifyContent: 'center',
  gap: 5,
  borderRadius: ValuePx(21),
  backgroundColor: theme.colorsZolt.brands.secondary,
}));
const Dash = styled(View)(theme => ({
  width: ValuePx(16),
  height: 3,
  borderRadius: 2,
  backgroundColor: theme.colorsZolt.brands.primary,
}));
