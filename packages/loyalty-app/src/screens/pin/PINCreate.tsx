import { Announced } from '@zq-bc/design-system';
import { useEffect, useId, useState } from 'react';
import { View } from 'react-native';
import { Button } from '../../kit/Button';
import { Text } from '../../kit/Text';
import { useKeyboardVisibility } from '../../kit/useKeyboardVisibility';
import { PIN_LENGTH, validatePIN } from '../../pin/pinRules';
import { useUser } from '../../providers/UserProvider';
import type { ScreenProps } from '../../routes/family';
import { useBackButton } from '../../routes/useBackButton';
import { PINInput } from './PINInput';
import { PINPage } from './PINPage';

/** Takes a new PIN, and says at once what it lacks. */
export function PINCreate({ route, navigation }: ScreenProps<{ reset?: boolean } | undefined>) {
  const { DateOfBirth, CPF_c, Phone_c } = useUser().user;
  const { isKeyboardVisible, dismissKeyboard } = useKeyboardVisibility();
  const [pin, setPin] = useState('');
  const [check, setCheck] = useState<ReturnType<typeof validatePIN>>();
  const requirementsId = useId();
  const hasError = check !== undefined && (check.hasNumericError || check.hasUserPersonalError);
  const isValid = check !== undefined && !hasError;

  const leave = () => navigation.navigate('Home');
  useBackButton(leave);

  useEffect(() => {
    if (!route.params?.reset) return;
    setPin('');
    setCheck(undefined);
  }, [route.params]);

  const judge = (value: string) => {
    const next = validatePIN(value, { birthday: DateOfBirth, cpf: CPF_c, phone: Phone_c });
    setCheck(next);
    if (!next.hasNumericError && !next.hasUserPersonalError) dismissKeyboard();
  };

  const requirements = [
    ['-Diferente dos dados pessoais', check?.hasUserPersonalError],
    ['-Sem números iguais ou sequenciais', check?.hasNumericError],
  ] as const;

  return (
    <PINPage
      heading="Crie sua senha abaixo"
      hasError={hasError}
      isKeyboardVisible={isKeyboardVisible}
      onLeave={leave}
      foot={
        isValid &&
        !isKeyboardVisible && (
          <Button
            text="Continuar"
            buttonBackgroundColor="green"
            onPress={() => navigation.navigate('PINConfirmation', { password: pin })}
          />
        )
      }
    >
      <PINInput
        inputValue={pin}
        setInputValue={setPin}
        maxLength={PIN_LENGTH}
        hasError={hasError}
        onInputValueFilled={judge}
        onInputValueUnfilled={() => setCheck(undefined)}
        description={{ id: requirementsId, text: requirements.map(([text]) => text).join('. ') }}
      />
      <Announced isChange>
        <View id={requirementsId}>
          {isValid ? (
            <Text type="body2" align="center" colorName="primaryDark">
              Show! Você cumpriu todos os requisitos da senha.
            </Text>
          ) : (
            requirements.map(([text, isMissed]) => (
              <Text key={text} type="body2" bold={isMissed} colorName={isMissed ? 'error' : 'secondary'}>
                {text}
              </Text>
            ))
          )}
        </View>
      </Announced>
    </PINPage>
  );
}
