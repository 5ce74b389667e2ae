import { useState } from 'react';
import { contentList, dynamicPriceOptions, notEmpty } from './dynamicPriceOptions';

const build = () => dynamicPriceOptions(contentList.filter(notEmpty));

/** All ways to buy a product, in the order in which its page shows them. */
export function useDynamicPriceOptions() {
  const [data, setData] = useState(build);
  return { data, getContent: () => setData(build()) };
}
