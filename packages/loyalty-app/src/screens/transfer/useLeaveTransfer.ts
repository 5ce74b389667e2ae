import { startOver } from '../../core/navigation';
import { usePointsTransfer } from '../../providers/PointsTransferProvider';

/** Ends the transfer, and leaves an empty one behind. */
export function useLeaveTransfer() {
  const { cleanTransferData } = usePointsTransfer();
  return (screen = 'Home') => {
    startOver(screen);
    cleanTransferData();
  };
}
