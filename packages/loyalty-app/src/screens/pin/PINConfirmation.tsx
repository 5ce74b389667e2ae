import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useId, useRef, useState } from 'react';
import type { TextInputInstance } from 'react-native';
import { goBack } from '../../core/navigation';
import { FieldMessage } from '../../kit/FieldMessage';
import { useKeyboardVisibility } from '../../kit/useKeyboardVisibility';
import { usePinContext } from '../../pin/PinProvider';
import { PIN_LENGTH, validatePassword } from '../../pin/pinRules';
import { isPreviousPasswordError, useCreatePin } from '../../pin/useCreatePin';
import type { ScreenProps } from '../../routes/family';
import { PINInput } from './PINInput';
import { PINPage } from './PINPage';
import { PINWaiting } from './PINWaiting';
import { usePINSafety } from './usePINSafety';

/** Takes the new PIN once more, and saves it as soon as it is the same. */
export function PINConfirmation({ route, navigation }: ScreenProps<{ password: string }>) {
  const { password } = route.params;
  const { hasPin, setHasPin } = usePinContext();
  const { isInFront, outcomes } = usePINSafety({ route, navigation });
  const { isKeyboardVisible, dismissKeyboard } = useKeyboardVisibility();
  const [pin, setPin] = useState('');
  const input = useRef<TextInputInstance>(null);
  const messageId = useId();
  const action = hasPin ? 'update' : 'create';

  const { createPin, status } = useCreatePin({
    ...outcomes,
    onSuccess() {
      setHasPin(true);
      if (isInFront()) navigation.navigate('PINSuccess', { action });
    },
    onError(message) {
      if (!isInFront()) return;
      const startAgain = () => navigation.popTo('PINCreate', { reset: true });
      const onPress = isPreviousPasswordError(message) ? startAgain : goBack;
      navigation.navigate('PINError', { message, onPress });
    },
  });
  const isSending = status === 'loading';

  useFocusEffect(
    useCallback(() => {
      if (!isSending) input.current?.focus();
    }, [isSending]),
  );

  const compare = (confirmPassword: string) => {
    if (!validatePassword({ previousPassword: password, confirmPassword })) return;
    void createPin({ pin: password, action });
    setPin('');
    dismissKeyboard();
  };

  if (isSending) return <PINWaiting />;
  const isWrong = pin.length === PIN_LENGTH && pin !== password;
  const message = isWrong ? 'As senhas não coincidem.' : undefined;
  return (
    <PINPage heading="Confirme sua senha abaixo" hasError={isWrong} isKeyboardVisible={isKeyboardVisible}>
      <PINInput
        inputRef={input}
        inputValue={pin}
        setInputValue={setPin}
        maxLength={PIN_LENGTH}
        hasError={isWrong}
        onInputValueFilled={compare}
        description={{ id: messageId, text: message }}
      />
      <FieldMessage id={messageId} message={message} />
    </PINPage>
  );
}
