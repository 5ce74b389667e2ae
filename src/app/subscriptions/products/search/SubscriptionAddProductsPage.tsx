/*
 * Lets the customer search for a product and hands the chosen one to whoever opened the page. The
 * typed text goes to a SubscriptionSearch, which waits for a pause, loads the pages and holds the
 * state that is drawn here. Suggestions lie over the results while they are shown; pressing one
 * puts it in the field and starts a new search. Choosing a product calls addNewProduct and then
 * closes this page by its route key. Leaving the page stops the search.
 */
import { BRAND_TOKENS as tokens } from '@zq-bc/design-system';
import { useEffect, useState } from 'react';
import { FlatList, View } from 'react-native';
import type { Product } from '~/app/catalogue';
import { SafeRoom } from '~/app/components/foot-room';
import { keepFocus } from '~/app/components/header';
import { PaginatedLoading } from '~/app/components/loading';
import { Shimmer } from '~/app/components/shimmer';
import { Touchable } from '~/app/components/touchable';
import { Navigation } from '~/app/core/navigation';
import type { PageProps } from '~/app/core/page';
import { useContainer } from '~/app/core/StateContainer';
import { useStripColor } from '~/app/core/StatusStrip';
import { Localized } from '~/app/core/texts';
import { styled } from '~/app/core/theme';
import { Label } from '../../components/Label';
import { PlaceholderContext } from '../../components/PlaceholderContext';
import { ProductsSuggestions } from './ProductsSuggestions';
import { SubscriptionProductItem } from './SubscriptionProductItem';
import { SubscriptionSearch } from './SubscriptionSearch';
import { SubscriptionSearchInput } from './SubscriptionSearchInput';

export interface SubscriptionAddProductsParams {
  /** Takes the product that the customer chooses; the page then closes. */
  addNewProduct: (product: Product) => void;
}

const testID = 'add-products-page';
/**
 * Holds for the suggestions alone: the product search also runs for a single letter.
 */
const FEWEST_LETTERS = 3;
/** Space under the search field, with the line that ends it. */
const BAR_END = 13;

interface SearchProps {
  search: SubscriptionSearch;
  onTap: (product: Product) => void;
}

/**
 * Draws one of four things: nothing, the shimmer, the message that nothing was found, or the list.
 * The order of the checks matters, because products is also empty before the first answer, and
 * that must not read as a failed search.
 */
function Results({ search, onTap }: SearchProps) {
  const { text, products, found, loading, loadingMore } = useContainer(search, state => state);
  const { productsNotFound, quantityProducts } = Localized.strings.subscriptions.addProducts;
  // Without text there is nothing to show. With text but neither an answer nor a request, as in
  // the pause after the first letters, the room stays empty too.
  if (!text || (!found && !loading)) return null;
  // True for the first page only. A further page sets loadingMore instead, so the list stays in
  // place and gets a footer.
  if (loading) {
    return (
      <Shimmer style={{ rowGap: 16, padding: 16 }} testID={`${testID}-shimmer-container`}>
        <Shimmer.Box height={100} />
        <Shimmer.Box height={100} />
        <Shimmer.Box height={100} />
      </Shimmer>
    );
  }
  if (products.length === 0) {
    return (
      <View
        accessible
        accessibilityLabel={productsNotFound.accessibilityLabel}
        style={{ marginTop: 50 }}
        testID={`${testID}-not-found-wrapper`}
      >
        <PlaceholderContext
          image="image.subscription.failurePlaceholder"
          title={productsNotFound.title}
          subTitle={productsNotFound.subtitle}
          maxWidth="100%"
          testID={`${testID}-not-found`}
        />
      </View>
    );
  }
  // The list can report its end repeatedly; loadMore ignores that while a request or the typing
  // pause is running, or when no page is left. The index in the key keeps keys distinct if a
  // product comes twice. Taps are handled with the keyboard open, as otherwise the first tap would
  // only close it.
  return (
    <FlatList
      data={products}
      keyExtractor={({ sku, skuString }, index) => `${index}-${sku || skuString}`}
      keyboardShouldPersistTaps="handled"
      keyboardDismissMode="on-drag"
      onEndReached={search.loadMore}
      onEndReachedThreshold={0.2}
      ListHeaderComponent={
        found?.total ? (
          <Label
            fontColor={tokens.colorContent700}
            style={{ padding: 16 }}
            testID={`${testID}-total-products`}
          >
            {quantityProducts.label(found.total)}
          </Label>
        ) : undefined
      }
      ListFooterComponent={loadingMore ? PaginatedLoading : undefined}
      renderItem={({ item }) => <SubscriptionProductItem product={item} onTap={onTap} testID={testID} />}
      testID={`${testID}-product-list`}
    />
  );
}

/**
 * Kept apart from the exported page, so that its hooks and the search exist only when there are
 * params.
 */
function AddProducts({ addNewProduct, routeKey }: SubscriptionAddProductsParams & { routeKey: string }) {
  const { searchProductCancelButton, searchProductPlaceholder } = Localized.strings.subscriptions.addProducts;
  // The function form creates one search for as long as the page is mounted. Created directly in
  // the body, a new one with empty state would be made at each render.
  const [search] = useState(() => new SubscriptionSearch());
  useStripColor(tokens.colorBackgroundWhite);
  const text = useContainer(search, state => state.text);
  const suggestions = useContainer(search, state => state.suggestions);
  // Starts as true to match autoFocus, so the field is drawn as focused from the first render.
  const [focus, setFocus] = useState(true);
  // Starts hidden and turns true when the field reports that it has received the focus.
  const [areSuggestionsShown, showSuggestions] = useState(false);
  // The cleanup clears the typing timer and drops answers still on their way. Passing stop without
  // a call around it works because it is an arrow function bound to its instance.
  useEffect(() => search.stop, [search]);

  // The key names this very page, so the check does not depend on which page is on top. The first
  // tap adds and closes; for the second, isOpen is already false and nothing is added twice.
  function choose(product: Product) {
    // A second tap comes while the page is closing.
    if (!Navigation.isOpen(routeKey)) return;
    addNewProduct(product);
    Navigation.close(routeKey);
  }
  return (
    <Page>
      <Bar testID={`${testID}-search-bar-container`}>
        <SubscriptionSearchInput
          autoFocus
          value={text}
          onChange={search.change}
          focus={focus}
          setFocus={setFocus}
          productsSuggestionVisibility={showSuggestions}
          accessibilityLabelInput={searchProductPlaceholder.accessibilityLabel.input}
          accessibilityLabelIcon={searchProductPlaceholder.accessibilityLabel.icon}
          testID={testID}
        />
        <Cancel
          accessibilityLabel={searchProductCancelButton.accessibilityLabel}
          onPress={() => Navigation.close(routeKey)}
          testID={`${testID}-cancel-button`}
        >
          <Label fontWeight={tokens.fontWeightBold} fontColor={tokens.colorSubscription500}>
            {searchProductCancelButton.label}
          </Label>
        </Cancel>
      </Bar>
      <View style={{ flex: 1, paddingTop: BAR_END }}>
        <Suggestions {...keepFocus}>
          <ProductsSuggestions
            term={text}
            productsSuggestions={suggestions}
            onPress={suggestion => {
              // Handled like typed text: the results follow after the same pause, and new
              // suggestions are asked for.
              search.change(suggestion);
              // Hidden by hand, since changing the text does not do it. They come back when the
              // field next receives the focus, not with further letters.
              showSuggestions(false);
            }}
            isVisible={areSuggestionsShown}
            minLengthSearchTrigger={FEWEST_LETTERS}
          />
        </Suggestions>
        <Results search={search} onTap={choose} />
      </View>
    </Page>
  );
}

/** Finds more products for a subscription. */
export function SubscriptionAddProductsPage({
  route: { params, key },
}: PageProps<'SubscriptionAddProducts'>) {
  // Without params nobody could receive the product, so nothing is drawn.
  return params ? <AddProducts addNewProduct={params.addNewProduct} routeKey={key} /> : null;
}

const Page = styled(SafeRoom)({ flex: 1, backgroundColor: tokens.colorBackgroundWhite });
const Bar = styled(View)({ flexDirection: 'row', alignItems: 'center', paddingTop: 12, paddingLeft: 16 });
const Cancel = styled(Touchable)({ minHeight: 44, justifyContent: 'center', paddingHorizontal: 16 });
/** Lies over the results. */
const Suggestions = styled(View)({
  position: 'absolute',
  top: 0,
  left: 0,
  right: 0,
  zIndex: 1,
  paddingTop: BAR_END - 1,
  borderBottomWidth: 1,
  borderBottomColor: tokens.colorBackground300,
  backgroundColor: tokens.colorBackgroundWhite,
});
