import type { ReactNode, Ref } from 'react';

export const MIN_SCALE = 1;
export const MAX_SCALE = 3;

export interface PdfPages {
  /** Scrolls to a page, counted from 1. */
  show(page: number): void;
}

export interface PdfViewProps {
  ref?: Ref<PdfPages>;
  /** A web address, or the file itself as "data:application/pdf;base64,…". */
  uri: string;
  /** At 1 a page is as wide as the view. */
  scale?: number;
  /** Shown until the document is there. */
  waiting: ReactNode;
  onLoad?: (pages: number) => void;
  onPageChange?: (page: number) => void;
  /** After a pinch, and once an asked scale is on the screen. */
  onScaleChange?: (scale: number) => void;
  onPressLink?: (link: string) => void;
  onError?: (error: unknown) => void;
}
