import { drawPdf, type PdfPage } from '../pictures/drawPdf.ts';
import type { Route } from './Route.ts';

const policy = [
  'Política de Privacidade',
  '',
  'Usamos seus dados para entregar pedidos, conferir receitas e dar os descontos dos programas',
  'em que você se cadastrou. Não vendemos dados.',
  '',
  'Você pode ver, corrigir e apagar seus dados, e mudar o que autorizou, em Mais > Privacidade.',
];

const policyPage: PdfPage = {
  width: 595,
  height: 842,
  marks: policy.map((text, line) => ({
    kind: 'text',
    x: 56,
    y: 62 + line * 16,
    size: 11,
    text,
    isBold: line === 0,
  })),
};

/** Documents of the group's corporate site. */
export const documentRoutes: Route[] = [
  {
    method: 'GET',
    path: '/wp-content/uploads/2021/08/Politica-de-Privacidade.pdf',
    answer: () =>
      new Response(new Uint8Array(drawPdf([policyPage])), { headers: { 'content-type': 'application/pdf' } }),
  },
];
