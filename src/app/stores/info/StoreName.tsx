import { capitalizeText } from '~/app/core/format';
import type { StoreInfoProps } from './StoreInfo';
import { NameText } from './storeTexts';

export const StoreName = ({ store, isCard }: Pick<StoreInfoProps, 'store' | 'isCard'>) => (
  <NameText numberOfLines={isCard ? 1 : 2} style={{ marginLeft: isCard ? 48 : 40 }}>
    {capitalizeText(store.name)}
  </NameText>
);
