export { App } from './App';
export { navigationWithApolloProvider } from './navigationWithApolloProvider';
export { prefetchPackageLayer } from './startPackageLayer';
