import { useConsents } from '~/app/offers/shared';
import { HomeFailure } from './HomeFailure';
import { HomeFlatList, type HomeFlatListProps } from './HomeFlatList';

/** What the home page shows below its header. */
export function HomeContent(props: HomeFlatListProps) {
  useConsents();
  return (
    <HomeFailure>
      <HomeFlatList {...props} />
    </HomeFailure>
  );
}
