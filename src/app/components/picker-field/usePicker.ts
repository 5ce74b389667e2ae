import { use, useEffect, useRef, useState } from 'react';
import { FormFieldContext } from '../form';

export type PickerValue = string | number;

export interface PickerItem {
  value: PickerValue;
  label: string;
}

export interface PickerOwner {
  items: readonly PickerItem[];
  value?: PickerValue | null;
  initialValue?: PickerValue | null;
  onValueChange?: (value: PickerValue) => void;
}

/** Values are compared as text: a saved "1" finds the entry 1. */
const findItem = (items: readonly PickerItem[], value: unknown) =>
  value === undefined || value === null
    ? undefined
    : items.find(item => String(item.value) === String(value));

/** Screens build their lists anew at every drawing; only one with other entries is a new list. */
const hasSameValues = (some: readonly PickerItem[], others: readonly PickerItem[]) =>
  some.length === others.length && some.every(({ value }, place) => value === others[place]?.value);

const lastValue = (items: readonly PickerItem[]) => items.at(-1)?.value;

/** The chosen entry, held by the form field, by the owner or by the picker itself. */
export function usePicker({ items, value, initialValue, onValueChange }: PickerOwner) {
  const field = use(FormFieldContext);
  const [own, setOwn] = useState(() => {
    if (initialValue !== undefined && field) {
      throw new Error(
        '<PickerField /> does not accept initialValue inside a <Form.Field>. Use its initialValue instead.',
      );
    }
    if (initialValue !== undefined && value !== undefined) {
      throw new Error(
        'Use either the initialValue prop (uncontrolled),        or the value prop (controlled), but not both',
      );
    }
    return initialValue ?? value;
  });
  const ownerValue = value === undefined ? own : value;
  const chosen = findItem(items, field ? field.value || value : ownerValue);

  const earlier = useRef({ last: items, offered: items });
  useEffect(() => {
    const { last, offered } = earlier.current;
    earlier.current = { last: items, offered: items.length > 0 ? items : offered };
    if (!field || items.length === 0 || offered.length === 0 || hasSameValues(offered, items)) return;
    const isGone = Boolean(field.value) && !findItem(items, field.value);
    const endsOtherwise = last.length > 0 && lastValue(last) !== lastValue(items);
    if (isGone || endsOtherwise) {
      field.onValueChange('', '');
      field.clearErrors();
    }
  }, [items, field]);

  /** Takes a choice, as the system's picker reports it. */
  const accept = (reported: PickerValue): PickerItem | undefined => {
    const item = findItem(items, reported);
    if (!item) return;
    onValueChange?.(item.value);
    field?.onValueChange(item.value, item.label);
    setOwn(item.value);
    return item;
  };
  return { field, chosen, accept };
}
