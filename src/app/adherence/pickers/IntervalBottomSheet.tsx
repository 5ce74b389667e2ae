import { useState } from 'react';
import { useClosePage } from '~/app/core/navigation';
import type { PageProps } from '~/app/core/page';
import { usePreventDoubleTap } from '../sheet/usePreventDoubleTap';
import { PickerSheet } from './PickerSheet';
import { SwipePicker } from './SwipePicker';
import { ScheduleIntervalOptions } from './scheduleIntervalOptions';

/** Asks how far apart the doses are. The interval that is set already changes nothing. */
export function IntervalBottomSheet({ route: { params } }: PageProps<'IntervalBottomSheet'>) {
  const [option, setOption] = useState<(typeof ScheduleIntervalOptions)[number]>();
  const { debounce } = usePreventDoubleTap();
  const closePage = useClosePage();
  const confirm = () =>
    debounce(() => {
      if (params && option && option.value !== params.intervalValue) {
        params.handleSetInterval(option.value);
        params.setIntervalOfHours(option.intervalHours);
        params.setFixIntervalInputs(Array.from({ length: option.qtyInput }, () => ({ time: '', dose: '' })));
      }
      closePage();
    });
  return (
    <PickerSheet title={params?.title} onConfirm={confirm}>
      <SwipePicker
        items={ScheduleIntervalOptions}
        accessibilityLabel={params?.title}
        onChange={({ item }) => setOption(item)}
      />
    </PickerSheet>
  );
}
