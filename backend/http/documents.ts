import type { Route } from './Route.ts';

const policy = [
  'Política de Privacidade',
  '',
  'Usamos seus dados para entregar pedidos, conferir receitas e dar os descontos dos programas',
  'em que você se cadastrou. Não vendemos dados.',
  '',
  'Você pode ver, corrigir e apagar seus dados, e mudar o que autorizou, em Mais > Privacidade.',
];

/** The least that a viewer takes for a PDF: one page with lines of text. */
function makePdf(lines: string[]) {
  const text = lines.map(line => `(${line.replace(/[()\\]/g, '\\$&')}) '`).join('\n');
  const content = `BT /F1 11 Tf 16 TL 56 780 Td\n${text}\nET`;
  const objects = [
    '<< /Type /Catalog /Pages 2 0 R >>',
    '<< /Type /Pages /Kids [3 0 R] /Count 1 >>',
    '<< /Type /Page /Parent 2 0 R /MediaBox [0 0 595 842] /Contents 4 0 R /Resources << /Font << /F1 5 0 R >> >> >>',
    `<< /Length ${content.length} >>\nstream\n${content}\nendstream`,
    '<< /Type /Font /Subtype /Type1 /BaseFont /Helvetica /Encoding /WinAnsiEncoding >>',
  ];
  let file = '%PDF-1.4\n';
  const offsets = objects.map((object, index) => {
    const offset = file.length;
    file += `${index + 1} 0 obj\n${object}\nendobj\n`;
    return `${String(offset).padStart(10, '0')} 00000 n \n`;
  });
  const start = file.length;
  const size = objects.length + 1;
  file += `xref\n0 ${size}\n0000000000 65535 f \n${offsets.join('')}trailer << /Size ${size} /Root 1 0 R >>\nstartxref\n${start}\n%%EOF`;
  return Buffer.from(file, 'latin1');
}

/** Documents of the group's corporate site. */
export const documentRoutes: Route[] = [
  {
    method: 'GET',
    path: '/wp-content/uploads/2021/08/Politica-de-Privacidade.pdf',
    answer: () => new Response(makePdf(policy), { headers: { 'content-type': 'application/pdf' } }),
  },
];
