import { AppState } from 'react-native';
import { SearchNavbar } from '~/app/catalogue/shared';
import { NavButton } from '~/app/components/header';
import { Root } from '~/app/components/layout';
import { LoadingView } from '~/app/components/loading';
import { Placeholder } from '~/app/components/placeholder';
import { ANALYTICS_STRINGS, AnalyticsService, PriorityLevelEvent } from '~/app/core/analytics';
import { Container } from '~/app/core/container';
import { Navigation, type Subscription } from '~/app/core/navigation';
import { AppPageComponent, type PageParams, type PageProps } from '~/app/core/page';
import { useContainer } from '~/app/core/StateContainer';
import { Localized } from '~/app/core/texts';
import { useTheme } from '~/app/core/theme';
import { FixedMessage } from '../pieces/FixedMessage';
import { FilterButton } from './FilterButton';
import { StoreDisclaimer } from './StoreDisclaimer';
import { placeOf, StoreListStore } from './StoreListStore';
import { StoreResults } from './StoreResults';

type StoreListParams = PageParams<'StoreListPage'>;

interface StoreListProps {
  list: StoreListStore;
  params: StoreListParams;
  onlyFlyers: boolean;
}

const handleBack = () => Navigation.pop();
const handleBackFromModal = () => Navigation.dismissModal();

function StoreSearch({ list, params, onlyFlyers }: StoreListProps) {
  const { query, filters, hasLocationPermission } = useContainer(list, state => state);
  const { storesList, general } = Localized.strings;
  const { newHeader } = useTheme();
  const openFilters = () => {
    const location = placeOf(list.state);
    if (!location) return;
    Navigation.push('Filtro de Lojas', {
      onApplyFilters: list.updateFilters,
      activeFilters: filters,
      location,
      query,
    });
  };
  return (
    <SearchNavbar
      placeholder={storesList.searchStore}
      defaultValue={query}
      showTrailingButton
      hasBarCode={false}
      locatorTestId="loja"
      onSubmitEditing={list.handleSubmit}
      leftActions={
        <NavButton
          icon={newHeader.backIcon}
          accessibilityLabel={general.back}
          onTap={params.isModal ? handleBackFromModal : handleBack}
        />
      }
      rightActions={
        !onlyFlyers && (
          <FilterButton disabled={!hasLocationPermission} counter={filters.length} onPress={openFilters} />
        )
      }
    />
  );
}

function StoreList(props: StoreListProps) {
  const { list, params, onlyFlyers } = props;
  const { isLocating, hasLocationPermission } = useContainer(list, state => state);
  const place = useContainer(list, placeOf);
  const isUnknown = isLocating || hasLocationPermission === undefined;
  return (
    <Root>
      <StoreSearch {...props} />
      {place ? (
        <StoreResults list={list}>
          {params.showDisclaimer && <StoreDisclaimer />}
          {onlyFlyers && <FixedMessage message={Localized.strings.storesList.chooseFlyer} />}
        </StoreResults>
      ) : isUnknown ? (
        <LoadingView />
      ) : (
        <Placeholder.NoGps onTap={list.askForLocation} />
      )}
    </Root>
  );
}

/** Finds the chain's stores: around the customer, around a place on the map, or by an address. */
export class StoreListPage extends AppPageComponent<PageProps<StoreListParams>> {
  private readonly params = this.props.route.params ?? {};
  private readonly onlyFlyers = this.params.title === Localized.strings.moreMenu.others.tabloid;
  private readonly list = new StoreListStore(this.onlyFlyers);
  private subscriptions: Subscription[] = [];

  override componentDidMount() {
    this.subscriptions = [
      AppState.addEventListener('change', state => {
        if (state === 'active') this.list.handleReturn();
      }),
      Navigation.events().bindComponent(this),
    ];
    void this.list.locate(true);
  }

  override componentWillUnmount() {
    for (const subscription of this.subscriptions) subscription.remove();
  }

  override componentDidAppear() {
    const analytics = Container.get(AnalyticsService);
    analytics.sendEvent(ANALYTICS_STRINGS.MORE.STORES.OPEN_SCREEN);
    analytics.sendEvent(
      'screenView',
      { screenName: '/perfil_configuracoes/lojas' },
      PriorityLevelEvent.LEVEL_6,
    );
  }

  override render() {
    return <StoreList list={this.list} params={this.params} onlyFlyers={this.onlyFlyers} />;
  }
}
