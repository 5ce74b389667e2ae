import { type MutationData, type MutationVariables, mutate } from '~/app/core/graphql';
import { Navigation } from '~/app/core/navigation';
import { isOn } from '~/app/core/remote-config';
import { StateContainer } from '~/app/core/StateContainer';
import { getDeviceId } from '~/platform/device';
import { checkRecoveryCode } from './recoveryCode';
import { tellNotSent } from './tellNotSent';

export type RecoveryChannel = 'sms' | 'email';

interface RecoveryState {
  enableRecaptcha: boolean;
  /** Tells nobody whether a CPF has an account, nor where its code goes. */
  enableSecurityMode: boolean;
  enablePasswordRecoveryBySms: boolean;
  enablePasswordRecoveryByEmail: boolean;
  loadingHandleSubmit: boolean;
  channelCodeRecoveryOptions: RecoveryChannel;
  /** The last code was wrong. */
  codeError: boolean;
  loadingSendCode: boolean;
}

interface RecoveryRequest {
  data: MutationVariables<'new-recover-password'>;
  onSuccess: (result: MutationData<'new-recover-password'>) => void;
}

/** The recovery of a password by a code, from the choice of its way to the right code. */
export class ForgotPasswordProvider extends StateContainer<RecoveryState> {
  /** Whose password it is. */
  cpf = '';

  state: RecoveryState = {
    enableRecaptcha: isOn('enable_recaptcha_forgot_password'),
    enableSecurityMode: isOn('enable_security_mode_forgot_password'),
    enablePasswordRecoveryBySms: isOn('enable_password_recovery_by_sms'),
    enablePasswordRecoveryByEmail: isOn('enable_password_recovery_by_email'),
    loadingHandleSubmit: false,
    channelCodeRecoveryOptions: 'sms',
    codeError: false,
    loadingSendCode: false,
  };

  /** The name of an event or a screen; in security mode they have names of their own. */
  tag(name: string): string {
    return this.state.enableSecurityMode ? `${name}_seg` : name;
  }

  handleChannelCodeRecovery(channelCodeRecoveryOptions: RecoveryChannel): void {
    this.setState({ channelCodeRecoveryOptions });
  }

  async handleSubmit({ data, onSuccess }: RecoveryRequest): Promise<void> {
    this.cpf = data.cpf;
    this.setState({ loadingHandleSubmit: true });
    const answer = await mutate('new-recover-password', data);
    this.setState({ loadingHandleSubmit: false });
    if (answer?.newRecoverPassword.success) onSuccess(answer);
    else if (answer) tellNotSent();
  }

  /** Has another code sent, the way that the customer chose. Gives whether it was. */
  async receiveSmsCode(identify: string): Promise<boolean> {
    const device = await getDeviceId();
    const channelCodeRecovery = this.state.channelCodeRecoveryOptions;
    const asked = { fieldValidation: 'cpf', identify, channelCodeRecovery, device };
    const answer = await mutate('recover-password-save-request', asked);
    const isSent = answer?.saveRequestRecoverPassword.success ?? false;
    if (answer && !isSent) tellNotSent();
    return isSent;
  }

  /** A right code leads on from the page that asks, unless it has closed. */
  async sendCode(code: string, page?: string): Promise<void> {
    this.setState({ codeError: false, loadingSendCode: true });
    const verdict = await checkRecoveryCode(code);
    if (verdict === 'accepted' && (!page || Navigation.isOpen(page)))
      Navigation.navigate('NewPasswordPage', { code });
    this.setState({ codeError: verdict === 'refused', loadingSendCode: false });
  }
}
