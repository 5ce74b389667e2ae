import { useReducer } from 'react';
import { View } from 'react-native';
import { CardLink, CodeError } from './CardParts';
import { CardText } from './CardText';
import { CountDown } from './CountDown';
import { genericReducer } from './genericReducer';
import type { CardStyles } from './styles';
import { emptyToken, Tokenizer } from './Tokenizer';

interface TokenCatcherProps {
  styles: CardStyles;
  phoneNumber: string;
  /** Seconds until another code may be asked for */
  tokenExpiration: number;
  isLoading: boolean;
  /** Whether the code was accepted */
  onTokenCompleted: (code: string) => Promise<boolean>;
  /** Whether another code is on its way */
  onResendRequest: () => Promise<boolean>;
  onIncidentRequest: () => void;
}

const initial = {
  hasError: false,
  resendEnabled: false,
  timerIteration: 0,
  isSent: false,
  token: emptyToken,
};

/** Takes the code that came by SMS. */
export function TokenCatcher({
  styles,
  phoneNumber,
  tokenExpiration,
  isLoading,
  onTokenCompleted,
  onResendRequest,
  onIncidentRequest,
}: TokenCatcherProps) {
  const [state, dispatch] = useReducer(genericReducer<typeof initial>, initial);
  const { hasError, resendEnabled, timerIteration, isSent, token } = state;

  const change = (next: string[]) =>
    dispatch({ type: 'batch', payload: { token: next, hasError: hasError && next.every(Boolean) } });

  const send = async (code: string) => {
    if (isSent) return;
    dispatch({ type: 'isSent', payload: true });
    const isRight = await onTokenCompleted(code);
    const refused = { hasError: true, token: emptyToken };
    dispatch({ type: 'batch', payload: { isSent: false, ...(!isRight && refused) } });
  };

  const resend = async () => {
    dispatch({ type: 'resendEnabled', payload: false });
    if (!(await onResendRequest())) return;
    dispatch({ type: 'batch', payload: { token: emptyToken, timerIteration: timerIteration + 1 } });
  };

  return (
    <View style={{ gap: 8, marginTop: 12 }}>
      <CardText bold size={14} style={styles.commonText}>
        {phoneNumber}
      </CardText>
      <CardLink
        styles={styles}
        text="Não conheço esse número"
        disabled={isLoading}
        onPress={onIncidentRequest}
      />
      <Tokenizer
        styles={styles}
        value={token}
        hasError={hasError}
        isLoading={isLoading}
        onValueChange={change}
        onCompleted={code => void send(code)}
      />
      <CodeError styles={styles} text={hasError && !isLoading ? 'O código está incorreto' : undefined} />
      <CardText style={styles.commonText}>
        {tokenExpiration ? (
          <CountDown
            key={timerIteration}
            seconds={tokenExpiration}
            onExpired={() => dispatch({ type: 'resendEnabled', payload: true })}
          />
        ) : (
          'N/D'
        )}
        {' para solicitar outro código'}
      </CardText>
      <CardLink
        styles={styles}
        text="Reenviar código"
        disabled={!resendEnabled}
        onPress={() => void resend()}
      />
    </View>
  );
}
