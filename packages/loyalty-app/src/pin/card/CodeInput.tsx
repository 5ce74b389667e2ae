import { use, useEffect, useEffectEvent, useState } from 'react';
import { getEnv } from './environment';
import { createDefaultHeaders, readAnswer, validateAuthCode, withCredentials } from './service';
import { useDarkModeStatus, useMergedStyles } from './styles';
import { emptyToken, Tokenizer } from './Tokenizer';
import { type CardConfiguration, useConfiguration, ZoltInternalContext } from './ZoltContext';

export interface CodeInputProps extends CardConfiguration {
  adaptiveDark?: boolean;
  /** Of the code that was sent; a `PinViewer` in the same flow has told it already. */
  transactionId?: string;
  onSuccess: (pin: string) => void;
  onError: (info: { unauthorized: boolean }) => void;
  onExceededTries: (retryAfter: number) => void;
  onCodeExpired: () => void;
  onInput?: (digits: string[]) => void;
  onInputComplete?: (code: string) => void;
  onLoadingChange?: (isLoading: boolean) => void;
}

/** Takes the code that came by SMS, and gives the PIN for it. */
export function CodeInput({
  adaptiveDark,
  transactionId,
  onSuccess,
  onError,
  onExceededTries,
  onCodeExpired,
  onInput,
  onInputComplete,
  onLoadingChange,
  ...own
}: CodeInputProps) {
  const { environment, credentials, memberNumber, styles, darkStyles } = useConfiguration(own, [
    'credentials',
    'memberNumber',
  ]);
  const shared = use(ZoltInternalContext);
  const merged = useMergedStyles(styles, darkStyles, useDarkModeStatus(adaptiveDark));
  const [token, setToken] = useState(emptyToken);
  const [hasError, setHasError] = useState(false);
  const [isLoading, setIsLoading] = useState(false);

  const tellLoading = useEffectEvent((isRunning: boolean) => onLoadingChange?.(isRunning));
  useEffect(() => tellLoading(isLoading), [isLoading]);

  const change = (next: string[]) => {
    if (!next.every(Boolean)) setHasError(false);
    onInput?.(next);
    setToken(next);
  };

  const send = async (code: string) => {
    onInputComplete?.(code);
    setIsLoading(true);
    const exchange = await validateAuthCode(
      { code, memberNumber, transactionId: transactionId ?? shared?.state.transactionId ?? '' },
      withCredentials(createDefaultHeaders(), credentials),
      getEnv(environment),
    );
    const answer = await readAnswer(exchange);
    setIsLoading(false);
    if (answer.kind === 'pin') {
      shared?.update({ type: 'set:pin', payload: answer.pin });
      onSuccess(answer.pin);
    } else if (answer.kind === 'tooManyTries') onExceededTries(answer.retryAfter);
    else if (answer.kind === 'expiredCode') onCodeExpired();
    else {
      onError({ unauthorized: exchange[0]?.status === 401 });
      setHasError(true);
    }
  };

  return (
    <Tokenizer
      styles={merged}
      value={token}
      hasError={hasError}
      isLoading={isLoading}
      onValueChange={change}
      onCompleted={code => void send(code)}
    />
  );
}
