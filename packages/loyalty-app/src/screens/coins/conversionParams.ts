import type { Failed } from '../../core/outcome';
import type { ConversionType } from '../../providers/KepCoinProvider';

/** What the form tells the pages of its end, and a failed conversion tells the next form */
export interface ConversionParams {
  conversionType?: ConversionType;
  zoltInputValue?: number;
  kepCoinInputValue?: number;
  amountReceivable?: number | string;
  /** Of a conversion that has failed */
  why?: Failed['why'];
  /** In the programme's own words */
  reason?: string;
}
