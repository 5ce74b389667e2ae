import { useState } from 'react';
import { View } from 'react-native';
import { AssetImage } from '~/app/components/asset-image';
import { Button } from '~/app/components/button';
import { DividerGray, Root, Scroll } from '~/app/components/layout';
import { OverlayLoading } from '~/app/components/loading';
import { LoadingState } from '~/app/components/loading-state';
import { Placeholder } from '~/app/components/placeholder';
import { Body, H1 } from '~/app/components/typography';
import { Container } from '~/app/core/container';
import { EnvironmentService } from '~/app/core/environment';
import { addTestId, brandName } from '~/app/core/format';
import { Navigation, type Subscription } from '~/app/core/navigation';
import { AppPageComponent } from '~/app/core/page';
import { useOnReturn } from '~/app/core/query';
import { useContainer } from '~/app/core/StateContainer';
import { Localized } from '~/app/core/texts';
import { styled } from '~/app/core/theme';
import { benefitEvents } from '../benefitEvents';
import { openBenefitHelp } from '../components/openBenefitHelp';
import { BenviraProvider } from '../state/BenviraProvider';
import type { BenviraCard } from '../state/BenviraState';
import { CardList } from './CardList';

function openHelpPage(hasCards: boolean): void {
  benefitEvents.listHelpPressed(hasCards);
  openBenefitHelp('benvira#05');
}

function openDetailPage(card: BenviraCard): void {
  benefitEvents.cardPressed(Boolean(card.onlineCheckout));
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

  const activateBenefit = ({ clientId, cardNumber, companyName }: BenviraCard) => {
    if (benefits.state.loading) return;
    benefitEvents.switchPressed('list', true, companyName);
    setLoadingCard(cardNumber);
    void benefits.activeBenviraCard({ clientId });
  };
  const disableBenefit = () => {
    if (benefits.state.loading) return;
    benefitEvents.switchPressed('list', false, benefits.getActiveBenefitInfo().companyName);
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
        <Button.Primary outlined expanded text={buttonNotbenefit} onTap={() => openHelpPage(true)} />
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
          onTap={() => openHelpPage(false)}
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
    benefitEvents.listOpened();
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
