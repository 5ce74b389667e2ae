const PAGE_SIZE = 20;

export class PaginationToGraphQLMapper {
  /** The `pagination` variable of a list query; pages count from 0. */
  map(page = 0): { page: number; window: number } {
    return { page, window: PAGE_SIZE };
  }
}
