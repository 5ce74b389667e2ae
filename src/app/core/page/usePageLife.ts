import { useRoute } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { Container } from '../container';
import { Navigation } from '../navigation';
import { useContainer } from '../StateContainer';
import { UserProvider } from '../session';

/** Whether a page was told something: a record, its id, or what to do with one. Switches tell nothing of anybody. */
const hasRecordParams = (params: object = {}) =>
  Object.entries(params).some(
    ([name, value]) => name !== 'topBar' && typeof value !== 'boolean' && Boolean(value),
  );

/** Whether a page that is opened now may show somebody else's: the customer whose session has ended has left it behind. */
export const isLeftBehind = (params: object | undefined, expiredId: string | undefined, customer: string) =>
  expiredId !== undefined && expiredId !== customer && hasRecordParams(params);

interface PageKind {
  /** What the page was opened with is nobody's. */
  isPublic?: boolean;
  /** A step or a result, which tells of its flow also when it was opened with nothing */
  isStep?: boolean;
}

/**
 * For what stands around every page. When another customer logs in, whatever was opened with something of the last one's
 * closes, as a flow's steps do, and gives `undefined` meanwhile; other pages begin anew, under the next key. A guest who logs in stays who they
 * were, and so does a customer whose session had ended.
 */
export function usePageLife({ isPublic = false, isStep = false }: PageKind): number | undefined {
  const { key, params } = useRoute();
  const customer = useContainer(UserProvider, ({ user }) => (user ? String(user.id) : undefined));
  const [expiredId] = useState(() => Container.get(UserProvider).state.expiredId);
  const [{ owner, life, isOver }, setPage] = useState({ owner: customer, life: 0, isOver: false });
  if (customer && customer !== owner)
    setPage(
      owner
        ? { owner: customer, life: life + 1, isOver: !isPublic && (isStep || hasRecordParams(params)) }
        : { owner: customer, life, isOver: !isPublic && isLeftBehind(params, expiredId, customer) },
    );

  useEffect(() => {
    if (isOver) Navigation.close(key);
  }, [isOver, key]);
  return isOver ? undefined : life;
}
