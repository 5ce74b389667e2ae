import { HeaderSimple } from '~/app/components/header-simple';
import { Container } from '~/app/core/container';
import { Navigation, type Subscription } from '~/app/core/navigation';
import { AppPageComponent, type PageProps } from '~/app/core/page';
import { SearchProvider, setSearchEventOptions } from '~/app/core/search';
import type { Product } from '../../Product';
import { SearchHistoryService } from '../history/SearchHistoryService';
import type { SearchResult } from './loadResults';
import { ResultReports } from './ResultReports';
import { ResultsScreen } from './ResultsScreen';
import type { SearchResultsParams } from './SearchResultsParams';
import { SearchResultsStore } from './SearchResultsStore';

/** Lists the products of a term, a category, a campaign, a programme or an offer. */
export class SearchResultsPage extends AppPageComponent<PageProps<SearchResultsParams>> {
  private readonly store = new SearchResultsStore(this.props.route.params ?? {});
  private readonly reports = new ResultReports(this.store);
  private visits?: Subscription;
  private isVisible = false;
  private isRedirected = false;

  override componentDidMount() {
    this.visits = Navigation.events().bindComponent(this);
    void this.store.prepare();
  }

  override componentDidUpdate() {
    this.store.follow(this.props.route.params ?? {});
  }

  override componentWillUnmount() {
    this.visits?.remove();
  }

  override componentDidAppear() {
    this.isVisible = true;
    this.store.share();
    this.reports.handleVisit();
  }

  override componentDidDisappear() {
    this.isVisible = false;
  }

  private readonly handleSearchSuccess = (result: SearchResult): void => {
    void this.reports.handleResult(result, this.isVisible);
    this.store.setFilterResults(result);
    Container.get(SearchProvider).setState({ originProductsV2BF: result.customData?.originProductsV2 });
    void Container.get(SearchHistoryService).termUsed(this.store.state.term);
    void this.redirect(result);
  };

  /** Some terms lead to a page of their own, which then takes this one's place. */
  private async redirect({ customData }: SearchResult): Promise<void> {
    if (!customData?.urlRedirectApp || customData.originProductsV2) return;
    const isOn = await Container.get(SearchProvider).getEnableSearchRedirect();
    if (!isOn || this.isRedirected || !this.isVisible) return;
    this.isRedirected = true;
    setSearchEventOptions({ search_category: 'redirect' }, false);
    const page = { name: customData.urlRedirectApp };
    await Navigation.openInPlaceOf(this.props.route.key, () => Navigation.navigate(page));
  }

  private readonly handleOpenProductDetail = (product: Product, position?: number): void => {
    const { onTapGoToReminder, expiration } = this.store.params;
    if (onTapGoToReminder) {
      this.store.createReminder(product);
      return;
    }
    this.reports.handleProductTap(product, position);
    const { sku, skuString, nrp, clickUrl } = product;
    const { deviceId } = this.store.state;
    Navigation.push('ProductDetailPage', { sku, skuString, nrp, clickUrl, deviceId, expiration });
  };

  override render() {
    const { route } = this.props;
    return (
      <>
        {this.store.params.hasSimpleHeader && (
          <HeaderSimple
            navigation={{ goBack: () => Navigation.close(route.key) }}
            route={route}
            options={{}}
            headerOptions={{}}
            pageComponent={SearchResultsPage}
          />
        )}
        <ResultsScreen
          store={this.store}
          screenName={this.reports.getScreenName()}
          onSuccess={this.handleSearchSuccess}
          onProductTap={this.handleOpenProductDetail}
        />
      </>
    );
  }
}
