import { Announced, Button } from '@zq-bc/design-system';
import {
  BrandText,
  digitsOf,
  Frame,
  Message,
  type ScreenProps,
  useControllerState,
  useRefInject,
  useSubmission,
} from '@zq-bc/ports';
import type { AdherenceEvents } from '@zq-bc-adherence/business-impl/contracts';
import { useState } from 'react';
import { ProgrammeHeader } from '../components/Header';
import type { CodeColors } from './Code';
import { InputOtp } from './InputOtp';

const LENGTH = 5;

/** Takes the code that somebody who was invited has got on their phone. */
export function OtpSupportScreen({ route }: ScreenProps<'adherence/otp-support'>) {
  const controller = useRefInject('OtpController');
  const users = useRefInject('UserRepository');
  const theme = useRefInject('Theme');
  const analytics = useRefInject('AnalyticsAdherenceController');
  const { result, errorMessage } = useControllerState(controller);
  const [isChecking, submit] = useSubmission();
  const [code, setCode] = useState('');
  /** The code that the last answer was about. */
  const [checked, setChecked] = useState<string>();
  const tell = (event: AdherenceEvents['OtpSupport']) => void analytics.getEvent('OtpSupport', event)();
  const follow = () => {
    tell('FollowTreatment');
    controller.goToHome();
  };
  if (result) {
    return (
      <Frame header={<ProgrammeHeader />}>
        <Message
          symbol="zqicon-people"
          sign="zqicon-heart-filled"
          title="Convite aceito!"
          text={`Agora você acompanha as próximas compras de medicamentos de ${result.member_name}.`}
        >
          <Button fullWidth label="Acompanhar tratamento" onPress={follow} />
        </Message>
      </Frame>
    );
  }

  const check = async () => {
    tell('VerifyCode');
    const { phoneMobile } = await users.getCurrentUser();
    await controller.verifyToken(digitsOf(phoneMobile), code);
    setChecked(code);
  };
  const cancel = () => {
    tell('CancelButton');
    controller.goBack();
  };
  const colors: CodeColors = [
    theme.get('colors.globalFeedbackNegative500'),
    theme.get('colors.globalContent500'),
    theme.get('colors.globalContent900'),
  ];
  const isWrong = !isChecking && errorMessage !== '' && code === checked;
  return (
    <Frame
      header={<ProgrammeHeader onBackPress={route.params.canShowNavigateGoBack ? cancel : undefined} />}
      footer={
        <>
          <Button
            fullWidth
            label="Verificar código"
            loading={isChecking}
            disabled={code.length < LENGTH}
            onPress={() => void submit(check)}
          />
          <Button fullWidth styleType="ghost" label="Agora não" disabled={isChecking} onPress={cancel} />
        </>
      }
    >
      <Message
        symbol="zqicon-people"
        title="Digite o código do convite"
        text="Ele chegou por SMS no celular do seu cadastro."
      >
        <InputOtp size={LENGTH} error={isWrong} colorsInputAnimate={colors} onChange={setCode} />
        {isWrong && (
          <Announced>
            <BrandText color="colors.globalFeedbackNegative500" style={{ textAlign: 'center' }}>
              {errorMessage}
            </BrandText>
          </Announced>
        )}
      </Message>
    </Frame>
  );
}
