import type { Receiver } from '../../providers/PointsTransferProvider';

/** "M. Souza", so that the sender knows the right person without reading a stranger's whole name. */
export function receiverName(receiver?: Receiver | null): string {
  const { FirstName = '', LastName = '' } = receiver ?? {};
  return [FirstName && `${FirstName.charAt(0)}.`, LastName].filter(Boolean).join(' ');
}
