import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { CountDownTimer } from '~/app/components/count-down-timer';
import { H2 } from '~/app/components/typography';
import { SendEventScreen } from '~/app/core/analytics';
import { Container } from '~/app/core/container';
import { PaginationToGraphQLMapper } from '~/app/core/enums';
import { Navigation } from '~/app/core/navigation';
import { useContainer } from '~/app/core/StateContainer';
import { styled } from '~/app/core/theme';
import { ViewItemListWrapper } from '../list-analytics';
import type { Product } from '../Product';
import { PagesFooter, PagesState, ProductGrid, ProductPages } from '../product-list';
import { type CollectionProducts, CollectionProvider } from './CollectionProvider';
import { ProgressSQAResult } from './ProgressSQAResult';
import { TextLegalSQA } from './TextLegalSQA';

interface SearchResultsListCollectionProps {
  collectionId: number;
  /** When the collection's offer ends. */
  expiration?: string;
  /** The customer builds a combo of the products. */
  isSQA?: boolean;
}

type Page = Pick<CollectionProducts, 'title' | 'products' | 'pagination'> & { legalText?: string | null };

const unknown: Page = {
  title: '',
  products: [],
  pagination: { page: 0, window: 0, total: 0, hasNextPage: false },
};

async function loadPage(collectionId: number, page: number): Promise<Page | undefined> {
  const pagination = Container.get(PaginationToGraphQLMapper).map(page);
  try {
    return (
      (await Container.get(CollectionProvider).searchProductsByCollection(collectionId, pagination)) ??
      unknown
    );
  } catch {
    return undefined;
  }
}

/** The products of a collection. */
export function SearchResultsListCollection({
  collectionId,
  expiration,
  isSQA,
}: SearchResultsListCollectionProps) {
  const [pages] = useState(() => new ProductPages<Page>());
  const { products, last } = useContainer(pages, state => state);
  useEffect(() => {
    void pages.start(page => loadPage(collectionId, page));
    return pages.stop;
  }, [pages, collectionId]);

  const title = last?.title;
  const openProduct = ({ sku, skuString }: Product) =>
    Navigation.push('ProductDetailPage', { sku, skuString, expiration });
  return (
    <>
      <SendEventScreen eventScreen={`/collections/${title ?? ''}`} />
      {isSQA && <ProgressSQAResult collectionId={collectionId} />}
      <PagesState pages={pages}>
        <ViewItemListWrapper data={products} item_list_name={title} item_list_id="colecao">
          {observer => (
            <ProductGrid
              {...observer}
              data={products}
              card={{ screenName: '/colecao', onTap: openProduct }}
              onEndReached={pages.handleEndReached}
              ListHeaderComponent={
                <Heading>
                  {expiration ? <CountDownTimer showOnlyCountDown date={expiration} /> : null}
                  {Boolean(title) && <H2>{title}</H2>}
                </Heading>
              }
              ListFooterComponent={
                <PagesFooter pages={pages}>{isSQA && <TextLegalSQA text={last?.legalText} />}</PagesFooter>
              }
            />
          )}
        </ViewItemListWrapper>
      </PagesState>
    </>
  );
}

const Heading = styled(View)(theme => ({ gap: theme.spacing.medium, padding: theme.spacing.gutter }));
