import { useEffect, useState } from 'react';
import { reset } from '../../core/navigation';
import { tourStorage } from '../../core/tourStorage';
import { useStatusBarColor } from '../../kit/StatusBarProvider';
import { useUser } from '../../providers/UserProvider';
import { loadBalance } from '../../store/balance';
import { dispatch, useSelector } from '../../store/store';

const LAST = 4;

/** Four elements are lit one after the other; then a card leads on. */
export function useTour() {
  /** 0 when the tour is over */
  const [step, setStep] = useState(1);
  const { user, getUser } = useUser();
  const { MemberNumber } = user;
  const { balanceFormated } = useSelector(state => state.balance);
  useStatusBarColor('rgba(0,0,0,0.4)');

  useEffect(() => void getUser(), [getUser]);
  useEffect(() => {
    if (MemberNumber) dispatch(loadBalance(MemberNumber));
  }, [MemberNumber]);

  const handleLeaveTutorial = () => setStep(0);
  const handleNextStep = () => setStep(step === LAST ? 0 : step + 1);

  async function handleModalOnPress(): Promise<void> {
    try {
      await tourStorage().setItem('true');
      reset({ index: 0, routes: [{ name: 'JoinZolt' }] });
    } catch {
      // The button can be pressed again.
    }
  }

  return {
    balanceFormated,
    /** For the box of a step */
    boxOf: (number: number) => ({
      isFocused: step === number,
      next: handleNextStep,
      leaveTutorial: handleLeaveTutorial,
    }),
    /** For the card at the end */
    end: { visibility: step === 0, handlePress: handleModalOnPress },
  };
}
