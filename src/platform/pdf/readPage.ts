import type { PDFPageProxy } from 'pdfjs-dist';

export interface PageLink {
  url: string;
  /** Hundredths of the page's width and height */
  left: number;
  top: number;
  width: number;
  height: number;
}

/** What a drawn page doesn't tell: its text, and where its links are. */
export async function readPage(page: PDFPageProxy): Promise<{ text: string; links: PageLink[] }> {
  const [{ items }, annotations] = await Promise.all([page.getTextContent(), page.getAnnotations()]);
  const viewport = page.getViewport({ scale: 1 });
  const toLink = ({
    url,
    rect: [left = 0, bottom = 0, right = 0, top = 0],
  }: {
    url: string;
    rect: number[];
  }): PageLink => {
    const [x1 = 0, y1 = 0] = viewport.convertToViewportPoint(left, bottom);
    const [x2 = 0, y2 = 0] = viewport.convertToViewportPoint(right, top);
    return {
      url,
      left: (Math.min(x1, x2) / viewport.width) * 100,
      top: (Math.min(y1, y2) / viewport.height) * 100,
      width: (Math.abs(x2 - x1) / viewport.width) * 100,
      height: (Math.abs(y2 - y1) / viewport.height) * 100,
    };
  };
  return {
    text: items.map(item => ('str' in item ? item.str : '')).join(' '),
    links: annotations.filter(({ url }) => url).map(toLink),
  };
}
