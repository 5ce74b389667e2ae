import { defaultDataIdFromObject, InMemoryCache } from '@apollo/client';

/** Their numeric ids are not unique; their text ids are. */
const typesWithTextId = ['CreditCard', 'Order'];

export function createCache(): InMemoryCache {
  return new InMemoryCache({
    dataIdFromObject: object => {
      const { __typename: type, idString } = object;
      const hasTextId = typesWithTextId.includes(type ?? '') && idString;
      return hasTextId ? `${type}:${idString}` : defaultDataIdFromObject(object);
    },
    // One search is held at a time, whatever was searched for.
    typePolicies: { Query: { fields: { search: { keyArgs: false, merge: false } } } },
  });
}
