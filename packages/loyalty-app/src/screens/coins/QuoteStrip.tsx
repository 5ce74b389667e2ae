import { Announced } from '@zq-bc/design-system';
import { formatDecimal } from '@zq-bc/ports';
import { View } from 'react-native';
import { formatNumber } from '../../kit/formatNumber';
import { Link } from '../../kit/Link';
import { Text } from '../../kit/Text';
import { styled } from '../../kit/theme';
import { useKepCoin } from '../../providers/KepCoinProvider';
import { Skeleton } from './Skeleton';
import type { useQuote } from './useQuote';

interface QuoteStripProps {
  quote: ReturnType<typeof useQuote>;
  fee: number | null;
}

/** What a token is worth now, and what a conversion costs. */
export function QuoteStrip({ quote, fee }: QuoteStripProps) {
  const { price } = useKepCoin();
  if (quote.isLoading)
    return (
      <View style={{ height: 48 }}>
        <Skeleton />
      </View>
    );
  return (
    <Announced isChange>
      <Strip>
        {quote.isKnown ? (
          <Text type="body2">
            {`1 KEP = ${formatNumber(price)}`}
            {fee !== null && ` · Taxa de ${formatDecimal(fee)}%`}
          </Text>
        ) : (
          <>
            <Text type="body2">Não foi possível carregar a cotação.</Text>
            <Link text="Carregar novamente" onPress={quote.load} />
          </>
        )}
      </Strip>
    </Announced>
  );
}

const Strip = styled(View)(theme => ({
  minHeight: 48,
  justifyContent: 'center',
  paddingHorizontal: 16,
  backgroundColor: theme.colorsZolt.greys.grey1,
}));
