import { navigate } from '../../../core/navigation';
import type { VoucherSku } from '../../../providers/MemberVoucherProvider';
import { toRules } from './dialogs';

const howToUse = [
  'Abra esta troca em Minhas trocas.',
  'Mostre o código ao parceiro ou digite-o no site dele.',
  'Guarde o código até receber seu prêmio.',
].join('\n');

/** The way to the rules of a reward */
export const usageRulesLink = (sku?: Partial<VoucherSku>): [string, () => void] => [
  'Regras de utilização',
  () => navigate('UsageRules', { useRules: toRules(sku), howToUse }),
];
