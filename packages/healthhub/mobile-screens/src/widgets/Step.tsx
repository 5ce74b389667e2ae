import { BottomSheet, Button, type ButtonProps } from '@zq-bc/design-system';
import { BrandText, Frame, type FrameProps } from '@zq-bc/ports';
import type { HealthHubStepController } from '@zq-bc-healthhub/business-impl/contracts';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

interface StepProps extends Omit<FrameProps, 'footer'> {
  controller: HealthHubStepController;
  next: ButtonProps;
}

/** A step of the booking, with the ways on and out at its foot. */
export function Step({ controller, next, ...frame }: StepProps) {
  const [isLeaving, setLeaving] = useState(false);
  const stay = () => setLeaving(false);
  const giveUp = () => {
    stay();
    controller.cancel();
  };
  return (
    <>
      <Frame
        {...frame}
        footer={
          <View style={styles.row}>
            <Button
              styleType="ghost"
              label="Cancelar"
              disabled={next.loading}
              onPress={() => setLeaving(true)}
            />
            <View style={styles.next}>
              <Button fullWidth label="Continuar" {...next} />
            </View>
          </View>
        }
      />
      <BottomSheet show={isLeaving} accessibilityLabel="Desistir do agendamento?" onClose={stay}>
        <View style={styles.question}>
          <BrandText isHeading size={18}>
            Desistir do agendamento?
          </BrandText>
          <BrandText>Se sair agora, o que você escolheu até aqui será perdido.</BrandText>
          <Button fullWidth label="Continuar agendando" onPress={stay} />
          <Button fullWidth styleType="secondary" label="Desistir" onPress={giveUp} />
        </View>
      </BottomSheet>
    </>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 16 },
  next: { flex: 1 },
  question: { gap: 16 },
});
