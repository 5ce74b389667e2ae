import type { PDFPageProxy } from 'pdfjs-dist';
import { useEffect, useEffectEvent, useImperativeHandle, useRef, useState } from 'react';
import { PdfPage } from './PdfPage.web';
import { MIN_SCALE, type PdfViewProps } from './pdfTypes';

interface Failure {
  error: unknown;
}

/** The library with what it would else load from an address of its own. */
async function loadLibrary() {
  const [library, worker] = await Promise.all([
    import('pdfjs-dist'),
    // @ts-expect-error It has no types; the library only looks for it there.
    import('pdfjs-dist/build/pdf.worker.mjs'),
  ]);
  Object.assign(globalThis, { pdfjsWorker: worker });
  return library;
}

/** Reads the document; `close` also ends a load that is under way. */
function openDocument(uri: string): { pages: Promise<PDFPageProxy[]>; close: () => void } {
  const closing = new AbortController();
  const load = async () => {
    const { getDocument } = await loadLibrary();
    closing.signal.throwIfAborted();
    const task = getDocument({ url: uri, verbosity: 0 });
    closing.signal.addEventListener('abort', () => void task.destroy());
    const document = await task.promise;
    return Promise.all(Array.from({ length: document.numPages }, (_, index) => document.getPage(index + 1)));
  };
  return { pages: load(), close: () => closing.abort() };
}

const centred = { flex: 1, display: 'flex', alignItems: 'center', justifyContent: 'center' };

/** Shows a PDF document, page below page. */
export function PdfView({ ref, uri, scale = MIN_SCALE, waiting, onPressLink, ...events }: PdfViewProps) {
  const frame = useRef<HTMLDivElement>(null);
  const [pages, setPages] = useState<PDFPageProxy[]>();
  const current = useRef(1);

  const report = useEffectEvent((result: PDFPageProxy[] | Failure) => {
    if ('error' in result) events.onError?.(result.error);
    else events.onLoad?.(result.length);
  });
  useEffect(() => {
    const document = openDocument(uri);
    let isShown = true;
    document.pages.then(
      loaded => {
        if (!isShown) return;
        setPages(loaded);
        report(loaded);
      },
      error => isShown && report({ error }),
    );
    return () => {
      isShown = false;
      document.close();
      setPages(undefined);
    };
  }, [uri]);

  const shownScale = useRef(scale);
  const reportScale = useEffectEvent(() => events.onScaleChange?.(scale));
  useEffect(() => {
    const view = frame.current;
    if (!view || !pages) return;
    // What was in the middle stays there.
    const half = { x: view.clientWidth / 2, y: view.clientHeight / 2 };
    const growth = scale / shownScale.current;
    shownScale.current = scale;
    view.scrollTo((view.scrollLeft + half.x) * growth - half.x, (view.scrollTop + half.y) * growth - half.y);
    reportScale();
  }, [scale, pages]);

  const pageFrames = () => Array.from(frame.current?.children ?? []) as HTMLElement[];
  useImperativeHandle(ref, () => ({
    show: page => frame.current?.scrollTo({ top: pageFrames()[page - 1]?.offsetTop, behavior: 'smooth' }),
  }));

  /** The page in the middle of the view is the current one. */
  const followScroll = () => {
    if (!frame.current) return;
    const { scrollTop, clientHeight } = frame.current;
    const page = pageFrames().filter(({ offsetTop }) => offsetTop <= scrollTop + clientHeight / 2).length;
    if (page === current.current) return;
    current.current = page;
    events.onPageChange?.(page);
  };

  if (!pages) return <div style={centred}>{waiting}</div>;
  return (
    <div
      ref={frame}
      onScroll={followScroll}
      // biome-ignore lint/a11y/noNoninteractiveTabindex: a keyboard scrolls what has the focus.
      tabIndex={0}
      style={{ position: 'relative', flex: 1, minHeight: 0, overflow: 'auto', backgroundColor: '#fff' }}
    >
      {pages.map(page => (
        <PdfPage key={page.pageNumber} page={page} scale={scale} onPressLink={onPressLink} />
      ))}
    </div>
  );
}
