import { useCountdown } from '@zq-bc/ports';
import { useRef, useState } from 'react';
import { goBack, navigate } from '../../core/navigation';
import type { FraudInfo } from '../../core/protectedRequest';
import { isStandAlone } from '../../core/settings';
import { PIN_ORIGIN_PREFIX } from '../../pin/pinVerdict';
import { useFraud } from '../../providers/FraudProvider';
import { useUser } from '../../providers/UserProvider';
import type { CodeCheck } from './useHeldRequest';

const SECONDS_TO_NEXT_CODE = 60;
const SECONDS_BLOCKED = 300;

export type Channel = 'sms' | 'call';

const contextNames: Record<string, string | undefined> = { p2p: 'P2P', redemption: 'RESGATE' };

/** Tells the programme what the code is for. */
function integrationContext(origin: string): string | undefined {
  const name = contextNames[origin];
  if (name) return `${isStandAlone() ? 'APP' : 'EMBEDDED'}_${name}`;
  return isStandAlone() && origin.startsWith(PIN_ORIGIN_PREFIX) ? 'APP_PINCODE' : undefined;
}

const hasNoTryLeft = ({ passcodeAttemptsLeft, interval }: CodeCheck) =>
  Number.parseInt(String(passcodeAttemptsLeft), 10) === 0 || Boolean(interval);

/** How it stands with the member's code: which one counts, whether they may type it, and when they may have another. */
export function useCodeCheck(fraudInfo: FraudInfo, isInFront: () => boolean) {
  const { sendFraudAnalyze } = useFraud();
  const { user, showFraud } = useUser();
  const [check, setCheck] = useState<CodeCheck>(fraudInfo);
  const [channel, setChannel] = useState<Channel>('sms');
  const [isBlocked, setIsBlocked] = useState(() => hasNoTryLeft(fraudInfo));
  // The choice of the channel holds on to an earlier drawing's operation.
  const isBlockedNow = useRef(isBlocked);
  const [waitSeconds, restart] = useCountdown(
    isBlocked ? fraudInfo.unlockIn || fraudInfo.interval || SECONDS_BLOCKED : SECONDS_TO_NEXT_CODE,
  );

  const setBlocked = (value: boolean) => {
    isBlockedNow.current = value;
    setIsBlocked(value);
  };

  /** Goes on with what the programme has answered. */
  const follow = (next: CodeCheck, seconds = next.unlockIn || SECONDS_BLOCKED) => {
    setCheck(held => ({
      token: next.token || held.token,
      transactionID: next.transactionID || held.transactionID,
    }));
    if (!hasNoTryLeft(next)) return;
    setBlocked(true);
    restart(seconds);
  };

  const resendCode = async (wanted: Channel, closesChoice = false): Promise<void> => {
    setChannel(wanted);
    if (closesChoice) goBack();
    if (isBlockedNow.current) return;
    restart(SECONDS_TO_NEXT_CODE);
    const isNoMember = user.StatusCode !== 'ORA_MEM_STATUS_ACTIVE';
    const answer = await sendFraudAnalyze(
      !isStandAlone() && isNoMember,
      fraudInfo.token,
      fraudInfo.transactionID,
      wanted,
      integrationContext(fraudInfo.fraudValidationOrigin),
    );
    if (answer && !answer.fraud) follow(answer, SECONDS_BLOCKED);
    else if (isInFront()) answer ? showFraud() : navigate('ErrorStatus');
  };

  return { check, channel, isBlocked, waitSeconds, follow, unblock: () => setBlocked(false), resendCode };
}
