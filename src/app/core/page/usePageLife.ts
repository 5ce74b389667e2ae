import { useRoute } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { Navigation } from '../navigation';
import { useContainer } from '../StateContainer';
import { UserProvider } from '../session';

/** Whether a page was told something: a record, its id, or what to do with one. Switches tell nothing of anybody. */
const isTold = (params: object = {}) =>
  Object.entries(params).some(
    ([name, value]) => name !== 'topBar' && typeof value !== 'boolean' && Boolean(value),
  );

/**
 * For what stands around every page. When another customer logs in, whatever was opened with something of the last one's
 * closes, and gives `undefined` meanwhile; other pages begin anew, under the next key. A guest who logs in stays who they
 * were, and so does a customer whose session had ended.
 */
export function usePageLife(isPublic = false): number | undefined {
  const { key, params } = useRoute();
  const customer = useContainer(UserProvider, ({ user }) => (user ? String(user.id) : undefined));
  const [{ owner, life, isOver }, setPage] = useState({ owner: customer, life: 0, isOver: false });
  if (customer && customer !== owner)
    setPage(
      owner
        ? { owner: customer, life: life + 1, isOver: !isPublic && isTold(params) }
        : { owner: customer, life, isOver },
    );

  useEffect(() => {
    if (isOver) Navigation.close(key);
  }, [isOver, key]);
  return isOver ? undefined : life;
}
