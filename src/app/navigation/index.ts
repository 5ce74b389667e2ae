export { App } from './App';
export { navigationWithApolloProvider } from './navigationWithApolloProvider';
