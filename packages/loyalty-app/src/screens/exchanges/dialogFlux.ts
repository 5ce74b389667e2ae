import type { VoucherSku } from '../../providers/MemberVoucherProvider';

/** What `Dialog` shows. */
export interface DialogRecord {
  title: string;
  /** With markup */
  message?: string;
  copyCode?: string;
  buttonText?: string;
  hasIconRight?: boolean;
  serialNumber?: string;
  msgSerialNumber?: string;
}

/** What may stand before a cancellation */
export const dialogs = {
  isNotCancellable: {
    title: 'Cancelar item',
    message: 'Este item não pode mais ser cancelado pelo aplicativo. Fale com a Central de Ajuda Zolt.',
    buttonText: 'Ir para a Central de Ajuda',
    hasIconRight: true,
  },
  continueAnyway: {
    title: 'Cancelar item',
    message:
      'Pelo andamento desta troca, o parceiro pode não aceitar mais o cancelamento. Deseja continuar mesmo assim?',
    buttonText: 'Continuar',
    hasIconRight: true,
  },
  hasNoRulesToCancellation: {
    title: 'Cancelar item',
    message: 'O cancelamento deste item segue as regras do parceiro:',
    buttonText: 'Continuar',
    hasIconRight: true,
  },
} satisfies Record<string, DialogRecord>;

export type DialogName = keyof typeof dialogs;

/** Which of them stands before the cancellation of this reward; one rule alone needs no question. */
export function dialogFlux(
  sku: Partial<VoucherSku> | undefined,
  isReady: boolean,
  wasAsked = false,
): DialogName | undefined {
  if (wasAsked || sku?.isCancellable === false) return 'isNotCancellable';
  if (!sku || !isReady) return 'continueAnyway';
  return Object.keys(sku.cancellationRules ?? {}).length > 1 ? 'hasNoRulesToCancellation' : undefined;
}
