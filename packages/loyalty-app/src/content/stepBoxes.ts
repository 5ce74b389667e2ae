/*
 * Holds the short illustrated steps that explain how to earn, exchange and spend points, and why
 * to join. Each list is read from top to bottom, so the order of its entries is the order of the
 * steps. Titles may hold `<strong>`, so whatever shows them has to understand that markup. The
 * rate of 100 zolt to R$ 1,00 is plain text here and isn't calculated: if it changes, the sentence
 * has to be changed by hand.
 */
import { disc } from '../kit/picture';
import type { StepListEntry } from '../kit/StepList';
import { ZoltThemeDefault } from '../kit/theme';

/**
 * Read once from the default theme when the module loads, so the pictures keep these colours even
 * if a screen uses another theme.
 */
const { brands } = ZoltThemeDefault.colorsZolt;

/** How points are earned at a partner's tills */
export const joinZoltBoxes: readonly StepListEntry[] = [
  { SVG: disc('shopping-bag', brands.purple), title: 'Escolha seus produtos na loja' },
  { SVG: disc('user', brands.primaryDark), title: 'Informe seu <strong>CPF</strong> no caixa' },
  { SVG: disc('coins', brands.greenDark), title: 'Pague e <strong>junte zolt</strong>' },
];

/** How points are exchanged for rewards */
export const exchangeTutorialBoxes: readonly StepListEntry[] = [
  { SVG: disc('search', brands.purple), title: 'Escolha um prêmio no catálogo' },
  { SVG: disc('gift', brands.pink), title: 'Confirme a <strong>troca</strong> com seus zolt' },
  {
    SVG: disc('box-open', brands.primaryDark),
    title: 'Acompanhe o prêmio em <strong>Minhas trocas</strong>',
  },
];

/** How points pay at the partners' tills */
export const pagZoltBoxes: readonly StepListEntry[] = [
  { SVG: disc('store', brands.purple), title: 'Peça para pagar com <strong>PagZolt</strong> no caixa' },
  { SVG: disc('user', brands.primaryDark), title: 'Informe seu <strong>CPF</strong>' },
  { SVG: disc('lock', brands.pink), title: 'Confirme com sua <strong>senha de 4 dígitos</strong>' },
  { SVG: disc('percent', brands.greenDark), title: 'Cada <strong>100 zolt</strong> valem R$ 1,00' },
];

/** Why it is worth taking part */
export const participateProgramBoxes: readonly StepListEntry[] = [
  { SVG: disc('store', brands.purple), title: 'Junte zolt em grandes marcas' },
  { SVG: disc('gift', brands.pink), title: 'Troque por prêmios e vale-compras' },
  { SVG: disc('wallet', brands.greenDark), title: 'Pague com zolt no caixa das lojas' },
  { SVG: disc('paper-plane', brands.primaryDark), title: 'Envie zolt para seus amigos' },
];
