import { Button } from '@zq-bc/design-system';
import { useTask } from '@zq-bc/ports';
import type { Offer } from '@zq-bc-offer/business-impl/contracts';

interface SeeProductsButtonProps {
  offer: Offer;
  label: string;
  onPress: () => Promise<void>;
  fullWidth?: boolean;
}

/** However that ends, it can be pressed again. */
export function SeeProductsButton({ offer, label, onPress, fullWidth }: SeeProductsButtonProps) {
  const [isRunning, start] = useTask();
  return (
    <Button
      size="small"
      styleType="conversion-secondary"
      label={label}
      accessibilityLabel={`${label}: ${offer.title}`}
      loading={isRunning}
      fullWidth={fullWidth}
      onPress={() => void start(onPress)}
    />
  );
}
