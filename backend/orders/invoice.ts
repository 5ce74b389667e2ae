import { drawPdf, type PdfMark } from '../pictures/drawPdf.ts';
import type { Order } from '../schema.generated.ts';

/** The printed form of an order's electronic invoice, as a PDF in base64. */
export function drawInvoice({ idString, createdAt, products, subtotal, shipping, total }: Order): string {
  const date = new Date(createdAt).toLocaleDateString('pt-BR', { timeZone: 'America/Sao_Paulo' });
  const rows: [label: string, value: string][] = [
    ...products.map(({ qty, name, price }): [string, string] => [`${qty} x ${name}`, price.label]),
    ['Subtotal', subtotal.label],
    ['Frete', shipping?.price.label ?? 'Grátis'],
    ['Total', total.label],
  ];
  const line = (text: string, y: number, look = {}): PdfMark => ({
    kind: 'text',
    x: 40,
    y,
    size: 11,
    text,
    ...look,
  });
  const marks: PdfMark[] = [
    { kind: 'box', x: 40, y: 40, width: 515, height: 4, color: [54, 56, 68] },
    line('DANFE', 72, { size: 20, isBold: true }),
    line('Documento Auxiliar da Nota Fiscal Eletrônica', 92),
    line(`Pedido ${idString}, de ${date}`, 120, { isBold: true }),
    ...rows.flatMap(([label, value], index) => [
      line(label, 150 + index * 20),
      line(value, 150 + index * 20, { x: 470, isBold: true }),
    ]),
  ];
  return drawPdf([{ width: 595, height: 842, marks }]).toString('base64');
}
