export { PdfView } from './PdfView';
export { MAX_SCALE, MIN_SCALE, type PdfPages, type PdfViewProps } from './pdfTypes';
