import { useIsFocused } from '@react-navigation/native';
import { clock } from '@zq-bc/ports';
import { useEffect, useEffectEvent, useState } from 'react';
import { readDate } from '../../core/formats';
import { expiredPointsAlertStorage } from '../../core/session';
import { useParams } from '../../providers/ParamsProvider';
import { type PointsToExpire, useTransaction } from '../../providers/TransactionProvider';

const SEPTEMBER = 8;

/** Finds the points that end this month, which in the programme is a September: the alert names its last day. */
export const hasPointsToExpire = (records: PointsToExpire[], today = clock.now()) =>
  records.find(({ ExpirationDt }) => {
    const end = readDate(ExpirationDt);
    const months = [today.getMonth(), end.getMonth()];
    return months.every(month => month === SEPTEMBER) && today.getFullYear() === end.getFullYear();
  });

/** The alert of points that are about to end: once a visit, until the member wants it no more. */
export function useExpiredPoints() {
  const { pointsToExpireData } = useTransaction();
  const { expiredZoltControl, setExpiredZoltControl } = useParams();
  const isInFront = useIsFocused();
  const [zoltToExpire, setZoltToExpire] = useState(0);
  const [isOpen, setIsOpen] = useState(false);

  const showExpiredZoltModal = useEffectEvent(async () => {
    if (!pointsToExpireData?.length || zoltToExpire !== 0) return;
    const record = hasPointsToExpire(pointsToExpireData);
    setZoltToExpire(record?.AccrualedTotal ?? 0);
    if (!record) return;
    try {
      if ((await expiredPointsAlertStorage.getItem()) === undefined) setIsOpen(true);
    } catch {
      // Nobody knows whether the member still wants it.
    }
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: as soon as they are known
  useEffect(() => void showExpiredZoltModal(), [pointsToExpireData]);

  const onDismis = () => {
    setIsOpen(false);
    setExpiredZoltControl(false);
  };
  return {
    visible: isOpen && expiredZoltControl && isInFront,
    zoltToExpire,
    onDismis,
    onDontShowAgain() {
      onDismis();
      expiredPointsAlertStorage.setItem('true').catch(() => {});
    },
  };
}
