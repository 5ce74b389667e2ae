import { useRef, useState } from 'react';
import { Keyboard, View } from 'react-native';
import { closeOnLeave, useCloseOnBack } from '~/app/components/header';
import { Inert } from '~/app/components/inert';
import { Root } from '~/app/components/layout';
import { SendEventScreen } from '~/app/core/analytics';
import { Container } from '~/app/core/container';
import { Navigation } from '~/app/core/navigation';
import { type PageProps, useVisitEffect } from '~/app/core/page';
import { Localized } from '~/app/core/texts';
import { styled } from '~/app/core/theme';
import { ZoltModal } from '~/app/loyalty/shared';
import type { Product } from '../Product';
import { SearchHistoryService } from '../search/history/SearchHistoryService';
import { SearchHistoryOverlay } from '../search/suggestions/SearchHistoryOverlay';
import { AcceleratorHeader } from './AcceleratorHeader';
import { type Selection, type SelectionQuestion, toSelectionScope } from './loadSelection';
import { getSelectionScreenName, loyaltyEvents } from './loyaltyEvents';
import { SearchResultsListZolt } from './SearchResultsListZolt';
import { SelectionSearchBar } from './SelectionSearchBar';

function createReminder(product: object): void {
  Navigation.showModal('ReminderCreatePage', { product });
}

/** The products with which a customer earns an accelerator's loyalty points. */
export function SearchResultsPageZolt({ route }: PageProps<'SearchResultsPageZolt'>) {
  const [params] = useState(() => route.params ?? {});
  const { complementaryText, hideSearchBar, onTapGoToReminder } = params;
  const [question, setQuestion] = useState<SelectionQuestion>({
    scope: params,
    term: params.term ?? '',
    filters: [],
  });
  const [result, setResult] = useState<Selection>();
  const [typedTerm, setTypedTerm] = useState('');
  const [isOverlayShown, setOverlayShown] = useState(false);
  const [isExplained, setExplained] = useState(false);
  const isVisible = useRef(false);
  const screenName = getSelectionScreenName(params.title);

  useVisitEffect(() => {
    isVisible.current = true;
    loyaltyEvents.pageViewed(params);
    setExplained(Boolean(complementaryText));
    return () => {
      isVisible.current = false;
    };
  });

  const hideOverlay = () => {
    Keyboard.dismiss();
    setOverlayShown(false);
  };
  useCloseOnBack(isOverlayShown, hideOverlay);
  const search = (term: string) => {
    hideOverlay();
    setQuestion({ scope: params, term, filters: [] });
  };
  const handlePage = (page: Selection) => {
    if (isVisible.current) loyaltyEvents.productsSeen(screenName, page.products);
    if (page.products.length > 0) void Container.get(SearchHistoryService).termUsed(question.term);
    setResult(page);
  };

  const canFilter = Boolean(result?.products.length && (result.sorts.length || result.filters.length));
  const isFilterOffered = !params.hideFiltersButton && !params.campaignId && !onTapGoToReminder;
  const openFilters = () =>
    Navigation.showModal('SortFilterSelectorPage', {
      sorts: result?.sorts ?? [],
      filters: result?.filters ?? [],
      categoryId: params.categoryId,
      scope: toSelectionScope(params),
      term: question.term,
      onSubmit: (sort: SelectionQuestion['sort'], filters: SelectionQuestion['filters']) =>
        setQuestion({ ...question, sort, filters }),
      onCloseFilter: filters =>
        setResult(held => held && { ...held, filters: filters ? [...filters] : held.filters }),
    });

  const openProduct = (product: Product, index = 0) => {
    if (onTapGoToReminder) {
      createReminder(product);
      return;
    }
    loyaltyEvents.productOpened(screenName, product, index, params);
    Navigation.showModal('ProductDetailPage', { sku: product.sku || product.skuString });
  };

  const [title = '', explanation] = complementaryText?.split(';') ?? [];
  const endExplanation = () => setExplained(false);
  const leaving = closeOnLeave(hideOverlay);
  return (
    <Root {...leaving.area}>
      <SendEventScreen eventScreen={screenName} />
      {!hideSearchBar && (
        <SelectionSearchBar
          term={question.term}
          placeholder={params.searchPlaceholder ?? Localized.strings.general.search}
          onOpenFilters={
            isFilterOffered && (canFilter || question.filters.length > 0) ? openFilters : undefined
          }
          onValueChange={setTypedTerm}
          onFocus={() => setOverlayShown(true)}
          {...leaving.field}
          onSubmitEditing={search}
        />
      )}
      <AcceleratorHeader points={params.points} amountValue={params.amountValue} title={params.title} />
      <Content>
        <SearchHistoryOverlay
          visible={isOverlayShown}
          searchTerm={typedTerm}
          screenName={screenName}
          onClose={hideOverlay}
          onTapTerm={search}
          onTapGoToReminder={onTapGoToReminder ? createReminder : undefined}
        />
        <Inert isOn={isOverlayShown} style={{ flex: 1 }}>
          <SearchResultsListZolt
            question={question}
            isBlackFriday={params.isBlackFriday}
            hidePrice={params.hidePrice}
            screenName={screenName}
            onSuccess={handlePage}
            onProductTap={params.disableProductTap ? undefined : openProduct}
            onLinkTapFlashMessage={() => {
              loyaltyEvents.cartOpened(screenName);
              Navigation.push('CartPage');
            }}
          />
        </Inert>
      </Content>
      {complementaryText ? (
        <ZoltModal
          isVisible={isExplained}
          title={title}
          description={['', explanation]}
          buttonText={Localized.strings.general.understood}
          onTouch={endExplanation}
          onClose={endExplanation}
        />
      ) : null}
    </Root>
  );
}

const Content = styled(View)({ flex: 1 });
