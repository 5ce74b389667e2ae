import { Container } from '~/app/core/container';
import type { QueryData } from '~/app/core/graphql';
import { LiveQuery } from '~/app/core/query';
import { isOn, RemoteConfigService } from '~/app/core/remote-config';
import { StateContainer } from '~/app/core/StateContainer';

export type Category = QueryData<'list-category'>['listCategory'][number];
export type SubCategory = Category['subcategories'][number];

/** The entry that leads to what the customer buys often. */
export const categoryMyDrugstoreId = 999_999;

export enum categoriesId {
  medicines = 7967,
  compounded = 999998,
}

interface Categories {
  listCategories: readonly Category[];
  /** Also before anybody has asked. */
  isLoading: boolean;
  error: boolean;
  enableCompoundedCategory: boolean;
  /** Where compounded medicines are ordered. */
  subCategoryManipulatedLink: string;
}

export enum subCategoriesId {
  manipulated = 11916,
}

/** The category tree. */
export class CategoriesProvider extends StateContainer<Categories> {
  private readonly remoteConfig = Container.get(RemoteConfigService);
  private readonly question = new LiveQuery('list-category', { fetchPolicy: 'no-cache' });
  state: Categories = {
    listCategories: [],
    isLoading: true,
    error: false,
    enableCompoundedCategory: isOn('enable_compounded_category'),
    subCategoryManipulatedLink: this.remoteConfig.getString('sub_category_manipulated_link'),
  };

  getCategories = async (): Promise<void> => {
    this.setState({ isLoading: true, error: false });
    const answer = await this.question.ask();
    if (!answer) return;
    if (answer.error) {
      this.setState({ isLoading: false, error: true });
      return;
    }
    const hidden = [
      !isOn('enable_category_pharmacy') && categoryMyDrugstoreId,
      !this.state.enableCompoundedCategory && categoriesId.compounded,
    ];
    const listCategories = answer.data.listCategory.filter(({ id }) => !hidden.includes(id));
    this.setState({ isLoading: false, listCategories });
  };
}
