/** A page of a PDF file, in points from its top left corner. */
export interface PdfPage {
  width: number;
  height: number;
  /** Drawn in their order. */
  marks: PdfMark[];
}

type Color = readonly [red: number, green: number, blue: number];
export type PdfMark =
  | { kind: 'text'; x: number; y: number; size: number; text: string; isBold?: boolean; color?: Color }
  | { kind: 'box'; x: number; y: number; width: number; height: number; color: Color };

const inUnits = (color: Color = [54, 56, 68]) => color.map(part => (part / 255).toFixed(3)).join(' ');

function write(mark: PdfMark, pageHeight: number): string {
  if (mark.kind === 'box') {
    const { x, y, width, height, color } = mark;
    return `${inUnits(color)} rg ${x} ${pageHeight - y - height} ${width} ${height} re f`;
  }
  const { x, y, size, text, isBold, color } = mark;
  const escaped = text.replace(/[\\()]/g, '\\$&');
  return `BT ${inUnits(color)} rg /${isBold ? 'B' : 'R'} ${size} Tf ${x} ${pageHeight - y} Td (${escaped}) Tj ET`;
}

/** A PDF file of texts in the reader's own font and of plain boxes. */
export function drawPdf(pages: PdfPage[]): Buffer {
  const font = (name: string) => `<</Type/Font/Subtype/Type1/BaseFont/${name}/Encoding/WinAnsiEncoding>>`;
  const FIRST_PAGE = 5;
  const kids = pages.map((_, index) => `${FIRST_PAGE + index * 2} 0 R`).join(' ');
  const objects = [
    '<</Type/Catalog/Pages 2 0 R>>',
    `<</Type/Pages/Kids[${kids}]/Count ${pages.length}>>`,
    font('Helvetica'),
    font('Helvetica-Bold'),
    ...pages.flatMap(({ width, height, marks }, index) => {
      const content = marks.map(mark => write(mark, height)).join('\n');
      return [
        `<</Type/Page/Parent 2 0 R/MediaBox[0 0 ${width} ${height}]/Resources<</Font<</R 3 0 R/B 4 0 R>>>>/Contents ${FIRST_PAGE + 1 + index * 2} 0 R>>`,
        `<</Length ${content.length}>>stream\n${content}\nendstream`,
      ];
    }),
  ];

  let file = '%PDF-1.4\n';
  const offsets = objects.map((object, index) => {
    const offset = file.length;
    file += `${index + 1} 0 obj\n${object}\nendobj\n`;
    return offset;
  });
  const table = offsets.map(offset => `${String(offset).padStart(10, '0')} 00000 n \n`).join('');
  file += `xref\n0 ${objects.length + 1}\n0000000000 65535 f \n${table}trailer\n<</Size ${objects.length + 1}/Root 1 0 R>>\nstartxref\n${file.length}\n%%EOF`;
  // Latin letters have the same codes there as in the fonts' encoding.
  return Buffer.from(file, 'latin1');
}
