import { useTask } from '@zq-bc/ports';
import { useEffect } from 'react';
import { FlatList, View } from 'react-native';
import { Button } from '~/app/components/button';
import { CellShimmer } from '~/app/components/cell';
import { DividerGray, Root } from '~/app/components/layout';
import { LoadingState } from '~/app/components/loading-state';
import { Placeholder } from '~/app/components/placeholder';
import { Container } from '~/app/core/container';
import { addTestId } from '~/app/core/format';
import { query } from '~/app/core/graphql';
import { FlashMessageDuration, showError } from '~/app/core/messages';
import { Navigation } from '~/app/core/navigation';
import { type PageProps, useVisitEffect } from '~/app/core/page';
import { useOnReturn, useQuery } from '~/app/core/query';
import { isOn } from '~/app/core/remote-config';
import { UserProvider } from '~/app/core/session';
import { Localized } from '~/app/core/texts';
import { COMPONENTS_CONSTANTS, confirmForSubscription } from '~/app/subscriptions/shared';
import { CreditCardListItem } from './CreditCardListItem';
import { creditCardEvents } from './creditCardEvents';
import type { SavedCreditCard } from './SavedCreditCard';

export interface CreditCardListParams {
  /** Takes the card that the customer picks; the page then closes. Without it they keep their cards here. */
  onTap?: (creditCard: SavedCreditCard) => void;
  /** Whoever takes the card closes the page. */
  isPrimeFlow?: boolean;
  showOnlyCreditCardMarketPlace?: boolean;
  /** "subscription" changes the card that pays a subscription. */
  from?: string;
  subscriptionId?: number;
}

/** Cards need an address, which the bank compares. */
async function handleAdd(listKey: string): Promise<void> {
  creditCardEvents.additionBegun();
  const session = Container.get(UserProvider);
  if (!session.state.defaultAddress) {
    const answer = await query('default-address', undefined, { fetchPolicy: 'network-only' });
    if (answer.error || !Navigation.isOpen(listKey)) return;
    const { defaultAddress } = answer.data;
    if (!defaultAddress) {
      showAddAddress();
      return;
    }
    session.setDefaultAddress(defaultAddress);
  }
  Navigation.push('CreditCardCreatePage');
}

function showAddAddress(): void {
  const handleSuccess = () => Navigation.push('CreditCardCreatePage');
  showError(Localized.strings.creditCardList.noAddress, {
    messageDuration: FlashMessageDuration.Long,
    link: Localized.strings.creditCardList.newAddress,
    onLinkTap: () =>
      Navigation.showModal('AddressZipCodePage', {
        asDefault: true,
        from: 'credit-card',
        addresses: [],
        handleSuccess,
      }),
  });
}

/** The card that pays it already is sent like any other: it may have been refused. */
function handleCreditCardFromSubscription(
  { idString }: SavedCreditCard,
  subscriptionId: number,
  listKey: string,
): void {
  confirmForSubscription({
    subscriptionId,
    strings: COMPONENTS_CONSTANTS.COMPONENTS.CREDIT_CARD_ATTACHMENT,
    data: { walletIdMSWallet: idString },
    message: 'paymentMessage',
    listKey,
  });
}

/** The customer's cards, which also hands one to whoever needs it. */
export function CreditCardListPage({ route: { params = {}, key } }: PageProps<'CreditCardListPage'>) {
  const { from, subscriptionId, onTap, isPrimeFlow, showOnlyCreditCardMarketPlace } = params;
  const options = { fetchPolicy: 'network-only', keepsLast: true } as const;
  const { data, error, loading, retry } = useQuery('list-credit-cards', undefined, options);
  const [isAdding, start] = useTask();
  useVisitEffect(creditCardEvents.listOpened);
  useOnReturn(retry);
  useEffect(() => {
    if (data) creditCardEvents.counted(data.creditCards.length);
  }, [data]);
  const isCreditCardEnabled = isOn('enable_credit_card_subscription');
  const shown = data?.creditCards.filter(
    ({ isCardMarketplace }) => isCardMarketplace || !showOnlyCreditCardMarketPlace,
  );
  const { buttonNewCreditCard } = Localized.strings.automationTestId.creditCard;

  const add = () => void start(() => handleAdd(key));

  function handleTap(creditCard: SavedCreditCard) {
    creditCardEvents.chosen();
    if (onTap) {
      onTap(creditCard);
      if (!isPrimeFlow) Navigation.close(key);
    } else if (from === 'subscription' && subscriptionId !== undefined) {
      handleCreditCardFromSubscription(creditCard, subscriptionId, key);
    } else Navigation.showModal('CreditCardUpdatePage', { creditCard, targetScreen: key });
  }
  return (
    <Root>
      <LoadingState loading={loading} error={error} data={shown && shown.length > 0}>
        <LoadingState.Shimmer>
          <CellShimmer />
          <CellShimmer />
        </LoadingState.Shimmer>
        <LoadingState.ErrorPlaceholder>
          <Placeholder type={Placeholder.Type.Generic} onTap={() => void retry()} />
        </LoadingState.ErrorPlaceholder>
        <LoadingState.EmptyState>
          <Placeholder type={Placeholder.Type.EmptyCard} onTap={add} {...addTestId(buttonNewCreditCard)} />
        </LoadingState.EmptyState>
        <FlatList
          data={shown}
          keyExtractor={({ idString }) => idString}
          ListHeaderComponent={
            <View style={{ padding: 16 }}>
              <Button.Primary
                expanded
                text={Localized.strings.creditCardList.add}
                loading={isAdding}
                onTap={add}
                {...addTestId(buttonNewCreditCard)}
              />
            </View>
          }
          ItemSeparatorComponent={DividerGray}
          renderItem={({ item }) => (
            <CreditCardListItem
              creditCard={item}
              isCreditCardEnabled={isCreditCardEnabled}
              onTap={handleTap}
            />
          )}
        />
      </LoadingState>
    </Root>
  );
}
