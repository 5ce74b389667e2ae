/*
 * Explains the programme in three steps and sends the customer's request to take part. The button
 * runs `join` through `submit`, which supplies the loading state; a failure becomes a notice in
 * the frame. Success changes nothing in this component itself.
 */
import { Button, Icon } from '@zq-bc/design-system';
import { BrandText, Frame, Illustration, useNotice, useRefInject, useSubmission } from '@zq-bc/ports';
import { StyleSheet, View } from 'react-native';
import { answerOf } from '../answerOf';

/**
 * `as const` keeps each row a tuple of literals, so that an icon's name reaches `Icon` as that
 * exact name and not as any string. Titles also serve as keys below and must differ from each
 * other.
 */
const steps = [
  ['zqicon-person', 'Participe', 'Confirme seus dados e comece a juntar pontos hoje.'],
  ['zqicon-coin-outline', 'Junte', 'Diga seu CPF em cada compra e acompanhe seu saldo aqui.'],
  ['zqicon-tag-percentage', 'Troque', 'Use os pontos em descontos, produtos e serviços.'],
] as const;

/** For customers of whom the programme knows too little: they opt in here and complete their record there. */
export function OldRegisterScreen() {
  const controller = useRefInject('OldRegisterController');
  const [isSending, submit] = useSubmission();
  const [notice, setNotice] = useNotice();
  // The `catch` ends the failure here: `submit` gets a promise that resolves either way, and the
  // customer can press again after reading the notice.
  const join = () =>
    answerOf<true>((onOldRegisterReducerSuccess, onOldRegisterReducerOnError) => {
      controller.subscribeState({ onOldRegisterReducerSuccess, onOldRegisterReducerOnError });
      return controller.oldRegisterUser();
    }).catch(() => setNotice({ message: 'Não conseguimos ativar sua participação. Tente novamente.' }));
  return (
    <Frame
      title="Suas compras valem pontos Zolt"
      notice={notice}
      footer={
        <Button fullWidth label="Quero participar" loading={isSending} onPress={() => void submit(join)} />
      }
    >
      <Illustration symbol="zqicon-coin-outline" />
      {steps.map(([icon, title, description]) => (
        <View key={title} style={styles.step}>
          <Icon symbol={icon} size="large" />
          <View style={styles.text}>
            <BrandText isStrong>{title}</BrandText>
            <BrandText>{description}</BrandText>
          </View>
        </View>
      ))}
    </Frame>
  );
}

/**
 * `flex: 1` gives the text the width that the icon leaves, so long descriptions wrap instead of
 * running out of the row.
 */
const styles = StyleSheet.create({
  step: { flexDirection: 'row', alignItems: 'center', gap: 16 },
  text: { flex: 1 },
});
