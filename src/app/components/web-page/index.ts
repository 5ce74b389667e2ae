export { needsPdfPage, PdfPage } from './PdfPage';
export { useReachable } from './useReachable';
export { type PageRequest, WebPage, type WebPageProps } from './WebPage';
