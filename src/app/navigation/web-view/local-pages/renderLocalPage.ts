import type { AppTheme } from '~/app/core/theme';
import { POST } from '~/platform/pageScript';
import type { Section } from './LocalPage';

const renderSection = ({ heading, text, id, action }: Section) => `
  <section${id ? ` id="${id}"` : ''}>
    <h2>${heading}</h2>
    ${text.map(paragraph => `<p>${paragraph}</p>`).join('')}
    ${action ? `<button data-message="${action.message}">${action.label}</button>` : ''}
  </section>`;

/** The phone's web view and a browser's frame give messages in different ways. */
const bridge = `
  ${POST}
  document.addEventListener('click', ({ target }) => {
    const { message } = target.dataset;
    if (message) post(message);
  });
  const open = ({ data }) => document.getElementById(data)?.scrollIntoView({ behavior: 'smooth' });
  document.addEventListener('message', open);
  window.addEventListener('message', open);`;

export function renderLocalPage(sections: Section[], { color, spacing }: AppTheme): string {
  return `<!doctype html>
<html lang="pt-BR">
  <meta charset="utf-8">
  <meta name="viewport" content="width=device-width, initial-scale=1">
  <style>
    body { margin: 0; padding: ${spacing.gutter}px; font: 16px/1.5 -apple-system, Roboto, Arial, sans-serif; color: ${color.grayXDark}; }
    section { padding-bottom: ${spacing.large}px; }
    h2 { margin: 0 0 8px; font-size: 18px; }
    p { margin: 0 0 8px; }
    button {
      min-height: 48px; padding: 0 ${spacing.gutter}px; margin-top: 8px; font: inherit; font-weight: 600;
      color: ${color.primary}; background: none; border: 1px solid; border-radius: 8px;
    }
  </style>
  ${sections.map(renderSection).join('')}
  <script>${bridge}</script>
</html>`;
}
