import type { ConversionType } from '../../providers/KepCoinProvider';

/** What the form tells the pages of its end, and a failed conversion tells the next form */
export interface ConversionParams {
  conversionType?: ConversionType;
  zoltInputValue?: number;
  kepCoinInputValue?: number;
  amountReceivable?: number | string;
  /** Nobody has said how it ended. */
  isInDoubt?: boolean;
}
