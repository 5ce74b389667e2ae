import { ScrollView, View } from 'react-native';
import { formatToThousand } from '../../core/formats';
import { startOver } from '../../core/navigation';
import { isStandAlone } from '../../core/settings';
import { Button } from '../../kit/Button';
import { Separator } from '../../kit/Separator';
import { Text } from '../../kit/Text';
import { useAnalytics } from '../../providers/AnalyticsProvider';
import { useParams } from '../../providers/ParamsProvider';
import { useVoucher } from '../../providers/VoucherProvider';
import { ResultBand } from '../../routes/ResultBand';
import { useBackButton } from '../../routes/useBackButton';
import { clearCart, loadItemsBag } from '../../store/bag';
import { dispatch } from '../../store/store';
import { ExchangeItems } from './ExchangeItems';
import { itemAnalitycs } from './itemAnalitycs';
import { usePurchaseReport } from './usePurchaseReport';

/** All that was in the bag is the member's. */
export function SuccessExchangeMultiItems() {
  const { confirmation, exchangedItems = [], clearVoucher } = useVoucher();
  const { onGoPartnerHome } = useParams();
  const { trackLogEvent } = useAnalytics();
  usePurchaseReport({
    page: 'troca-realizada',
    voucherNumber: confirmation?.voucherNumber,
    seller: '',
    items: exchangedItems.map(item => itemAnalitycs(item.displayName, item.catRefId, item.amount)),
  });

  const leave = (label: string, leadOn: () => void) => {
    void trackLogEvent('troca-realizada', 'clique:botao', label);
    dispatch(clearCart());
    dispatch(loadItemsBag());
    clearVoucher();
    leadOn();
  };
  const goToStart = () =>
    leave('voltar-para-o-inicio', () => {
      if (onGoPartnerHome && !isStandAlone()) onGoPartnerHome();
      else startOver('Home');
    });
  useBackButton(goToStart);

  return (
    <ScrollView>
      <ResultBand
        title="Troca realizada com sucesso!"
        message="Os códigos para usar seus prêmios estão em Minhas trocas."
      />
      <View
        style={{ flexDirection: 'row', justifyContent: 'space-between', padding: 16, paddingVertical: 24 }}
      >
        <Text bold>Total da troca</Text>
        <Text bold>{`${formatToThousand(confirmation?.totalCurrencyAmount)} zolt`}</Text>
      </View>
      <Separator big />
      <Text type="h4" bold role="heading" style={{ margin: 16, marginTop: 24 }}>
        Seus prêmios
      </Text>
      <ExchangeItems items={exchangedItems} />
      <View style={{ gap: 16, padding: 16, paddingBottom: 32 }}>
        <Button
          text="Ir para minhas trocas"
          onPress={() => leave('ir-para-minhas-trocas', () => startOver('MyExchanges'))}
        />
        <Button text="Voltar para o início" buttonBackgroundColor="primaryLight" onPress={goToStart} />
      </View>
    </ScrollView>
  );
}
