import { useState } from 'react';
import { useClosePage } from '~/app/core/navigation';
import type { PageProps } from '~/app/core/page';
import { type Clock, ClockWheels, timeOf } from './ClockWheels';
import { PickerSheet } from './PickerSheet';

/** Asks for one more time of the day. */
export function AddNewHourBottomSheet({ route }: PageProps<'AddNewHourBottomSheet'>) {
  const [clock, setClock] = useState<Clock>({});
  const closePage = useClosePage();
  const confirm = () => {
    // A second tap comes while the sheet is closing.
    if (closePage()) route.params?.handleMountHours(timeOf(clock));
  };
  return (
    <PickerSheet title={route.params?.title} onConfirm={confirm}>
      <ClockWheels onChange={change => setClock(held => ({ ...held, ...change }))} />
    </PickerSheet>
  );
}
