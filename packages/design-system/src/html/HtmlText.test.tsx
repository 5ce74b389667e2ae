import { fireEvent, render, screen } from '@testing-library/react-native';
import { HtmlText } from './HtmlText';
import { readHtml } from './readHtml';

const show = (html: string) =>
  readHtml(html).map(({ runs, marker, heading }) => {
    const words = runs.map(({ text, isBold, color, href }) => {
      const marked = isBold ? `*${text}*` : text;
      return [color && `${color}:`, href && `${href}:`, marked].filter(Boolean).join('');
    });
    return [heading && `h${heading}`, marker, words.join('')].filter(Boolean).join(' ');
  });

test.each([
  ['a text without markup', 'Precisa de ajuda? \n Fale com a gente', ['Precisa de ajuda? Fale com a gente']],
  ['what only looks like a tag', 'Peso < 30 kg ou <b>idade</b> <12', ['Peso < 30 kg ou *idade* <12']],
  ['entities', '&Eacute; s&oacute; &lt;b&gt; &amp; mais', ['É só <b> & mais']],
  [
    'paragraphs, breaks and headings',
    '<h2>Como\n trocar</h2>\n<p> Escolha <br/> o prêmio</p> <p></p><div>Pronto</div>',
    ['h2 *Como trocar*', 'Escolha\no prêmio', 'Pronto'],
  ],
  [
    'lists, also without their ends',
    '<ol><li>Um<li><p>Dois</p><p>e meio</p></ol><ul><li>Outro</li></ul>',
    ['1. Um', '2. Dois', 'e meio', '• Outro'],
  ],
  [
    'looks within looks',
    '<p style="font-weight: bold">A <span style=\'color:#f00; font-weight:400\'>B</span></p>C',
    ['*A *#f00:B', 'C'],
  ],
  ['rows of a table', '<table><tr><th>Loja</th><td>5 zolt</td></tr></table>', ['*Loja* · 5 zolt']],
  ['what is never seen', '<style>p{}</style><!-- <b>x</b> --><script>alert(1)</script>Oi', ['Oi']],
  ['links that may be opened', '<a href="https://a.example/?b&amp;c">A</a>', ['https://a.example/?b&c:A']],
  ['links that may not', '<a href="javascript:alert(1)">A</a><a href="file:///x">B</a>', ['AB']],
  ['a tag cut off', 'Fim <a href="#', ['Fim']],
])('reads %s', (_case, html, blocks) => {
  expect(show(html)).toEqual(blocks);
});

test('a link hands on its address', async () => {
  const onLinkPress = jest.fn();
  const html = 'Leia o <a href="https://zolt.example/regras">regulamento</a>';
  await render(<HtmlText html={html} onLinkPress={onLinkPress} />);
  await fireEvent.press(screen.getByRole('link', { name: 'regulamento' }));
  expect(onLinkPress).toHaveBeenCalledWith('https://zolt.example/regras');
});
