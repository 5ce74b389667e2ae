/*
 * Draws the basket button with the number of items that the cart controller reports, and opens the
 * cart when pressed.
 */
import { Button } from '@zq-bc/design-system';
import { type CartButtonState, useRefInject } from '@zq-bc/ports';
import { useEffect, useState } from 'react';

export function CartButtonComponent() {
  const cart = useRefInject('CartButtonController');
  const navigation = useRefInject('CartNavigation');
  const [state, setState] = useState<CartButtonState>();
  // Subscribes before loading, so the first answer finds a listener.
  useEffect(() => {
    const stop = cart.subscribe(setState);
    void cart.onLoad();
    return stop;
  }, [cart]);
  // A count of 0 is read out like a count not yet known, as plain "Abrir cesta".
  return (
    <Button
      styleType="notification-with-quantity"
      kind="basket"
      quantity={state?.count}
      testID="btn_Cesta"
      accessibilityLabel={state?.count ? `Abrir cesta, ${state.label} itens` : 'Abrir cesta'}
      onPress={() => navigation.navigate()}
    />
  );
}
