import type { Theme } from '@zq-bc/ports';
import type { HelpPage } from '@zq-bc-help/business-impl/contracts';

/** A help text as a whole web page in the brand's colours. */
export function helpDocument(theme: Theme, { title, html }: HelpPage): string {
  const text = theme.get('colors.globalContent900');
  const brand = theme.get('colors.globalBrand500');
  return `<!doctype html>
<html lang="pt-BR">
<head>
  <meta name="viewport" content="width=device-width, initial-scale=1">
  <title>${title}</title>
  <style>
    body { margin: 24px 16px; font: 16px/1.5 ${theme.get('fontFamily.openSans')}, sans-serif; color: ${text}; }
    h1 { margin: 0 0 24px; font-size: 24px; line-height: 32px; }
    h2 { margin: 24px 0 4px; font-size: 16px; color: ${brand}; }
    p { margin: 0 0 16px; }
    ol, ul { margin: 0 0 16px; padding-left: 24px; }
    li { margin-bottom: 12px; }
  </style>
</head>
<body><h1>${title}</h1>${html}</body>
</html>`;
}
