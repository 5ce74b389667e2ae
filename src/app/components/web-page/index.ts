export { type PageRequest, WebPage, type WebPageProps } from './WebPage';
