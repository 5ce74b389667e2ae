/*
 * Asks why the member wants to cancel and sends the cancellation. The chosen radio and the free
 * text are reduced to one `reason`, which enables the button and goes into the request. A finished
 * cancellation starts navigation over at the success screen, while other outcomes go to the
 * failure page, whose retry comes back here and sends the same reason again.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { isOpen, navigate, startOver } from '../../../core/navigation';
import { Button } from '../../../kit/Button';
import { Radio } from '../../../kit/Radio';
import { Text } from '../../../kit/Text';
import { TextField } from '../../../kit/TextField';
import { styled } from '../../../kit/theme';
import { useAnalytics } from '../../../providers/AnalyticsProvider';
import { useMain } from '../../../providers/MainProvider';
import { useVoucher } from '../../../providers/VoucherProvider';
import type { ScreenProps } from '../../../routes/family';
import { Page } from '../../../routes/Page';
import { useDecision } from '../../../routes/useDecision';
import { useFailurePage } from '../../../routes/useFailurePage';
import { useWayBack } from '../../../routes/useWayBack';
import { VoucherItem } from '../detail/VoucherItem';
import { type CancelItemParams, makeCancellationObject, reasons, referenceOf } from './cancellation';

const notCancelled = 'O item não foi cancelado porque tivemos um problema para processar o cancelamento.';
/**
 * Added when the outcome is unknown: the request may have succeeded although its answer did not
 * arrive.
 */
const inDoubt = 'Ou só a confirmação se perdeu: tente novamente para saber.';

/**
 * With four reasons this is 3. The free-text reason must stay last in the list, or the text field
 * would open under another one.
 */
const OTHER = reasons.length - 1;

/** Gives an exchanged reward back for its points. */
export function CancelItem({ route }: ScreenProps<CancelItemParams>) {
  const { data, productDetails, skuDetails } = route.params;
  // The order's number, or the voucher's number where there is no order. It names this exchange in
  // the analytics.
  const reference = referenceOf(route.params);
  const { memberNumberContext } = useMain();
  const { cancelExchange, isExchanging } = useVoucher();
  const { analyticsZQEvent, trackLogEvent } = useAnalytics();
  const showFailure = useFailurePage();
  const decision = useDecision();
  const leave = useWayBack(isExchanging);
  const [selectedItem, setSelectedItem] = useState<number>();
  const [customReason, setCustomReason] = useState('');
  // Undefined until something is chosen, as index -1 finds no entry. Index 0 gives 'Fiz a troca
  // por engano.'; the last index gives the typed words, and blanks alone trim to an empty text,
  // which keeps the button disabled.
  const reason = selectedItem === OTHER ? customReason.trim() : reasons[selectedItem ?? -1]?.[0];

  // The route's data is copied into the parameters here, because the success screen reads what it
  // reports from them.
  const navigateToSuccess = () =>
    startOver('SuccessCancelItem', {
      id: data.VoucherNumber,
      valueZolt: productDetails.item.CurrencyAmount,
      orderNumber: reference,
      skuId: skuDetails?.repositoryId,
      itemName: data.Description,
      brand: skuDetails?.seller,
      dimension4: data.StatusCode,
    });

  async function cancel(): Promise<void> {
    if (!reason) return;
    // The code is looked up by the reason's text. The member's own words normally match no entry
    // and so get the code OTHER, with the words sent beside it.
    const cancellation = makeCancellationObject(route.params, memberNumberContext, reason);
    await cancelExchange(decision, cancellation, outcome => {
      // The answer may come after the member has left this screen; it must not then pull them to
      // another page.
      if (!isOpen('CancelItem')) return;
      // A reward can be given back only once.
      if (outcome.kind === 'done' || outcome.kind === 'earlier') return navigateToSuccess();
      const page = `cancelar-item-${reference}/ops-algo-deu-errado`;
      const isUnknown = outcome.kind === 'failed' && outcome.why === 'unknown';
      showFailure(outcome, {
        title: 'Ops! Algo deu errado',
        message: isUnknown ? `${notCancelled} ${inDoubt}` : notCancelled,
        contentEventCategory: 'cancelar-item:ops-algo-deu-errado',
        origin: page,
        tagScreenView: page,
        // Navigation comes first, since an outcome is dropped while this screen is not open. The
        // function belongs to the render that began the attempt, so the reason is the one sent
        // before.
        tryAgain() {
          navigate('CancelItem', route.params);
          void cancel();
        },
      });
    });
  }

  // Logging sits here and not in cancel, so a retry from the failure page is not counted as
  // another press.
  const handleCancelItem = () => {
    void analyticsZQEvent('interaction', {
      eventCategory: 'cancelamento',
      eventAction: 'clicou',
      eventLabel: 'step_2',
    });
    void trackLogEvent(`cancelar-item:${reference}`, 'clique:botao', 'cancelar-item');
    void cancel();
  };

  return (
    <Page
      title="Cancelar item"
      onLeave={leave}
      foot={
        <Button
          text="Confirmar cancelamento"
          loading={isExchanging}
          disabled={!reason}
          onPress={handleCancelItem}
        />
      }
    >
      <VoucherItem data={data} sku={skuDetails} />
      <Reasons>
        <Text type="h4" role="heading">
          Por que você quer cancelar?
        </Text>
        <Text type="body2" colorName="grey5">
          Os pontos desta troca voltam para o seu saldo.
        </Text>
        <View role="radiogroup" aria-label="Motivo do cancelamento">
          {reasons.map(([text], index) => (
            <Radio
              key={text}
              checked={selectedItem === index}
              accessibilityLabel={text}
              onPress={() => setSelectedItem(index)}
            >
              <Text style={{ flex: 1, paddingVertical: 12, marginLeft: 12 }}>{text}</Text>
            </Radio>
          ))}
        </View>
        {selectedItem === OTHER && (
          <TextField
            label="Conte o motivo"
            value={customReason}
            maxLength={255}
            onChangeText={setCustomReason}
          />
        )}
      </Reasons>
    </Page>
  );
}

const Reasons = styled(View)(theme => ({
  gap: 12,
  padding: 16,
  borderTopWidth: 4,
  borderColor: theme.colorsZolt.greys.grey2,
}));
