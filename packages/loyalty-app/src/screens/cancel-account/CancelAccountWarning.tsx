/*
 * Shows the balance that would be lost and leads on to the question about the reason.
 */
import { useBalance } from '../../providers/useBalance';
import type { ScreenProps } from '../../routes/family';
import { CancelNotice } from './CancelNotice';
import { pictures } from './pictures';

/** Says first what the member loses. */
export function CancelAccountWarning({ navigation }: ScreenProps) {
  // Filtering drops an empty balance, so the title reads "Você possui zolt" without a double
  // space.
  const { balanceFormated } = useBalance();
  return (
    <CancelNotice
      picture={pictures.PointsLost}
      title={['Você possui', balanceFormated, 'zolt'].filter(Boolean).join(' ')}
      text="Ao cancelar a sua conta você perderá os pontos já acumulados e a possibilidade de juntar e trocar zolt."
      onContinue={() => navigation.navigate('CancelAccountReason')}
    />
  );
}
