import { useState } from 'react';
import { useClosePage } from '~/app/core/navigation';
import type { PageProps } from '~/app/core/page';
import { Localized } from '~/app/core/texts';
import { usePreventDoubleTap } from '../sheet/usePreventDoubleTap';
import { PickerSheet } from './PickerSheet';
import { TwoWheels } from './TwoWheels';

const MOST = 50;

const toItem = (value: string) => ({ label: value, value });
const wholes = Array.from({ length: MOST + 1 }, (_, value) => toItem(String(value)));
const fractions = ['0', '25', '50', '75'].map(toItem);

/** Asks how much is taken. */
export function PickQuantityBottomSheet({ route: { params } }: PageProps<'PickQuantityBottomSheet'>) {
  const [whole, setWhole] = useState('0');
  const [fraction, setFraction] = useState('0');
  const { debounce } = usePreventDoubleTap();
  const closePage = useClosePage();
  const dose = Number(`${whole}.${fraction}`);
  const confirm = () =>
    debounce(() => {
      params?.handleMountQuantity(params.index ?? 'firstIndex', dose || 1);
      closePage();
    });
  return (
    <PickerSheet title={params?.title} disabled={dose === 0} onConfirm={confirm}>
      <TwoWheels
        sign=","
        columns={[
          {
            items: wholes,
            accessibilityLabel: Localized.strings.adherence.pickers.whole,
            onChange: setWhole,
          },
          {
            items: fractions,
            accessibilityLabel: Localized.strings.adherence.pickers.parts,
            onChange: setFraction,
          },
        ]}
      />
    </PickerSheet>
  );
}
