export { ZqMcpProvider } from './contracts';
export { homeTab } from './pages';
