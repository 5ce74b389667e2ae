import { useRef } from 'react';
import { ScrollView, type TextInputInstance, View } from 'react-native';
import { Button } from '../../kit/Button';
import { ScreenTitle } from '../../kit/ScreenTitle';
import { Text } from '../../kit/Text';
import { TextField, type TextFieldProps } from '../../kit/TextField';
import { useMain } from '../../providers/MainProvider';
import type { ScreenProps } from '../../routes/family';
import { Waiting } from '../../routes/Waiting';
import type { FormValues } from './formValidation';
import { HeaderOnboarding } from './HeaderOnboarding';
import { PartnerClubs } from './PartnerClubs';
import { useRegisterForm } from './useRegisterForm';

const masked = (mask: string): TextFieldProps => ({
  type: 'custom',
  options: { mask },
  inputMode: 'numeric',
});

const fields: [name: keyof FormValues, props: TextFieldProps][] = [
  ['name', { label: 'Nome', autoComplete: 'given-name', autoCapitalize: 'words' }],
  ['lastName', { label: 'Sobrenome', autoComplete: 'family-name', autoCapitalize: 'words' }],
  ['dateOfBirthday', { label: 'Data de nascimento', placeholder: 'DD/MM/AAAA', ...masked('99/99/9999') }],
  [
    'phone',
    {
      label: 'Celular',
      placeholder: '(00) 00000-0000',
      autoComplete: 'tel-national',
      ...masked('(99) 99999-9999'),
    },
  ],
  ['email', { label: 'E-mail', inputMode: 'email', autoComplete: 'email', autoCapitalize: 'none' }],
  ['cep', { label: 'CEP', placeholder: '00000-000', type: 'zip-code', inputMode: 'numeric' }],
];

const cpfField: (typeof fields)[number] = ['cpf', { label: 'CPF', type: 'cpf', inputMode: 'numeric' }];

/** Asks whoever joins the programme who they are. */
export function RegisterForm({ navigation }: ScreenProps) {
  const { values, problems, change, submit, isLoading, isChecking } = useRegisterForm(() =>
    navigation.isFocused(),
  );
  const { memberNumberContext } = useMain();
  const shownFields = memberNumberContext ? fields : [cpfField, ...fields];
  const inputs = useRef<(TextInputInstance | null)[]>([]);

  const goOn = async () => {
    const found = await submit();
    const firstWrong = shownFields.findIndex(([name]) => found[name]);
    inputs.current[firstWrong]?.focus();
  };

  return (
    <View style={{ flex: 1 }}>
      <HeaderOnboarding />
      {isLoading ? (
        <Waiting />
      ) : (
        <ScrollView
          keyboardShouldPersistTaps="handled"
          showsVerticalScrollIndicator={false}
          contentContainerStyle={{ gap: 24, padding: 16, paddingBottom: 32 }}
        >
          <View style={{ gap: 8 }}>
            <ScreenTitle type="h4" bold>
              Preencha seus dados para participar da Zolt
            </ScreenTitle>
            <Text type="cap1" bold>
              Todos os campos são obrigatórios
            </Text>
          </View>
          {shownFields.map(([name, props], index) => (
            <TextField
              key={name}
              {...props}
              ref={input => {
                inputs.current[index] = input;
              }}
              value={values[name]}
              status={problems[name] ? 'error' : 'default'}
              message={problems[name]}
              onChangeText={text => change(name, text)}
              onSubmitEditing={() =>
                inputs.current[index + 1] ? inputs.current[index + 1]?.focus() : goOn()
              }
            />
          ))}
          <PartnerClubs />
          <Button text="Continuar" loading={isChecking} onPress={() => void goOn()} />
        </ScrollView>
      )}
    </View>
  );
}
