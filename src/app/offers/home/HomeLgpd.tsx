import { useEffect, useEffectEvent, useState } from 'react';
import { later } from '~/app/components/later';
import { GlobalAddressProvider } from '~/app/core/address';
import { Container } from '~/app/core/container';
import { captureException } from '~/app/core/logging';
import { useVisitEffect } from '~/app/core/page';
import { useContainer } from '~/app/core/StateContainer';
import { useCustomer } from '~/app/core/session';
import { LocalDataSource } from '~/app/core/storage';
import { onBackButton } from '~/platform/backButton';
import { consentNames, LgpdProvider } from '../consent/LgpdProvider';

const NEVER_AGAIN = '@Lgpd:neverToAppearAgain';

const HomeLgpdModal = later(() => import('../consent/HomeLgpdModal').then(module => module.HomeLgpdModal));

/** Reads the customer's consents at each visit of the page: what the app may show them follows from these. */
export function useConsents(): void {
  const customerId = useCustomer()?.id;
  useVisitEffect(() => {
    if (customerId) Container.get(LgpdProvider).getClientLgpd().catch(captureException);
  }, [customerId]);
}

/** Invites the customer once to look at their consents, when they have been read. */
export function HomeLgpd() {
  const isLogged = Boolean(useCustomer());
  const error = useContainer(LgpdProvider, state => state.resultLGPD.error);
  return isLogged && error === '' ? <Invitation /> : null;
}

function Invitation() {
  const isMandatory = useContainer(LgpdProvider, state => state.lgpdIsMandatory);
  const [isVisible, setVisible] = useState(false);

  useVisitEffect(() => {
    const storage = Container.get(LocalDataSource);
    const address = Container.get(GlobalAddressProvider);
    let isInFront = true;
    const open = async () => {
      const isSeen = await storage.get<boolean>(NEVER_AGAIN);
      // The address bar's hint comes first. When that has been closed, the page is in front once more.
      const isHintSeen = await address.getHasGlobalAddressTooltipDisplayed();
      const isHintDue = !isHintSeen && address.isGlobalAddressEnabled() && address.isZipcodeAllowed();
      if (isSeen || isHintDue || !isInFront) return;
      address.isTooltipHeld = true;
      await storage.set(NEVER_AGAIN, true);
      setVisible(true);
    };
    open().catch(captureException);
    return () => {
      isInFront = false;
      address.isTooltipHeld = false;
    };
  });

  /** Who has to answer can't go around it. */
  const remind = useEffectEvent(() => {
    const answers = Container.get(LgpdProvider).state.resultLGPD.success ?? {};
    if (consentNames.some(name => !answers[name])) setVisible(true);
    return false;
  });
  useEffect(() => (isMandatory ? onBackButton(() => remind()) : undefined), [isMandatory]);

  return isVisible && <HomeLgpdModal isMandatory={isMandatory} onClose={() => setVisible(false)} />;
}
