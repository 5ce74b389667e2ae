export const routes = {
  stores: 'store/store-screen',
  filter: 'store/filter-screen',
  detail: 'store/detail-screen',
};
