/*
 * Holds the texts and step lists that explain how to earn, pay with and exchange points. The
 * partner table is a function because its store links come from platform settings, which are read
 * at each call and not when the module loads. Two builders fill in the shop entries by earning
 * rate, and Bexo is written out in full. A name outside the table, such as "vlo", gives undefined,
 * so callers must handle that.
 */
import { disc, scene } from '../../kit/picture';
import type { StepListEntry } from '../../kit/StepList';
import { ZoltThemeDefault } from '../../kit/theme';
import { platform } from '../../platform';

interface PartnerInfo {
  /** With markup */
  subtitle: string;
  boxes: StepListEntry[];
  /** The rules */
  description: string;
  /**
   * Every field is optional, and {} means that the partner has no app to offer. Bexo adds its
   * button text and name after the store links, so it keeps those two even when stores returns {}.
   */
  configuration: {
    partnerPlayStore?: string;
    partnerAppleStore?: string;
    goToAppText?: string;
    partnerName?: string;
  };
}

const { brands } = ZoltThemeDefault.colorsZolt;
/**
 * Made once at module load with the default theme's colours, so a theme supplied later by a
 * provider does not change them.
 */
const badges = {
  Cpf: disc('user', brands.purple),
  Till: disc('store', brands.primaryDark),
  Points: disc('coins', brands.greenDark),
  App: disc('mobile-alt', brands.purple),
  Choice: disc('exchange-alt', brands.primaryDark),
};

/**
 * The same array goes into every entry built by everyTwenty and everyReal, so changing it in place
 * would change all those pages.
 */
const atTheTill: StepListEntry[] = [
  { SVG: badges.Cpf, title: 'Informe seu <b>CPF</b> no caixa' },
  { SVG: badges.Till, title: 'Pague suas compras como preferir' },
  { SVG: badges.Points, title: 'Seus <b>zolt</b> chegam em até 5 dias' },
];

function stores(app: string): PartnerInfo['configuration'] {
  // The setting must be valid JSON that maps an app key to a pair, Android package first. Text
  // that can't be parsed throws, and the whole partnerInfo call fails with it, including partners
  // without an app.
  const apps: Record<string, [androidPackage: string, appleId: string]> = JSON.parse(
    platform().settings.ZOLT_PARTNER_APPS,
  );
  const [androidPackage, appleId] = apps[app] ?? [];
  // Both ids are needed, so a page never gets a link for just one store. With {"ultri": ["a.b",
  // "123"]}, "ultri" gets two links ending in a.b and id123, while an absent key falls back to []
  // and gives {}.
  if (!androidPackage || !appleId) return {};
  return {
    partnerPlayStore: `https://play.google.com/store/apps/details?id=${androidPackage}`,
    partnerAppleStore: `https://apps.apple.com/br/app/id${appleId}`,
  };
}

/**
 * The place comes before the name in the sentence, so it must carry its own preposition: "nos
 * mercados" and "Ultri" give "em compras nos mercados Ultri".
 */
const everyTwenty = (
  name: string,
  place: string,
  configuration: PartnerInfo['configuration'],
): PartnerInfo => ({
  subtitle: `A cada <b>R$ 20</b> em compras ${place} ${name} você ganha <b>5 zolt</b>.`,
  boxes: atTheTill,
  description:
    'Os zolt valem para compras feitas com o CPF de quem participa da Zolt. Serviços, recargas e vale-presentes não juntam zolt.',
  configuration,
});

/**
 * The limit is put directly before the rules, so it must end with a space, as Tellmark's does.
 * Without one the description starts at "Os zolt valem".
 */
const everyReal = (name: string, limit = ''): PartnerInfo => ({
  subtitle: `A cada <b>R$ 1</b> em compras nas lojas físicas ${name} você ganha <b>1 zolt</b>.`,
  boxes: atTheTill,
  description: `${limit}Os zolt valem para compras feitas com o CPF de quem participa da Zolt. Frete e serviços não juntam zolt.`,
  configuration: {},
});

/** What each partner's page says, by the name that the page goes by */
export const partnerInfo = (): Readonly<Record<string, PartnerInfo | undefined>> => ({
  'pomar-doce': everyTwenty('Pomar Doce', 'nos mercados', stores('pomardoce')),
  ultri: everyTwenty('Ultri', 'nos mercados', stores('ultri')),
  calmitov: everyTwenty('Calmitov', 'nas farmácias', stores('calmitov')),
  'calmi-quor': everyTwenty('Calmi Quor', 'nas farmácias', stores('calmiquor')),
  casteli: everyReal('Casteli'),
  tellmark: everyReal('Tellmark', 'Cada compra junta até 500 zolt. '),
  'vunn-bexo': {
    subtitle:
      'Transfira seus pontos Bexo para a Zolt <b>de graça</b>. Cada <b>1 ponto Bexo</b> vira <b>1 zolt</b>.',
    boxes: [
      { SVG: badges.App, title: 'Abra o app <b>Bexo</b> e entre em Pontos' },
      { SVG: badges.Choice, title: 'Escolha <b>Zolt</b> e quantos pontos transferir' },
      { SVG: badges.Points, title: 'Seus <b>zolt</b> chegam em até 5 dias' },
    ],
    description:
      'O cadastro na Zolt e a conta Bexo precisam ter o mesmo CPF. Uma transferência feita não pode ser desfeita.',
    configuration: { ...stores('bexo'), goToAppText: 'Transferir no app', partnerName: 'Bexo' },
  },
});

/** How to earn at Vlo's tills */
export const joinZoltBoxes: StepListEntry[] = [
  { SVG: scene('tshirt', 'shopping-bag'), title: 'Escolha suas peças em uma loja <b>Vlo</b>' },
  { SVG: scene('user', 'check'), title: 'Informe seu <b>CPF</b> antes de passar as compras' },
  { SVG: scene('wallet', 'plus'), title: 'Ganhe <b>1 zolt</b> a cada R$ 1' },
];

/** How to pay with points at a till */
export const pagZoltBoxes: StepListEntry[] = [
  { SVG: scene('store', 'coins'), title: 'Diga no caixa que quer usar <b>PagZolt</b>' },
  { SVG: scene('user', 'lock'), title: 'Informe seu CPF e digite sua <b>senha de 4 dígitos</b>' },
  { SVG: scene('receipt', 'percent'), title: 'O <b>desconto</b> sai na hora' },
];

/** How to exchange points for rewards */
export const exchangeTutorialBoxes: StepListEntry[] = [
  { SVG: scene('gift', 'search'), title: 'Escolha um <b>prêmio</b>' },
  { SVG: scene('gift', 'check'), title: 'Confirme a <b>troca</b>' },
  { SVG: scene('ticket-alt', 'store'), title: 'Receba em casa ou <b>retire</b> com o código' },
];

/** Why to join */
export const participateProgramBoxes: StepListEntry[] = [
  { SVG: scene('piggy-bank', 'heart'), title: 'É de graça' },
  { SVG: scene('store', 'plus'), title: 'Vale em várias marcas' },
  { SVG: scene('gift', 'percent'), title: 'Prêmios e descontos' },
];
