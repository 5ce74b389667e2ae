/*
 * Serves fixed legal texts in two forms: as a PDF under each document's own path, and as an HTML
 * page from the viewer. Both are made from the same arrays, in which the first line is the title
 * and empty ones separate paragraphs. The PDF wraps the lines and sets them on a single page,
 * while the viewer drops the empty ones and leaves wrapping to the browser.
 */
import { escapeHtml, htmlPage } from '../pages/htmlPage.ts';
import { drawPdf, type PdfPage } from '../pictures/drawPdf.ts';
import type { Route } from './Route.ts';

const policy = [
  'Política de Privacidade',
  '',
  'Usamos seus dados para entregar pedidos, conferir receitas e dar os descontos dos programas em que você se cadastrou. Não vendemos dados.',
  '',
  'Você pode ver, corrigir e apagar seus dados, e mudar o que autorizou, em Mais > Privacidade.',
];

const regulation = [
  'Regulamento do programa + Sorvexa',
  '',
  '1. O programa ajuda clientes a seguir seus tratamentos. Participar não custa nada.',
  '2. Ao participar, você recebe lembretes das doses e de novas compras, e dicas de saúde.',
  '3. Os lembretes não substituem a orientação do seu médico ou farmacêutico.',
  '4. Você pode sair quando quiser. Seus tratamentos são apagados.',
];

/**
 * Up to 40 characters that end at a space or at the end of the text, so that lines break between
 * words. The global flag makes match return all the lines at once.
 */
const LINE = /.{1,40}(?:\s|$)/g;

/** A page as wide as a phone, so that its letters can be read there as they are. */
const toPage = ([title = '', ...paragraphs]: string[]): PdfPage => {
  // An empty paragraph has no match, as a line needs at least one character, and the fallback
  // turns it into one blank line.
  const lines = [title, ...paragraphs.flatMap(text => text.match(LINE) ?? [''])];
  return {
    width: 360,
    height: 640,
    marks: lines.map((text, line) => ({
      kind: 'text',
      x: 24,
      y: 72 + line * 22,
      size: 15,
      text,
      isBold: line === 0,
    })),
  };
};

const answerPdf = (lines: string[]) => () =>
  new Response(new Uint8Array(drawPdf([toPage(lines)])), { headers: { 'content-type': 'application/pdf' } });

/** Documents of the group's corporate site, by their path there */
const documents: Record<string, string[]> = {
  '/wp-content/uploads/2021/08/Politica-de-Privacidade.pdf': policy,
  '/wp-content/uploads/2021/08/Regulamento-Sorvexa.pdf': regulation,
};

export const documentRoutes: Route[] = [
  ...Object.entries(documents).map(
    ([path, lines]): Route => ({ method: 'GET', path, answer: answerPdf(lines) }),
  ),
  // As a page: web views don't draw documents.
  {
    method: 'GET',
    path: '/viewer',
    answer({ url }) {
      // Only the path of the address counts, whatever its host. A relative address is resolved
      // against the request's own, and an absent one becomes "/", which has no document and so
      // ends in a 404.
      const lines = documents[new URL(url.searchParams.get('url') ?? '/', url).pathname];
      if (!lines) return new Response('', { status: 404 });
      const [title = '', ...paragraphs] = lines.filter(Boolean);
      return htmlPage(
        title,
        `<h1>${escapeHtml(title)}</h1>${paragraphs.map(text => `<p>${escapeHtml(text)}</p>`).join('')}`,
      );
    },
  },
];
