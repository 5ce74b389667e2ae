import { ScrollView, View } from 'react-native';
import { startOver } from '../../core/navigation';
import { isStandAlone } from '../../core/settings';
import { rewardDetails } from '../../core/variantText';
import { Button } from '../../kit/Button';
import { formatPaid } from '../../kit/formatPaid';
import { ProductItem } from '../../kit/ProductItem';
import { Separator } from '../../kit/Separator';
import { Text } from '../../kit/Text';
import { useAnalytics } from '../../providers/AnalyticsProvider';
import { useParams } from '../../providers/ParamsProvider';
import { useVoucher } from '../../providers/VoucherProvider';
import { ResultBand } from '../../routes/ResultBand';
import { useBackButton } from '../../routes/useBackButton';
import { clearCart, loadItemsBag } from '../../store/bag';
import { dispatch } from '../../store/store';
import { exchangedItems } from './exchangedItems';
import { itemAnalitycs } from './itemAnalitycs';
import { usePurchaseReport } from './usePurchaseReport';

/** The rewards are the member's. */
export function SuccessExchangeMultiItems() {
  const { confirmation, clearVoucher } = useVoucher();
  const lines = exchangedItems(confirmation ?? {});
  const { onGoPartnerHome } = useParams();
  const { trackLogEvent } = useAnalytics();
  usePurchaseReport({
    page: 'troca-realizada',
    voucherNumber: confirmation?.voucherNumber,
    seller: '',
    items: lines.map(({ item, amount }) => itemAnalitycs(item.Description ?? '', item.SkuId, amount)),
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
      {lines.length > 0 && (
        <>
          <View
            style={{
              flexDirection: 'row',
              justifyContent: 'space-between',
              padding: 16,
              paddingVertical: 24,
            }}
          >
            <Text bold>Total da troca</Text>
            <Text bold>
              {formatPaid(confirmation?.totalCurrencyAmount ?? 0, confirmation?.totalCashAmount)}
            </Text>
          </View>
          <Separator big />
          <Text type="h4" bold role="heading" style={{ margin: 16, marginTop: 24 }}>
            Seus prêmios
          </Text>
        </>
      )}
      {lines.map(({ item, quantity, amount }) => (
        <ProductItem
          key={item.VoucherNumber}
          imgUrl={item.VoucherImage ?? undefined}
          seller={item.PartnerName}
          displayName={item.Description ?? undefined}
          variantText={rewardDetails(item.variant, item.Phone)}
          quantity={quantity}
          amount={amount}
        />
      ))}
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
