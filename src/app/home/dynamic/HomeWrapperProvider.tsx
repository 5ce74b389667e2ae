import type { ReactNode } from 'react';
import { askForShowcases } from '~/app/catalogue';
import { later } from '~/app/components/later';
import { useContainer } from '~/app/core/StateContainer';
import { DynamicHomeProvider } from './DynamicHomeProvider';
import { HomeShimmer } from './HomeShimmer';

/** Header and tab bar come first; they can be used while the rest is fetched and drawn. */
const HomeContent = later(
  () => {
    void askForShowcases();
    return import('./HomeContent').then(module => module.HomeContent);
  },
  props => <HomeShimmer {...props} />,
);

const HomeBody = () => <HomeContent dataRefresh={useContainer(DynamicHomeProvider, state => state.data)} />;

/** Gives the home page its body: the sections, in the order that holds now. */
export class HomeWrapperProvider {
  create = (): ReactNode => <HomeBody />;
}
