import { useState } from 'react';
import { View } from 'react-native';
import { AssetImage } from '~/app/components/asset-image';
import { Button } from '~/app/components/button';
import { DividerGray, Root, Scroll } from '~/app/components/layout';
import { OverlayLoading } from '~/app/components/loading';
import { LoadingState } from '~/app/components/loading-state';
import { Placeholder } from '~/app/components/placeholder';
import { Body, H1 } from '~/app/components/typography';
import { ANALYTICS_STRINGS, AnalyticsService } from '~/app/core/analytics';
import { Container } from '~/app/core/container';
import { EnvironmentService } from '~/app/core/environment';
import { addTestId, brandName } from '~/app/core/format';
import { Navigation, type Subscription } from '~/app/core/navigation';
import { AppPageComponent } from '~/app/core/page';
import { useOnReturn } from '~/app/core/query';
import { useContainer } from '~/app/core/StateContainer';
import { Localized } from '~/app/core/texts';
import { styled } from '~/app/core/theme';
import { openBenefitHelp } from '../openBenefitHelp';
import { BenviraProvider } from '../state/BenviraProvider';
import type { BenviraCard } from '../state/BenviraState';
import { CardList } from './CardList';

const { LIST_PAGE, PLACEHOLDER } = ANALYTICS_STRINGS.BENEFITS;
const screenName = '/meus_beneficios';
const clicked = { screenName, eventAction: 'clicou' };

function openHelpPage(fromEmptyState: boolean): void {
  const event = fromEmptyState ? PLACEHOLDER.NOT_BENEFITS.CLICK.HELP : LIST_PAGE.CLICK.HELP;
  const eventLabel = 'ajuda_nao_encontrou_beneficio';
  Container.get(AnalyticsService).sendEvent(event, { ...clicked, eventCategory: 'benvira', eventLabel });
  openBenefitHelp('benvira#05');
}

function openDetailPage(card: BenviraCard): void {
  const { APP_STORE_CARD, STORE_CARD } = LIST_PAGE.CLICK;
  Container.get(AnalyticsService).sendEvent(card.onlineCheckout ? APP_STORE_CARD : STORE_CARD);
  Navigation.push('BenviraCardDetailsPage', { card });
}

function CardHeader() {
  const { title, description, description2 } = Localized.strings.benvira.listPage;
  const brand = brandName(Container.get(EnvironmentService).getString('APP_NAME').toLowerCase());
  return (
    <View style={{ gap: 8 }}>
      <AssetImage value="image.custom.benvira.icon.details" size="small" />
      <H1>{title}</H1>
      <Body>{`${description} ${brand}.`}</Body>
      <Body>{description2}</Body>
    </View>
  );
}

function Cards({ cards }: { cards: readonly BenviraCard[] }) {
  const benefits = Container.get(BenviraProvider);
  const isBusy = useContainer(benefits, state => state.loading);
  const [loadingCard, setLoadingCard] = useState<number>();
  const { buyAppAndStores, buyStores, buttonNotbenefit } = Localized.strings.benvira.listPage;

  const activateBenefit = ({ clientId, cardNumber }: BenviraCard) => {
    if (benefits.state.loading) return;
    benefits.handleBenefitToggleEvent(LIST_PAGE.CLICK.ENABLE_BENEFIT, clicked, clientId);
    setLoadingCard(cardNumber);
    void benefits.activeBenviraCard({ clientId });
  };
  const disableBenefit = () => {
    if (benefits.state.loading) return;
    benefits.handleBenefitToggleEvent(LIST_PAGE.CLICK.DISABLE_BENEFIT, clicked);
    setLoadingCard(benefits.state.activeCard?.cardNumber);
    void benefits.disabledBenviraCard();
  };
  const actions = {
    loading: ({ cardNumber }: BenviraCard) => isBusy && cardNumber === loadingCard,
    activateCard: activateBenefit,
    disabledCard: disableBenefit,
    detailNavigation: openDetailPage,
  };
  const usedOnline = cards.filter(({ onlineCheckout }) => onlineCheckout);
  const usedInStores = cards.filter(({ onlineCheckout }) => !onlineCheckout);
  return (
    <Scroll contentContainerStyle={{ flexGrow: 1 }}>
      <Column>
        <View style={{ gap: 24 }}>
          <CardHeader />
          {usedOnline.length > 0 && (
            <CardList
              title={buyAppAndStores}
              icon="image.custom.benvira.icon.iphone"
              listCards={usedOnline}
              {...actions}
            />
          )}
          {usedInStores.length > 0 && (
            <>
              <DividerGray />
              <CardList
                title={buyStores}
                icon="image.custom.benvira.icon.shop"
                listCards={usedInStores}
                {...actions}
              />
            </>
          )}
        </View>
        <Button.Primary outlined expanded text={buttonNotbenefit} onTap={() => openHelpPage(false)} />
      </Column>
    </Scroll>
  );
}

/** What failed before may work now. */
function recover(): void {
  const benefits = Container.get(BenviraProvider);
  if (!benefits.getErrorService()) return;
  if (benefits.hasCards()) benefits.clearError();
  else void benefits.getBenviraUserInfos();
}

function CardsOrNone() {
  const { cards, loading, error } = useContainer(BenviraProvider, state => state);
  useOnReturn(recover);
  const { buttonBenefitNeedHelp } = Localized.strings.automationTestId.benefit;
  return (
    <LoadingState loading={loading} error={error && !cards?.length} data={Boolean(cards?.length)}>
      <LoadingState.Shimmer>
        <OverlayLoading />
      </LoadingState.Shimmer>
      <LoadingState.ErrorPlaceholder>
        <Placeholder type={Placeholder.Type.ErrorBenefit} onTap={recover} />
      </LoadingState.ErrorPlaceholder>
      <LoadingState.EmptyState>
        <Placeholder
          type={Placeholder.Type.NoBenefit}
          onTap={() => openHelpPage(true)}
          {...addTestId(buttonBenefitNeedHelp)}
        />
      </LoadingState.EmptyState>
      {cards && <Cards cards={cards} />}
    </LoadingState>
  );
}

/** The customer's benefit cards. One of them at a time gives its prices to the whole app. */
export class BenviraCardListPage extends AppPageComponent {
  private visits?: Subscription;

  override componentDidMount() {
    this.visits = Navigation.events().bindComponent(this);
    recover();
  }

  override componentWillUnmount() {
    this.visits?.remove();
  }

  override componentDidAppear() {
    const analytics = Container.get(AnalyticsService);
    analytics.sendEvent(LIST_PAGE.OPEN_SCREEN);
    analytics.sendEvent('screenView', { screenName });
  }

  override render() {
    return (
      <Root>
        <CardsOrNone />
      </Root>
    );
  }
}

const Column = styled(View)(({ spacing }) => ({
  flexGrow: 1,
  justifyContent: 'space-between',
  gap: spacing.large,
  padding: spacing.gutter,
}));
