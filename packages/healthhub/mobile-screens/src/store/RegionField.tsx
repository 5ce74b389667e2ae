import { BottomSheet, FieldButton, ListItem } from '@zq-bc/design-system';
import { Loaded, ScreenTitle } from '@zq-bc/ports';
import type { StoreRegionOption } from '@zq-bc-healthhub/business-impl/contracts';
import { useState } from 'react';

interface RegionFieldProps {
  label: string;
  value: string;
  disabled?: boolean;
  load: () => Promise<readonly StoreRegionOption[]>;
  empty: string;
  onChange: (value: string) => void;
}

/** Asks for a state, a city or a district, which are fetched when the field is opened. */
export function RegionField({ label, value, disabled, load, empty, onChange }: RegionFieldProps) {
  const [isOpen, setOpen] = useState(false);
  return (
    <>
      <FieldButton
        label={label}
        value={value}
        disabled={disabled}
        expanded={isOpen}
        onPress={() => setOpen(true)}
      />
      {isOpen && (
        <BottomSheet show accessibilityLabel={label} onClose={() => setOpen(false)}>
          <ScreenTitle>{label}</ScreenTitle>
          <Loaded load={load} empty={empty}>
            {options =>
              options.map(option => {
                const press = () => {
                  setOpen(false);
                  onChange(option.value);
                };
                return (
                  <ListItem
                    key={option.value}
                    label={option.label}
                    radioProps={{ selected: option.value === value, onPress: press }}
                    onPress={press}
                  />
                );
              })
            }
          </Loaded>
        </BottomSheet>
      )}
    </>
  );
}
