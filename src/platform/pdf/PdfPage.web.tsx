import type { PDFPageProxy } from 'pdfjs-dist';
import { useEffect, useRef, useState } from 'react';
import { type PageLink, readPage } from './readPage';

interface PdfPageProps {
  page: PDFPageProxy;
  scale: number;
  onPressLink?: (link: string) => void;
}

/** One page, drawn while it is in view or near it. */
export function PdfPage({ page, scale, onPressLink }: PdfPageProps) {
  const canvas = useRef<HTMLCanvasElement>(null);
  const [isNear, setNear] = useState(false);
  const [{ text, links }, setContent] = useState<{ text: string; links: PageLink[] }>({
    text: '',
    links: [],
  });
  const { width, height } = page.getViewport({ scale: 1 });

  useEffect(() => {
    readPage(page).then(setContent, () => undefined);
  }, [page]);

  useEffect(() => {
    const observer = new IntersectionObserver(([entry]) => setNear(entry?.isIntersecting ?? false), {
      rootMargin: '50%',
    });
    if (canvas.current) observer.observe(canvas.current);
    return () => observer.disconnect();
  }, []);

  useEffect(() => {
    const shown = canvas.current;
    if (!isNear || !shown || !scale) return;
    const points = shown.clientWidth * devicePixelRatio;
    const viewport = page.getViewport({ scale: points / width });
    // What is there stays until the sharper drawing is ready.
    const drawing = document.createElement('canvas');
    Object.assign(drawing, { width: viewport.width, height: viewport.height });
    const task = page.render({ canvas: drawing, viewport });
    task.promise.then(
      () => {
        Object.assign(shown, { width: drawing.width, height: drawing.height });
        shown.getContext('2d')?.drawImage(drawing, 0, 0);
      },
      () => undefined,
    );
    return () => task.cancel();
  }, [isNear, page, scale, width]);

  return (
    <div
      style={{ position: 'relative', width: `${scale * 100}%`, aspectRatio: width / height, marginBottom: 8 }}
    >
      <canvas
        ref={canvas}
        role="img"
        aria-label={text || `Página ${page.pageNumber}`}
        style={{ width: '100%', height: '100%' }}
      />
      {links.map(({ url, left, top, ...size }) => (
        <button
          key={`${url} ${left} ${top}`}
          type="button"
          aria-label={url}
          onClick={() => onPressLink?.(url)}
          style={{
            position: 'absolute',
            left: `${left}%`,
            top: `${top}%`,
            width: `${size.width}%`,
            height: `${size.height}%`,
            border: 'none',
            background: 'none',
            cursor: 'pointer',
          }}
        />
      ))}
    </div>
  );
}
