import { HtmlView } from '@zq-bc/design-system';
import { ValuePx, ZoltThemeDefault } from './theme';

const { greys } = ZoltThemeDefault.colorsZolt;

/** Phones lay the page out far wider than their screen and shrink it, hence the large letters. */
const htmlHeader = {
  header: `<head>
<link rel="preconnect" href="https://fonts.googleapis.com">
<link rel="preconnect" href="https://fonts.gstatic.com" crossorigin>
<link rel="stylesheet" href="https://fonts.googleapis.com/css2?family=Nunito+Sans&display=swap">
</head>`,
  fontStyle: `
* { font-family: 'Nunito Sans', sans-serif; font-size: ${ValuePx(40)}px; color: ${greys.grey8}; }
.color-header * { color: ${greys.white}; }
.text-right { margin-left: ${ValuePx(32)}px; }
.zolt-regulation { color: ${greys.grey5}; }
.regulation-list-alpha { list-style-type: lower-alpha; list-style-position: inside; }
`,
};

/** Scales the sizes in a text's styles: in each piece between blanks the first one, where no tag is beside it. */
export const scaleSizes = (html: string): string =>
  html
    .split(' ')
    .map(piece => {
      const end = piece.indexOf('px');
      if (end < 0 || piece.includes('<')) return piece;
      const digits = piece.slice(0, end).replace(/\D/g, '');
      return digits ? piece.replace(digits, String(ValuePx(Number(digits)))) : piece;
    })
    .join(' ');

export interface HTMLRenderProps {
  html: string;
  /** Names the page for screen readers. */
  title?: string;
}

/** A long document, such as a regulation, in a web view of its own. */
export function HTMLRender({ html, title = 'Regulamento' }: HTMLRenderProps) {
  const { header, fontStyle } = htmlHeader;
  // The font comes last: before the text, it would keep that from being shown until it has arrived.
  const page = `<style>${fontStyle}</style><div style="padding: 0 8px;">${scaleSizes(html)}</div>${header}`;
  return <HtmlView html={page} title={title} androidLayerType="software" />;
}
