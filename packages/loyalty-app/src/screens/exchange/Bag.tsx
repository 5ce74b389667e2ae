/*
 * Shows the bag from the store, reloads it when the screen gains focus, and lets the member go on
 * to confirmation once everything is available and covered by the balance. The store owns the
 * items, the total and the progress flags; the screen itself only remembers whether it was opened
 * and which item is about to be removed. Removal passes from a row's bin through one shared dialog
 * to the store. Items already loaded stay visible when an update fails.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffectEvent, useRef, useState } from 'react';
import { View } from 'react-native';
import { formatToThousand } from '../../core/formats';
import { Button } from '../../kit/Button';
import { Dialog } from '../../kit/Dialog';
import { ErrorApi } from '../../kit/ErrorApi';
import { LoadingSticks } from '../../kit/LoadingSticks';
import { MessageBar } from '../../kit/MessageBar';
import { Text } from '../../kit/Text';
import { useBalance } from '../../providers/useBalance';
import type { ScreenProps } from '../../routes/family';
import { Message } from '../../routes/Message';
import { Page } from '../../routes/Page';
import { type CartItem, loadItemsBag, removeItemFromCart } from '../../store/bag';
import { dispatch, getState, useSelector } from '../../store/store';
import { BagItem } from './BagItem';
import { BalanceLine } from './BalanceLine';
import { CardOffer } from './card/CardOffer';
import { TooFewPoints } from './TooFewPoints';

const reload = () => dispatch(loadItemsBag());

/** Whether all that is in the bag can still be had. */
const verifyAvailable = (items: CartItem[]) => items.every(({ available }) => available !== false);

/** One question for the whole bag, about the reward whose bin was pressed last. */
function RemovalDialog({ item, isOpen, onClose }: { item?: CartItem; isOpen: boolean; onClose: () => void }) {
  // The dialog shows only while the item is still in the bag. A successful removal therefore
  // closes it without onClose, and an item that stays in data leaves it open for another try.
  const { data, isDeleting } = useSelector(state => state.bag);
  const id = item?.commerceItemId;
  return (
    <Dialog
      hasHeader
      isDeleteDialog
      titleHeader="Excluir item"
      label={`Confirmar exclusão do item ${item?.displayName} da sua sacola?`}
      textDeleteButton="Excluir item"
      iconDelete="trash"
      loadingDeleteButton={isDeleting}
      visible={isOpen && data.some(({ commerceItemId }) => commerceItemId === id)}
      onClose={onClose}
      onRequestClose={onClose}
      onPressDeleteButton={() => {
        // Reads the store at the moment of the press, since isDeleting from the last render may be
        // out of date and let a second press through.
        if (id && !getState().bag.isDeleting) dispatch(removeItemFromCart(id));
      }}
    />
  );
}

/** The rewards that the member wants, to be exchanged together. */
export function Bag({ route, navigation }: ScreenProps<{ sku?: object } | undefined>) {
  const { data, cartAmount, loading, error, isUpdating, isDeleting } = useSelector(state => state.bag);
  // Stays false until the first focus has been handled. Without it an empty store would briefly
  // show "Sua sacola está vazia" before loading starts.
  const [wasOpened, setWasOpened] = useState(false);
  const [itemToRemove, setItemToRemove] = useState<CartItem>();
  // Kept apart from the item so that closing leaves itemToRemove set and the dialog's label keeps
  // its name.
  const [isRemoving, setIsRemoving] = useState(false);
  const balance = useBalance();
  // Only an explicit false makes an item unavailable, so a missing value passes. An empty bag
  // counts as complete and shows no warning.
  const isComplete = verifyAvailable(data);
  // Only an exact false brings up the notice about too few points and the card offer. Any other
  // falsy result just keeps the button disabled.
  const isCovered = balance.covers(cartAmount);

  // The sku object from the last focus, compared by identity.
  const lastReward = useRef<object>(undefined);
  const arrive = useEffectEvent(() => {
    const { bag } = getState();
    const reward = route.params?.sku;
    // An error together with a sku not seen before means that adding this reward failed, so the
    // error is left standing instead of being covered by a reload. Coming back later with the same
    // sku object does reload. A first visit without a sku compares undefined with undefined and
    // reloads too.
    const wasNotTakenIn = bag.error && reward !== lastReward.current;
    lastReward.current = reward;
    // A reward may be on its way into the bag; the answer to that brings all of it.
    if (!bag.loading && !wasNotTakenIn) reload();
    setWasOpened(true);
  });
  // The empty list keeps the callback stable, so it runs once per focus and not on every render.
  // The effect event still reads the current route params.
  useFocusEffect(useCallback(() => arrive(), []));

  const askToRemove = (item: CartItem) => {
    setItemToRemove(item);
    setIsRemoving(true);
  };

  // Blocks going on while a load, quantity change or removal runs, because the total may still
  // change.
  const isReady = isComplete && isCovered && !loading && !isUpdating && !isDeleting;
  const goOn = (
    <Button
      text="Ir para confirmação"
      disabled={!isReady}
      onPress={() => navigation.navigate('ExchangeMultiItems')}
    />
  );
  // The button is wrapped in the card offer only if points fall short and every item is available;
  // otherwise it stands alone.
  const total = (
    <>
      <View style={{ flexDirection: 'row', justifyContent: 'space-between' }}>
        <Text bold>Total em zolt</Text>
        <Text type="h4" bold>
          {formatToThousand(cartAmount)}
        </Text>
      </View>
      <BalanceLine balance={balance} />
      {isCovered === false && isComplete ? <CardOffer>{goOn}</CardOffer> : goOn}
    </>
  );

  return (
    <Page title="Sacola" foot={data.length > 0 && total}>
      {error && data.length > 0 && (
        <MessageBar
          status="alert"
          text="Sua sacola não foi atualizada. Toque para carregar novamente."
          showIconNavigation
          onPress={reload}
        />
      )}
      {!isComplete && (
        <MessageBar status="warning" text="Exclua os itens indisponíveis para continuar com a troca." />
      )}
      <View style={{ paddingTop: 16 }}>
        {data.map(item => (
          <BagItem key={item.commerceItemId} item={item} onRemove={() => askToRemove(item)} />
        ))}
      </View>
      {data.length > 0 && isCovered === false && (
        <View style={{ paddingHorizontal: 16, paddingBottom: 24 }}>
          <TooFewPoints />
        </View>
      )}
      {data.length === 0 &&
        (loading || !wasOpened ? (
          <LoadingSticks />
        ) : error ? (
          <ErrorApi
            hasButton
            title="Não foi possível atualizar sua sacola"
            subtitle="Se o prêmio não aparecer depois de carregar novamente, ele pode não estar mais disponível."
            buttonAction={reload}
          />
        ) : (
          <Message
            title="Sua sacola está vazia"
            text="Escolha seus prêmios e troque todos de uma vez."
            actions={[['Explorar prêmios', () => navigation.navigate('Catalog')]]}
          />
        ))}
      <RemovalDialog item={itemToRemove} isOpen={isRemoving} onClose={() => setIsRemoving(false)} />
    </Page>
  );
}
