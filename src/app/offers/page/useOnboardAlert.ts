import { useEffect, useState } from 'react';
import { Container } from '~/app/core/container';
import { captureException } from '~/app/core/logging';
import { LocalDataSource } from '~/app/core/storage';

const HIDE_ZIVO_ONBOARD_ALERT = 'hideZivoOnboardAlert';

/** Whether customers still have to be told how offers work, and what is called when they have been. */
export function useOnboardAlert(): [isShown: boolean, close: () => void] {
  const [isShown, setShown] = useState(false);
  useEffect(() => {
    void Container.get(LocalDataSource)
      .get<boolean>(HIDE_ZIVO_ONBOARD_ALERT)
      .then(isHidden => setShown(!isHidden));
  }, []);
  const close = () => {
    setShown(false);
    Container.get(LocalDataSource).set(HIDE_ZIVO_ONBOARD_ALERT, true).catch(captureException);
  };
  return [isShown, close];
}
