import { apiClient } from '../../../core/clients';
import type { Answer } from '../../../core/RestClient';

/** Finds a root category, such as "ct-gift-cards", in the catalogue. */
export const getProductCategories = (
  rootCategory: string,
): Promise<Answer<{ dimensionId: number | string }>> =>
  apiClient.get(`products/categories?rootCategory=${rootCategory}`);
