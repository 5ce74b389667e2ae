/*
 * Lets the member enter one new value, a radio choice for the gender and a text field for e-mail
 * or phone, as the route's type says. The value lives here, while useProfileUpdate checks it,
 * sends it and navigates afterwards. Its isSaving locks the inputs and goes to the way back as
 * well.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { Button } from '../../kit/Button';
import { Radio } from '../../kit/Radio';
import { Text } from '../../kit/Text';
import { TextField, type TextFieldProps } from '../../kit/TextField';
import { useUser } from '../../providers/UserProvider';
import type { ScreenProps } from '../../routes/family';
import { Page } from '../../routes/Page';
import { useWayBack } from '../../routes/useWayBack';
import { genders } from './profileTexts';
import { useProfileUpdate } from './useProfileUpdate';

type Change = 'email' | 'phone' | 'gender';

/**
 * Gender has no entry because it is chosen from radios. The phone's mask yields text such as "(21)
 * 98877-6655", which useProfileUpdate strips to digits and prefixes with 55.
 */
const fields: Record<Exclude<Change, 'gender'>, TextFieldProps> = {
  email: {
    label: 'Novo e-mail',
    message: 'E-mail inválido ou já cadastrado. Tente novamente.',
    inputMode: 'email',
    autoCapitalize: 'none',
    autoComplete: 'email',
  },
  phone: {
    label: 'Novo celular',
    message: 'Celular inválido ou já cadastrado. Tente novamente.',
    inputMode: 'tel',
    autoComplete: 'tel-national',
    type: 'custom',
    options: { mask: '(99) 99999-9999' },
  },
};

/** Asks for a new e-mail, mobile phone or gender. */
export function UpdateProfileInfo({ route, navigation }: ScreenProps<{ type: Change; title: string }>) {
  const { type, title } = route.params;
  const { Gender_c } = useUser().user;
  // The gender starts at the present one; where that is null nothing is checked and the button
  // stays disabled. E-mail and phone start empty.
  const [value, setValue] = useState(type === 'gender' ? (Gender_c ?? '') : '');
  const { status, isSaving, forgetRefusal, ...updates } = useProfileUpdate(navigation, title);
  const leave = useWayBack(isSaving);

  // The keyboard's submit key calls this too, past the disabled button, so an empty text can get
  // here; the format checks in useProfileUpdate refuse it.
  const save = () => {
    if (type === 'email') return updates.validateAndUpdateEmail(value);
    if (type === 'phone') return updates.validateAndUpdatePhone(value);
    return updates.updateGender(value);
  };
  const change = (text: string) => {
    // Only the e-mail is trimmed, as its check admits no spaces. Clearing the status afterwards
    // keeps an old refusal from standing beside new text.
    setValue(type === 'email' ? text.trim() : text);
    forgetRefusal();
  };

  return (
    <Page
      title={title}
      onLeave={leave}
      foot={
        <Button
          text="Confirmar e continuar"
          disabled={!value}
          loading={isSaving}
          onPress={() => void save()}
        />
      }
    >
      <View style={{ padding: 16, paddingTop: 24 }}>
        {type === 'gender' ? (
          <View role="radiogroup" aria-label="Gênero">
            {Object.entries(genders).map(([gender, label]) => (
              <Radio
                key={gender}
                checked={value === gender}
                disabled={isSaving}
                onPress={() => change(gender)}
              >
                <Text style={{ flex: 1, marginLeft: 12, paddingVertical: 12 }}>{label}</Text>
              </Radio>
            ))}
          </View>
        ) : (
          <TextField
            {...fields[type]}
            autoFocus
            value={value}
            status={status}
            editable={!isSaving}
            onChangeText={change}
            onSubmitEditing={save}
          />
        )}
      </View>
    </Page>
  );
}
