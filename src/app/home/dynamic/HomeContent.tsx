import { HomeFailure } from './HomeFailure';
import { HomeFlatList, type HomeFlatListProps } from './HomeFlatList';

/** What the home page shows below its header. */
export const HomeContent = (props: HomeFlatListProps) => (
  <HomeFailure>
    <HomeFlatList {...props} />
  </HomeFailure>
);
