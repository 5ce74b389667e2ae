import { findReward } from '../data/loyalty/rewards.ts';
import { helpArticles } from '../data/loyalty/texts.ts';
import type { Route } from '../http/Route.ts';
import { findFile } from '../loyalty/content.ts';
import { drawCategory, drawProgrammeBanner, drawReward } from '../pictures/drawReward.ts';
import { escapeHtml, htmlPage } from './htmlPage.ts';

const svg = (drawing: string | undefined) =>
  new Response(drawing ?? '', {
    status: drawing ? 200 : 404,
    headers: { 'content-type': 'image/svg+xml', 'cache-control': 'max-age=86400' },
  });

const nameOf = (file = '') => file.replace(/\.svg$/, '');

/** The programme's help centre. Its "page" may be "answers" or "categories", with the number of one. */
function showHelp({ searchParams }: URL): Response {
  const article = helpArticles.find(({ id }) => String(id) === searchParams.get('id'));
  if (article) return htmlPage(article.title, `<h1>${article.title}</h1><p>${article.text}</p>`);
  const isCategory = searchParams.get('page') === 'categories';
  const shown = helpArticles.filter(
    ({ category }) => !isCategory || String(category) === searchParams.get('id'),
  );
  const articles = shown.map(
    ({ title, text }) => `<details><summary>${title}</summary><p>${text}</p></details>`,
  );
  const form = '<p>Escreva para a gente: ajuda@zolt.exemplo. Respondemos em até um dia útil.</p>';
  const isForm = ['ask', 'chat'].includes(searchParams.get('page') ?? '');
  return htmlPage(
    'Central de Ajuda Zolt',
    `<h1>Como podemos ajudar?</h1>${isForm ? form : articles.join('')}`,
  );
}

/** What the programme's settings and contents lead to */
export const loyaltyPageRoutes: Route[] = [
  { method: 'GET', path: '/loyalty/help', answer: ({ url }) => showHelp(url) },
  {
    method: 'GET',
    path: '/loyalty/chat',
    answer: () =>
      htmlPage(
        'Atendimento Zolt',
        '<h1>Oi! Como posso ajudar?</h1><label>Sua mensagem<input></label><button class="main">Enviar</button><p></p>',
        `document.querySelector('button').onclick = () => {
          document.querySelector('p').textContent = 'Recebemos sua mensagem. Logo alguém responde.';
        };`,
      ),
  },
  {
    method: 'GET',
    path: '/loyalty/partners/:name',
    answer: ({ parameters: { name = '' } }) =>
      htmlPage(
        name,
        `<h1>${escapeHtml(name)}</h1><p>Você está comprando com a Zolt. Seus pontos aparecem no extrato.</p>`,
      ),
  },
  ...['/tax-receipts/:member', '/tax-receipts/:action/:member'].map(
    (path): Route => ({
      method: 'GET',
      path,
      answer: () =>
        htmlPage('Cupom fiscal', '<h1>Cupom fiscal</h1><p>Aponte a câmera para o QR code do seu cupom.</p>'),
    }),
  ),
  ...['/stores/android', '/stores/ios'].map(
    (path): Route => ({
      method: 'GET',
      path,
      answer: () => htmlPage('Zolt', '<h1>Zolt</h1><p>O aplicativo do programa de pontos.</p>'),
    }),
  ),
  {
    method: 'GET',
    path: '/loyalty/files/:name',
    answer: ({ url, parameters: { name = '' } }) =>
      findFile(name, url.origin) ?? new Response('', { status: 404 }),
  },
  {
    method: 'GET',
    path: '/loyalty/pictures/rewards/:name',
    answer({ parameters: { name } }) {
      const reward = findReward(nameOf(name));
      return svg(reward && drawReward(reward.name, reward.brand, reward.category.picture));
    },
  },
  {
    method: 'GET',
    path: '/loyalty/pictures/categories/:name',
    answer: ({ parameters: { name } }) => svg(drawCategory(nameOf(name))),
  },
  {
    method: 'GET',
    path: '/loyalty/pictures/banners/:name',
    answer: ({ url, parameters: { name } }) =>
      svg(drawProgrammeBanner(nameOf(name), url.searchParams.get('sign') ?? 'card')),
  },
];
