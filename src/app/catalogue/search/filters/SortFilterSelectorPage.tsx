import { SafeRoom } from '~/app/components/foot-room';
import { ANALYTICS_STRINGS, AnalyticsService, PriorityLevelEvent } from '~/app/core/analytics';
import { Container } from '~/app/core/container';
import { FlashMessageService, FlashMessageType } from '~/app/core/messages';
import { Navigation, type Subscription } from '~/app/core/navigation';
import { AppPageComponent, type PageProps } from '~/app/core/page';
import { SearchProvider, type Sort } from '~/app/core/search';
import { styled } from '~/app/core/theme';
import { onBackButton } from '~/platform/backButton';
import { FilterGroups } from './FilterGroups';
import { FilterHeader } from './FilterHeader';
import { FilterSelectorContainer } from './FilterSelectorContainer';
import { convertFilterToFilterInput, type Filter, type FilterInput } from './filterModel';
import { reportAppliedFilters } from './reportAppliedFilters';

export interface FilterAnswer {
  appliedFilters: FilterInput[];
  /** All groups, to open the page with next time. */
  filters: readonly Filter[];
  totalItems: number;
}

export interface SortFilterSelectorParams {
  term?: string | null;
  categoryId?: number | string | null;
  filters?: readonly Filter[];
  /** How many products the search finds as it is. */
  qtyProducts?: number;
  /** Only handed back to `onSubmit`: the page has no choice of sort. */
  sorts?: readonly Sort[];
  onNewSubmit?: (answer: FilterAnswer) => void;
  onSubmit?: (sort: Sort | undefined, filters: FilterInput[]) => void;
  onCloseFilter?: (filters?: readonly Filter[], qtyProducts?: number) => void;
}

/** Narrows a product search. What is chosen here counts once the customer applies it. */
export class SortFilterSelectorPage extends AppPageComponent<PageProps<SortFilterSelectorParams>> {
  private readonly params = this.props.route.params ?? {};
  private readonly analytics = Container.get(AnalyticsService);
  private readonly selection = new FilterSelectorContainer({
    ...this.params,
    onError: ({ message }) =>
      FlashMessageService.show({ message, type: FlashMessageType.Error, offsetHeight: 1 }),
  });
  private visits?: Subscription;
  private releaseBackButton?: () => void;

  override componentDidMount() {
    this.visits = Navigation.events().bindComponent(this);
    this.releaseBackButton = onBackButton(() => {
      this.close();
      return true;
    });
  }

  override componentWillUnmount() {
    this.visits?.remove();
    this.releaseBackButton?.();
  }

  override componentDidAppear() {
    this.analytics.sendEvent(ANALYTICS_STRINGS.BUY.SEARCH.FILTER.OPEN_SCREEN);
    this.analytics.sendEvent('screenView', { screenName: '/filtrar' }, PriorityLevelEvent.LEVEL_4);
  }

  private readonly close = () => {
    const { filters, qtyProducts, onCloseFilter } = this.params;
    if (!Navigation.close(this.props.route.key)) return;
    if (Container.get(SearchProvider).state.nssBottomsheetSortEnable) onCloseFilter?.(filters, qtyProducts);
  };

  private readonly apply = () => {
    if (!Navigation.close(this.props.route.key)) return;
    const { term, sorts, qtyProducts = 0, onNewSubmit, onSubmit } = this.params;
    const { selectedFilters, filters = [], totalItems = qtyProducts } = this.selection.state;
    reportAppliedFilters(selectedFilters, term);
    const appliedFilters = convertFilterToFilterInput(selectedFilters);
    if (onNewSubmit) onNewSubmit({ appliedFilters, filters, totalItems });
    else
      onSubmit?.(
        sorts?.find(({ applied }) => applied),
        appliedFilters,
      );
  };

  override render() {
    return (
      <Screen edges={['bottom']}>
        <FilterHeader selection={this.selection} onClose={this.close} />
        <FilterGroups selection={this.selection} qtyProducts={this.params.qtyProducts} onApply={this.apply} />
      </Screen>
    );
  }
}

const Screen = styled(SafeRoom)(theme => ({ flex: 1, backgroundColor: theme.color.white }));
