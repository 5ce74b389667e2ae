import { CardAction, type CardActionProps } from './CardAction';
import type { Challenge } from './service';
import { hostCustomizable } from './styles';
import { askFromDevice } from './useDNA';
import { type CardConfiguration, useConfiguration } from './ZoltContext';

export interface ResendCodeProps extends CardActionProps, Omit<CardConfiguration, 'styles' | 'darkStyles'> {
  /** Stands in for the device's own fingerprint. */
  dna?: string;
  onSuccess: (challenge: Challenge) => void;
  onError: () => void;
  onTooManyRequests?: (retryAfter: number) => void;
  onLoadingChange?: (isLoading: boolean) => void;
}

/** Has another code sent. */
export function ResendCode({
  children,
  style = hostCustomizable.disabledText,
  disabled,
  dna,
  onSuccess,
  onError,
  onTooManyRequests,
  onLoadingChange,
  ...own
}: ResendCodeProps) {
  const { environment, credentials, memberNumber } = useConfiguration(own, [
    'credentials',
    'memberNumber',
    'environment',
  ]);

  const resend = async () => {
    onLoadingChange?.(true);
    const answer = await askFromDevice({ credentials, memberNumber, environment, dna });
    onLoadingChange?.(false);
    if (answer.kind === 'challenge') onSuccess(answer.challenge);
    else if (answer.kind === 'tooManyTries' && onTooManyRequests) onTooManyRequests(answer.retryAfter);
    else onError();
  };

  return (
    <CardAction style={style} disabled={disabled} onPress={() => void resend()}>
      {children}
    </CardAction>
  );
}
