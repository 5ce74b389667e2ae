import { useState } from 'react';
import { useClosePage } from '~/app/core/navigation';
import type { PageParams, PageProps } from '~/app/core/page';
import { Localized } from '~/app/core/texts';
import { usePreventDoubleTap } from '../sheet/usePreventDoubleTap';
import { type Clock, ClockWheels, timeOf } from './ClockWheels';
import { dayOfDoses } from './dayOfDoses';
import { PickerSheet } from './PickerSheet';

type Params = PageParams<'PickerHoursBottomSheet'>;

/** Hands back the time, and at a fixed interval the whole day that follows from it. */
function handBack(time: string, params: Params): void {
  const { index = 'firstIndex', handleMountHours, setFixIntervalInputs, intervalOfHours } = params;
  handleMountHours(index, time);
  const doses = params.isEdit && params.doses?.length ? params.doses : undefined;
  if (!intervalOfHours || (params.freeHours && !doses)) return;
  setFixIntervalInputs?.(dayOfDoses(time, intervalOfHours, doses));
}

/** Asks for the time of a dose. */
export function PickerHoursBottomSheet({ route: { params } }: PageProps<'PickerHoursBottomSheet'>) {
  const [clock, setClock] = useState<Clock>({});
  const { debounce } = usePreventDoubleTap();
  const closePage = useClosePage();
  const confirm = () =>
    debounce(() => {
      if (params) handBack(timeOf(clock), params);
      closePage();
    });
  return (
    <PickerSheet
      title={params?.title}
      confirmText={Localized.strings.adherence.pickers.choose}
      onConfirm={confirm}
    >
      <ClockWheels onChange={change => setClock(held => ({ ...held, ...change }))} />
    </PickerSheet>
  );
}
