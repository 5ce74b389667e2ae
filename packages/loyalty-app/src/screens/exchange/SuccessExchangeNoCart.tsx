import { ScrollView, View } from 'react-native';
import { formatToThousand } from '../../core/formats';
import { startOver } from '../../core/navigation';
import { Button } from '../../kit/Button';
import { ImageCustom } from '../../kit/ImageCustom';
import { Text } from '../../kit/Text';
import { useAnalytics } from '../../providers/AnalyticsProvider';
import { useVoucher } from '../../providers/VoucherProvider';
import { ResultBand } from '../../routes/ResultBand';
import { useBackButton } from '../../routes/useBackButton';
import { VoucherCardSeparator } from '../exchanges/VoucherCardSeparator';
import { itemAnalitycs } from './itemAnalitycs';
import { usePurchaseReport } from './usePurchaseReport';

/** The reward is the member's. */
export function SuccessExchangeNoCart() {
  const { confirmation, clearVoucher } = useVoucher();
  const { trackLogEvent } = useAnalytics();
  const [item] = confirmation?.Items ?? [];
  usePurchaseReport({
    page: 'troca-realizada',
    voucherNumber: confirmation?.voucherNumber,
    seller: item?.PartnerName ?? '',
    items: item ? [itemAnalitycs(item.Description ?? '', item.SkuId, item.CurrencyAmount)] : [],
  });

  const showExchanges = () => {
    void trackLogEvent('troca-realizada', 'clique:botao', 'detalhes-da-troca');
    clearVoucher();
    startOver('MyExchanges');
  };
  useBackButton(showExchanges);

  return (
    <ScrollView>
      <ResultBand
        title="Troca realizada com sucesso!"
        message="O código para usar seu prêmio está em Minhas trocas."
      />
      {item && (
        <View style={{ gap: 16, padding: 16, paddingTop: 24 }}>
          <View style={{ flexDirection: 'row', alignItems: 'center', gap: 16 }}>
            <ImageCustom
              contentFit="contain"
              source={{ uri: item.VoucherImage ?? undefined }}
              style={{ width: 72, height: 72 }}
            />
            <View style={{ flex: 1 }}>
              <Text type="cap1" colorName="grey5">{`Por ${item.PartnerName}`}</Text>
              <Text>{item.Description}</Text>
            </View>
          </View>
          <VoucherCardSeparator />
          <View style={{ flexDirection: 'row', justifyContent: 'space-between' }}>
            <Text bold>Total da troca</Text>
            <Text bold>{`${formatToThousand(item.CurrencyAmount)} zolt`}</Text>
          </View>
        </View>
      )}
      <View style={{ padding: 16, paddingBottom: 32 }}>
        <Button text="Ver detalhes da troca" onPress={showExchanges} />
      </View>
    </ScrollView>
  );
}
