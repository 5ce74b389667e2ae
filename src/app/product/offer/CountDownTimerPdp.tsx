import { CountDownTimer } from '~/app/components/count-down-timer';
import { VBox } from '~/app/components/layout';

/** How long the flash offer still lasts that led to the product. */
export function CountDownTimerPdp({ expiration }: { expiration?: string }) {
  if (!expiration) return null;
  return (
    <VBox bgColor style={{ paddingTop: 16 }}>
      <CountDownTimer showOnlyCountDown hideTitle date={expiration} />
    </VBox>
  );
}
