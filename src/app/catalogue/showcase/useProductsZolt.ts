import { useQuestion } from '~/app/core/question';

const none: readonly number[] = [];

/** Which of the products earn more loyalty points. While a longer list is asked about, the last answer holds. */
export function useProductsZolt(skus: readonly number[]): readonly number[] {
  const { data } = useQuestion('get-zolt-tag-product', skus.length > 0 ? { skus: skus.map(String) } : null, {
    fetchPolicy: 'network-only',
    keepsLast: true,
  });
  return data?.verifyZoltTagProduct ?? none;
}
