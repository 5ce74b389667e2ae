export { FeedbackCategoriesMapper } from './FeedbackCategoriesMapper';
export { PaginationToGraphQLMapper } from './PaginationToGraphQLMapper';
export * from './sharedEnums';
