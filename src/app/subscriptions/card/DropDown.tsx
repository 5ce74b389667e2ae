import { useState } from 'react';
import { CartItemQtySelectField } from '~/app/components/quantity-field';
import { Localized } from '~/app/core/texts';

interface DropDownProps {
  max: number;
  disabled: boolean;
  onValueChange: (quantity: number) => void;
  testID: string;
}

/** How many units come each time. */
export function DropDown({ max, disabled, onValueChange, testID }: DropDownProps) {
  const [quantity, setQuantity] = useState(1);
  return (
    <CartItemQtySelectField
      isShort
      value={quantity}
      max={max}
      disabled={disabled}
      testID={testID}
      accessibilityLabel={Localized.strings.subscriptions.quantity}
      shouldAllowQtyChange={async value => value > 0}
      onValueChange={value => {
        setQuantity(value);
        onValueChange(value);
      }}
    />
  );
}
