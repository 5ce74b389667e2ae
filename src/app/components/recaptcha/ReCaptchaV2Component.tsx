import { memo, type Ref } from 'react';
import { Container } from '~/app/core/container';
import { EnvironmentService } from '~/app/core/environment';
import { ReCaptchaChallenge, type ReCaptchaHandle } from './ReCaptchaChallenge';

const siteKeys = {
  login: 'RECAPTCHA_LOGIN_SITEKEY',
  recoveryPassword: 'RECAPTCHA_RECOVER_PASSWORD_SITEKEY',
} as const;

interface ReCaptchaV2Props {
  onReceiveToken: (token: string) => void;
  reCaptchaRef: Ref<ReCaptchaHandle>;
  context: keyof typeof siteKeys;
}

/** The challenge of one of the host's forms. */
export const ReCaptchaV2Component = memo(function ReCaptchaV2Component(props: ReCaptchaV2Props) {
  const environment = Container.get(EnvironmentService);
  return (
    <ReCaptchaChallenge
      ref={props.reCaptchaRef}
      siteKey={environment.getString(siteKeys[props.context])}
      domain={environment.getString('RECAPTCHA_DOMAIN')}
      onReceiveToken={props.onReceiveToken}
    />
  );
});
