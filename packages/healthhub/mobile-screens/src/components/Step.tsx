import { BottomSheet, Button, type ButtonProps } from '@zq-bc/design-system';
import { BrandText, Frame, type FrameProps, ScreenTitle, TwoActions } from '@zq-bc/ports';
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
    controller.analyticsLogEventCancel();
    controller.cancel();
  };
  return (
    <>
      <Frame
        {...frame}
        footer={
          <TwoActions
            back={{ label: 'Cancelar', disabled: next.loading, onPress: () => setLeaving(true) }}
            next={{ label: 'Continuar', ...next }}
          />
        }
      />
      <BottomSheet show={isLeaving} accessibilityLabel="Desistir do agendamento?" onClose={stay}>
        <View style={styles.question}>
          <ScreenTitle size={18}>Desistir do agendamento?</ScreenTitle>
          <BrandText>Se sair agora, o que você escolheu até aqui será perdido.</BrandText>
          <Button fullWidth label="Continuar agendando" onPress={stay} />
          <Button fullWidth styleType="secondary" label="Desistir" onPress={giveUp} />
        </View>
      </BottomSheet>
    </>
  );
}

const styles = StyleSheet.create({
  question: { gap: 16 },
});
