/*
 * Holds the texts of the regulations as ready HTML, built once when the module loads. Chapters are
 * written as plain tuples, and `toHtml` numbers them and adds the markup. The four clubs share one
 * template, `toClub`, so a change there reaches all of them, while the app's terms and the privacy
 * text stand on their own. Some facts are told more than once, such as the minimum age of 16 and
 * the list of personal data, and have to be changed together.
 */
import type { partnerInitials } from '../core/settings';

/**
 * The initials behind these four keys, taken from the settings, so that the names here can't drift
 * from them.
 */
export type Club = (typeof partnerInitials)['POMAR_DOCE' | 'ULTRI' | 'CALMIQUOR' | 'CALMITOV'];
/**
 * `enumRegulations` is a `Record` over this union: a name added here doesn't compile until it has
 * a text.
 */
export type RegulationName = Club | 'app' | 'privacidade';

/**
 * The title comes first and is required; the paragraphs after it may be any number.
 */
type Chapter = [title: string, ...paragraphs: string[]];

/**
 * The number of a chapter is its place in the array plus one, so moving or inserting a chapter
 * renumbers those after it. A first chapter ['Validade', 'A', 'B'] becomes "<h2>1.
 * Validade</h2><p>A</p><p>B</p>".
 */
const toHtml = (chapters: Chapter[]) =>
  chapters
    .map(([title, ...paragraphs], index) => {
      // Texts go in unescaped, so a "<" in a paragraph would be read as markup.
      const text = paragraphs.map(paragraph => `<p>${paragraph}</p>`).join('');
      return `<h2>${index + 1}. ${title}</h2>${text}`;
    })
    .join('');

/**
 * `club` is named in the first chapter alone, `partner` in several. The sentences say "da" and "a"
 * before the partner, so a new partner's name has to suit the feminine article.
 */
const toClub = (club: string, partner: string) =>
  toHtml([
    [
      'O clube',
      `O ${club} é o programa de vantagens da ${partner}. Participar é grátis e não obriga a nenhuma compra.`,
    ],
    [
      'Quem pode participar',
      'Pessoas com CPF válido e 16 anos ou mais. Menores de 18 anos participam com a autorização de um responsável.',
    ],
    [
      'Vantagens',
      `Quem participa recebe ofertas da ${partner} de acordo com as próprias compras. Informe seu CPF no caixa ou entre na sua conta antes de pagar.`,
      'As ofertas valem enquanto durarem os estoques e não se somam a outras promoções.',
    ],
    [
      'Seus dados',
      `Para escolher as ofertas, a ${partner} recebe da Zolt seu nome, CPF, data de nascimento, e-mail, celular e CEP. Eles não são vendidos.`,
    ],
    [
      'Como sair',
      'Você pode retirar seu aceite quando quiser, nesta mesma página ou pela Central de Ajuda Zolt. Seus pontos Zolt continuam com você.',
    ],
  ]);

/** What members agree to, with markup */
export const enumRegulations: Record<RegulationName, string> = {
  WQ: toClub('Pomar Doce Mais', 'Pomar Doce'),
  KX: toClub('Clube Ultri', 'Ultri'),
  QU: toClub('Sua Calmi Quor', 'Calmi Quor'),
  CT: toClub('Calmitov & Você', 'Calmitov'),
  app: toHtml([
    [
      'O programa',
      'A Zolt reúne os pontos das suas compras em todas as marcas parceiras. Participar é grátis.',
    ],
    [
      'Quem pode participar',
      'Pessoas com CPF válido e 16 anos ou mais. Cada pessoa tem uma única conta, que não pode ser transferida.',
    ],
    [
      'Como juntar',
      'Informe seu CPF no caixa das marcas parceiras ou compre on-line a partir do aplicativo. Os pontos entram na conta depois que a compra é confirmada.',
    ],
    [
      'Como trocar',
      'Escolha um prêmio no catálogo e confirme a troca. Ela pode ser cancelada enquanto o prêmio não foi retirado; os pontos voltam na hora.',
    ],
    [
      'Validade',
      'Os pontos valem por 12 meses ou mais e expiram no fim de um mês de setembro. O extrato mostra quais vencem primeiro.',
    ],
    [
      'Segurança',
      'Trocas, transferências e mudanças no cadastro podem pedir um código enviado ao seu celular. Não passe esse código a ninguém.',
    ],
    ['Como sair', 'Você pode encerrar sua conta quando quiser. Os pontos que sobrarem são perdidos.'],
  ]),
  privacidade: toHtml([
    [
      'Quais dados usamos',
      'Os do seu cadastro (nome, CPF, data de nascimento, e-mail, celular e CEP), suas compras nas marcas parceiras e o modo como você usa o aplicativo.',
    ],
    [
      'Para que usamos',
      'Para somar seus pontos, entregar seus prêmios, proteger sua conta contra fraudes e, se você aceitar, enviar ofertas.',
    ],
    [
      'Com quem compartilhamos',
      'Com as marcas parceiras em que você compra ou de cujo clube participa, e com quem nos presta serviços. Ninguém recebe mais do que precisa.',
    ],
    [
      'Seus direitos',
      'Você pode ver, corrigir e apagar seus dados, e retirar seus aceites, no aplicativo ou pela Central de Ajuda Zolt.',
    ],
    [
      'Por quanto tempo guardamos',
      'Enquanto você participar do programa e, depois, pelo prazo que a lei exige.',
    ],
  ]),
};
