import { formatDate, formatToThousand } from '../../../core/formats';
import { setVariantValuesText } from '../../../core/variantText';
import type { Voucher, VoucherSku } from '../../../providers/MemberVoucherProvider';
import type { OrderItem } from '../../../providers/OrderProvider';
import type { DialogName, DialogRecord } from './dialogFlux';

interface Exchanged {
  item: OrderItem | Voucher;
  partner?: string;
  sku?: Partial<VoucherSku>;
  copyCode?: string | null;
  serialNumber?: string | null;
}

const toList = (lines: unknown[]) =>
  `<ul>${lines
    .filter(line => line && typeof line === 'string')
    .map(line => `<li>${line}</li>`)
    .join('')}</ul>`;

/** The partner's own rules, with markup */
export const toRules = (sku?: Partial<VoucherSku>): string => {
  const rules = Object.values(sku?.cancellationRules ?? {});
  return rules.length > 0 ? toList(rules) : '';
};

/** The words of each dialog */
export function toDialog(name: DialogName, exchanged: Exchanged): DialogRecord {
  const { item, partner, sku, copyCode, serialNumber } = exchanged;
  const goOn = { buttonText: 'Continuar', hasIconRight: true };
  const code = {
    title: 'Código da troca',
    message: `Apresente este código ${partner ? `em ${partner}` : 'ao parceiro'} para usar seu prêmio.`,
    copyCode: copyCode ?? undefined,
  };
  const card = { serialNumber: serialNumber ?? undefined, msgSerialNumber: 'Número do cartão:' };

  switch (name) {
    case 'itemCode':
      return { ...code, ...card, buttonText: 'Copiar código' };
    case 'itemCodeEmb':
      return { ...code, ...card };
    case 'productDetails':
      return {
        title: 'Sobre esta troca',
        message:
          `<p><strong>${item.Description ?? ''}</strong></p>` +
          toList([
            partner && `Parceiro: ${partner}`,
            setVariantValuesText(sku?.productVariantOptions),
            `Valor: ${formatToThousand(item.CurrencyAmount)} zolt`,
            `Data: ${formatDate(item.CreationDate)}`,
          ]),
        buttonText: 'Entendi',
      };
    case 'isNotCancellable':
      return {
        title: 'Cancelar item',
        message: 'Este item não pode mais ser cancelado por aqui. Se precisar, fale com a Central de Ajuda.',
        buttonText: 'Ir para a Central de Ajuda',
        hasIconRight: true,
      };
    case 'continueAnyway':
      return {
        title: 'Cancelar item',
        message:
          'Pelo andamento desta troca, o parceiro pode não aceitar mais o cancelamento. Deseja continuar mesmo assim?',
        ...goOn,
      };
    case 'hasNoRulesToCancellation':
      return {
        title: 'Cancelar item',
        message: `O cancelamento deste item segue as regras do parceiro:${toRules(sku)}`,
        ...goOn,
      };
  }
}
