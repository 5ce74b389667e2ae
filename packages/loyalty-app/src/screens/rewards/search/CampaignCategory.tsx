import type { ScreenProps } from '../../../routes/family';
import { Search } from './Search';

type Params = { categoryId: string; titlePage?: string };

/** The rewards of a campaign, which the programme's content links to */
export function CampaignCategory({ route, navigation }: ScreenProps<Params>) {
  const { categoryId, titlePage } = route.params;
  const params = { rootCategory: categoryId, titlePage };
  return <Search navigation={navigation} route={{ ...route, params }} />;
}
