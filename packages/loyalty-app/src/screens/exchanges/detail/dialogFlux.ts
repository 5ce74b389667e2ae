import { isStandAlone } from '../../../core/settings';
import type { VoucherSku } from '../../../providers/MemberVoucherProvider';

/** What `Dialog` shows. */
export interface DialogRecord {
  title: string;
  /** With markup */
  message?: string;
  copyCode?: string;
  buttonText?: string;
  hasIconRight?: boolean;
  serialNumber?: string;
  /** With markup */
  msgSerialNumber?: string;
}

/** `itemCodeEmb` is for the app inside a shop, which copies nothing: the code is there to be selected. */
export type DialogName =
  | 'isNotCancellable'
  | 'productDetails'
  | 'itemCode'
  | 'itemCodeEmb'
  | 'continueAnyway'
  | 'hasNoRulesToCancellation';

interface Wish {
  /** Nothing when the programme has no record of the reward */
  sku?: Partial<VoucherSku>;
  /** The exchange waits to be used. */
  isAvailable: boolean;
  /** A cancellation has been asked for already. */
  wasCancelled?: boolean;
  /** What the member wants to see, in place of a cancellation */
  asked?: 'code' | 'productDetails';
}

/** Which dialog answers the member's wish. None: the cancellation begins at once, also where one rule alone holds. */
export function dialogFlux({ sku, isAvailable, wasCancelled, asked }: Wish): DialogName | undefined {
  if (wasCancelled) return 'isNotCancellable';
  if (asked === 'productDetails') return asked;
  if (asked === 'code') return isStandAlone() ? 'itemCode' : 'itemCodeEmb';
  if (sku?.isCancellable === false) return 'isNotCancellable';
  if (!sku || !isAvailable) return 'continueAnyway';
  return Object.keys(sku.cancellationRules ?? {}).length > 1 ? 'hasNoRulesToCancellation' : undefined;
}
