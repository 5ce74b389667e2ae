import { FlatList, View } from 'react-native';
import { Button } from '~/app/components/button';
import { CellShimmer } from '~/app/components/cell';
import { DividerGray, Root } from '~/app/components/layout';
import { LoadingState } from '~/app/components/loading-state';
import { Placeholder } from '~/app/components/placeholder';
import { ANALYTICS_STRINGS, AnalyticsService, PriorityLevelEvent } from '~/app/core/analytics';
import { Container } from '~/app/core/container';
import { addTestId } from '~/app/core/format';
import { query } from '~/app/core/graphql';
import { FlashMessageDuration, FlashMessageService, FlashMessageType } from '~/app/core/messages';
import { Navigation } from '~/app/core/navigation';
import { AppPageComponent, type PageProps } from '~/app/core/page';
import { LiveQuery, useRetryOnReturn } from '~/app/core/query';
import { isOn } from '~/app/core/remote-config';
import { useContainer } from '~/app/core/StateContainer';
import { UserProvider } from '~/app/core/session';
import { Localized } from '~/app/core/texts';
import { COMPONENTS_CONSTANTS, confirmForSubscription, tellChange } from '~/app/subscriptions/shared';
import { CreditCardListItem } from './CreditCardListItem';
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
  /** What pays it now. */
  creditCardFromSubscription?: { walletIdMSWallet: string } | null;
}

const { ADD_CLICK, ITEM_CLICK, OPEN_SCREEN } = ANALYTICS_STRINGS.MORE.CREDIT_CARDS;
const report = (event: string) => Container.get(AnalyticsService).sendEvent(event);

/** Cards need an address, which the bank compares. */
async function handleAdd(): Promise<void> {
  report(ADD_CLICK);
  const session = Container.get(UserProvider);
  if (!session.state.defaultAddress) {
    const answer = await query('default-address', undefined, { fetchPolicy: 'network-only' });
    if (answer.error) return;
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
  FlashMessageService.show({
    type: FlashMessageType.Error,
    message: 'Adicione um endereço para adicionar um cartão',
    messageDuration: FlashMessageDuration.Long,
    link: 'Novo endereço',
    onLinkTap: () =>
      Navigation.showModal('AddressZipCodePage', {
        asDefault: true,
        from: 'credit-card',
        addresses: [],
        handleSuccess,
      }),
  });
}

function handleCreditCardFromSubscription(
  { idString }: SavedCreditCard,
  params: CreditCardListParams,
  listKey: string,
): void {
  const { subscriptionId, creditCardFromSubscription } = params;
  if (idString === creditCardFromSubscription?.walletIdMSWallet) {
    tellChange(true, 'paymentMessage');
    Navigation.close(listKey);
  } else if (subscriptionId !== undefined) {
    confirmForSubscription({
      subscriptionId,
      strings: COMPONENTS_CONSTANTS.COMPONENTS.CREDIT_CARD_ATTACHMENT,
      data: { walletIdMSWallet: idString },
      message: 'paymentMessage',
      listKey,
    });
  }
}

interface CardListProps {
  cards: LiveQuery<'list-credit-cards'>;
  params: CreditCardListParams;
  routeKey: string;
}

function CardList({ cards, params, routeKey }: CardListProps) {
  const { from, onTap, isPrimeFlow, showOnlyCreditCardMarketPlace } = params;
  const { data, error, loading } = useContainer(cards, state => state);
  useRetryOnReturn(error !== undefined && cards.retry);
  const isCreditCardEnabled = isOn('enable_credit_card_subscription');
  const shown = data?.creditCards.filter(
    ({ isCardMarketplace }) => isCardMarketplace || !showOnlyCreditCardMarketPlace,
  );
  const { buttonNewCreditCard } = Localized.strings.automationTestId.creditCard;

  function handleTap(creditCard: SavedCreditCard) {
    report(ITEM_CLICK);
    if (onTap) {
      onTap(creditCard);
      if (!isPrimeFlow) Navigation.close(routeKey);
    } else if (from === 'subscription') handleCreditCardFromSubscription(creditCard, params, routeKey);
    else Navigation.showModal('CreditCardUpdatePage', { creditCard, targetScreen: routeKey });
  }
  return (
    <LoadingState loading={loading} error={error} data={shown && shown.length > 0}>
      <LoadingState.Shimmer>
        <CellShimmer />
        <CellShimmer />
      </LoadingState.Shimmer>
      <LoadingState.ErrorPlaceholder>
        <Placeholder type={Placeholder.Type.Generic} onTap={() => void cards.retry()} />
      </LoadingState.ErrorPlaceholder>
      <LoadingState.EmptyState>
        <Placeholder
          type={Placeholder.Type.EmptyCard}
          onTap={() => void handleAdd()}
          {...addTestId(buttonNewCreditCard)}
        />
      </LoadingState.EmptyState>
      <FlatList
        data={shown}
        keyExtractor={({ idString }) => idString}
        ListHeaderComponent={
          <View style={{ padding: 16 }}>
            <Button.Primary
              expanded
              text={Localized.strings.creditCardList.add}
              onTap={() => void handleAdd()}
              {...addTestId(buttonNewCreditCard)}
            />
          </View>
        }
        ItemSeparatorComponent={DividerGray}
        renderItem={({ item }) => (
          <CreditCardListItem creditCard={item} isCreditCardEnabled={isCreditCardEnabled} onTap={handleTap} />
        )}
      />
    </LoadingState>
  );
}

/** The customer's cards, which also hands one to whoever needs it. */
export class CreditCardListPage extends AppPageComponent<PageProps<CreditCardListParams>> {
  private readonly cards = new LiveQuery('list-credit-cards', {
    fetchPolicy: 'network-only',
    keepsLast: true,
  });

  override componentDidMount(): void {
    Navigation.events().bindComponent(this);
  }

  override componentDidAppear(): void {
    report(OPEN_SCREEN);
    const screenName = '/perfil_configuracoes/cartoes';
    Container.get(AnalyticsService).sendEvent('screenView', { screenName }, PriorityLevelEvent.LEVEL_6);
    void this.read();
  }

  private async read(): Promise<void> {
    const answer = await this.cards.ask();
    if (!answer || answer.error) return;
    const count = String(answer.data.creditCards.length);
    Container.get(AnalyticsService).setUserProperty(
      ANALYTICS_STRINGS.USER_PROPERTIES.CREDIT_CARD_COUNT,
      count,
    );
  }

  override render() {
    const { params = {}, key } = this.props.route;
    return (
      <Root>
        <CardList cards={this.cards} params={params} routeKey={key} />
      </Root>
    );
  }
}
