import { navigate } from '../../core/navigation';
import { useVoucher } from '../../providers/VoucherProvider';

export interface StartParams {
  /** "redemption": what was to be exchanged is forgotten on the way to the start. */
  origin?: string;
  goStart?: () => void;
}

/** Leaves what has failed behind. */
export function useWayToStart({ origin, goStart }: StartParams = {}): () => void {
  const { clearVoucher } = useVoucher();
  return () => {
    if (origin === 'redemption') clearVoucher();
    if (goStart) goStart();
    else navigate('Home');
  };
}
