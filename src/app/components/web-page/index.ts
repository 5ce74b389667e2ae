export { needsPdfPage, PdfPage } from './PdfPage';
export { type PageRequest, WebPage, type WebPageProps } from './WebPage';
