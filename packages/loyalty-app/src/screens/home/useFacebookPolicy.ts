import { useEffect, useEffectEvent, useState } from 'react';
import { storage } from '../../core/storage';
import { useAnalytics } from '../../providers/AnalyticsProvider';
import { useFacebookSDK } from '../../providers/FacebookSDKProvider';
import { useParams } from '../../providers/ParamsProvider';
import { useUser } from '../../providers/UserProvider';

const policyStorage = storage('@facebookPolicy');

/** The question for the member's social data. It is asked once, and only where there is a kit that would use them. */
export function useFacebookPolicy() {
  const { FBSettings } = useParams();
  const { user, updateUser } = useUser();
  const { trackLogEvent } = useAnalytics();
  const facebook = useFacebookSDK();
  const [isRead, setIsRead] = useState(false);
  /** Answered, but the programme hasn't taken it in yet: it may want a code first. */
  const [pending, setPending] = useState<boolean>();

  const read = useEffectEvent(async () => {
    const stored = await policyStorage.getItem().catch(() => undefined);
    if (stored) facebook.setFacebookPolicyStorage(stored);
    setIsRead(true);
  });
  useEffect(() => void read(), []);

  async function keep(accepted: boolean): Promise<void> {
    setPending(undefined);
    if (accepted) await facebook.initializeFBSDK();
    await policyStorage.setItem(String(accepted));
    facebook.setFacebookPolicyStorage(String(accepted));
  }

  const isTakenIn = pending !== undefined && String(user.AcceptFacebookPolicy_c) === String(pending);
  // The next visit asks again when the phone can't keep it.
  const settle = useEffectEvent(() => void keep(pending === true).catch(() => {}));
  useEffect(() => {
    if (isTakenIn) settle();
  }, [isTakenIn]);

  async function handleFacebookPolicyAccept(accepted: boolean): Promise<void> {
    // Hides the question, too.
    facebook.setUpdateFacebookOnce(true);
    void trackLogEvent('home', 'clique:botao:home', 'aceito-politicas-facebook');
    try {
      if ((await updateUser(null, null, null, null, accepted)) === true) await keep(accepted);
      else setPending(accepted);
    } catch {
      // The next visit asks again.
    }
  }

  const hasAnswered = Boolean(
    facebook.updateFacebookOnce || facebook.facebookPolicyStorage || user.AcceptFacebookPolicy_c,
  );
  return {
    isAsking: Boolean(FBSettings && user.StatusCode) && isRead && !hasAnswered,
    handleFacebookPolicyAccept,
  };
}
