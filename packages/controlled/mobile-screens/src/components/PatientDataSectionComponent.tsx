import { TextField } from '@zq-bc/design-system';
import { BrandText, useRefInject } from '@zq-bc/ports';
import { use, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { PatientDataErrorContext } from '../contexts';
import { Heading } from './texts';

/** Eight digits are a date; fewer stay as they are. */
export const maskBirthdate = (text: string): string =>
  text.replace(/\D/g, '').replace(/(\d{2})(\d{2})(\d{4})/, '$1/$2/$3');

/** Who the prescription is for. */
export function PatientDataSectionComponent() {
  const controller = useRefInject('PatientDataController');
  const errors = use(PatientDataErrorContext);
  const [birthdate, setBirthdate] = useState('');
  const changeBirthdate = (text: string) => {
    const masked = maskBirthdate(text);
    setBirthdate(masked);
    controller.onBirthdateChanged(masked);
  };
  return (
    <View style={styles.section}>
      <Heading>Dados da receita</Heading>
      <BrandText>
        Caso você possua autorizações ou outros receituários, adicione outra receita no seu pedido.
      </BrandText>
      <TextField
        fullWidth
        label="Nome do paciente"
        error={Boolean(errors?.nameErrorMessage)}
        errorMessage={errors?.nameErrorMessage}
        onChangeText={text => controller.onNameChanged(text)}
      />
      <TextField
        fullWidth
        label="Data do nascimento"
        keyboardType="numeric"
        maxLength={10}
        value={birthdate}
        error={Boolean(errors?.birthdateErrorMessage)}
        errorMessage={errors?.birthdateErrorMessage}
        onChangeText={changeBirthdate}
      />
    </View>
  );
}

const styles = StyleSheet.create({ section: { gap: 16 } });
