import { use, useState } from 'react';
import { PinViewerDisplay } from './PinViewerDisplay';
import type { Challenge } from './service';
import { useDarkModeStatus, useMergedStyles } from './styles';
import { askFromDevice } from './useDNA';
import { type CardConfiguration, useConfiguration, ZoltInternalContext } from './ZoltContext';

export interface PinViewerProps extends CardConfiguration {
  adaptiveDark?: boolean;
  /** Known beforehand */
  pin?: string;
  pinVisible?: boolean;
  /** Stands in for the device's own fingerprint. */
  dna?: string;
  onError: () => void;
  onExceededTries: (retryAfter: number) => void;
  /** A code has gone out; `CodeInput` takes it. */
  onAuth: (challenge: Challenge) => void;
  onLoadingChange?: (isLoading: boolean) => void;
}

/** The PIN, shown when the member presses the eye. */
export function PinViewer({
  adaptiveDark,
  pin: knownPin,
  pinVisible = false,
  dna,
  onError,
  onExceededTries,
  onAuth,
  onLoadingChange,
  ...own
}: PinViewerProps) {
  const { environment, credentials, memberNumber, styles, darkStyles } = useConfiguration(own, [
    'environment',
    'credentials',
    'memberNumber',
  ]);
  const shared = use(ZoltInternalContext);
  const merged = useMergedStyles(styles, darkStyles, useDarkModeStatus(adaptiveDark));
  const [pin, setPin] = useState(knownPin || shared?.state.pin);
  const [isVisible, setIsVisible] = useState(pinVisible);
  const [isLoading, setIsLoading] = useState(false);

  const load = (isRunning: boolean) => {
    setIsLoading(isRunning);
    onLoadingChange?.(isRunning);
  };

  const show = async () => {
    if (isVisible || pin) {
      setIsVisible(!isVisible);
      return;
    }
    load(true);
    const answer = await askFromDevice({ credentials, memberNumber, environment, dna });
    load(false);
    if (answer.kind === 'pin') {
      shared?.update({ type: 'set:pin', payload: answer.pin });
      setPin(answer.pin);
      setIsVisible(true);
    } else if (answer.kind === 'challenge') {
      shared?.update({ type: 'set:transaction', payload: answer.challenge.transactionId });
      onAuth(answer.challenge);
    } else if (answer.kind === 'tooManyTries') onExceededTries(answer.retryAfter);
    else onError();
  };

  return (
    <PinViewerDisplay
      styles={merged}
      pin={pin}
      isVisible={isVisible}
      isLoading={isLoading}
      onVisibilityRequest={() => void show()}
    />
  );
}
