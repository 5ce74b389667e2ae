import { Button, Link, ListItem } from '@zq-bc/design-system';
import { BrandText, InDoubtError, messageFor, Rows, useRefInject, useSubmission } from '@zq-bc/ports';
import { useState } from 'react';
import { Linking, StyleSheet, View } from 'react-native';
import { Step } from '../widgets/Step';

/** Asks for the consent to use everybody's data, and books. */
export function PrivacyWarningScreen() {
  const controller = useRefInject('PrivacyWarningController');
  const policy = useRefInject('EnvironmentConfig').getByKey('PRIVACY_POLICY_URL');
  const [hasAgreed, setAgreed] = useState(false);
  const [failure, setFailure] = useState('');
  const [isInDoubt, setInDoubt] = useState(false);
  const [isBooking, submit] = useSubmission();
  const toggle = () => setAgreed(!hasAgreed);
  const book = async () => {
    setFailure('');
    await controller.continue().catch(error => {
      setFailure(messageFor(error));
      setInDoubt(error instanceof InDoubtError);
    });
  };
  return (
    <Step
      controller={controller}
      title="Aviso de privacidade"
      next={{ disabled: !hasAgreed, loading: isBooking, onPress: () => void submit(book) }}
    >
      <BrandText>
        Usamos nome, CPF, e-mail e celular para confirmar o agendamento, atender cada pessoa na loja e guardar
        o registro do serviço pelo prazo que a lei exige.
      </BrandText>
      <View style={styles.link}>
        <Link text="Ler a política de privacidade" onPress={() => void Linking.openURL(policy)} />
      </View>
      <Rows>
        <ListItem
          label="Li e concordo com o uso dos dados de todas as pessoas deste agendamento."
          checkboxProps={{ checked: hasAgreed, onChange: toggle }}
          onPress={toggle}
        />
      </Rows>
      {failure !== '' && (
        <BrandText isStrong role="alert" color="colors.globalFeedbackNegative500">
          {failure}
        </BrandText>
      )}
      {/* Whoever may have been booked would be so twice. */}
      {failure !== '' && !isInDoubt && (
        <Button
          fullWidth
          styleType="secondary"
          label="Escolher outro horário"
          disabled={isBooking}
          onPress={() => controller.chooseOtherHours()}
        />
      )}
    </Step>
  );
}

/** Its own room stands out, so that its text is in line with the others. */
const styles = StyleSheet.create({ link: { marginLeft: -8 } });
