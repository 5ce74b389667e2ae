import { useEffect } from 'react';
import { View } from 'react-native';
import { Button } from '~/app/components/button';
import { VSeparator } from '~/app/components/layout';
import { Container } from '~/app/core/container';
import { addTestId } from '~/app/core/format';
import { useContainer } from '~/app/core/StateContainer';
import { Localized } from '~/app/core/texts';
import { ChannelOption } from '../components/ChannelOption';
import { ForgotPasswordProvider } from './ForgotPasswordProvider';
import { recoveryEvents } from './recoveryEvents';

interface ForgotPasswordSelectorProps {
  /** The page has reasons of its own against a way. */
  disabledSelectorSms?: boolean;
  disabledSelectorEmail?: boolean;
  buttonToContinueDisabled?: boolean;
  handleSubmit: () => void;
}

/** The ways to receive a recovery code that are on offer. */
export function ForgotPasswordSelector({ handleSubmit, ...props }: ForgotPasswordSelectorProps) {
  const recovery = Container.get(ForgotPasswordProvider);
  const state = useContainer(ForgotPasswordProvider, all => all);
  const { channelCodeRecoveryOptions: channel } = state;
  const { radioButtons, submit } = Localized.strings.forgotPassword.passwordRecoverySelectorPage;
  const { receiveSms, receiveEmail, buttonConfirm } = Localized.strings.automationTestId.forgotPassword;
  const isOffered = {
    sms: state.enablePasswordRecoveryBySms && !props.disabledSelectorSms,
    email: state.enablePasswordRecoveryByEmail && !props.disabledSelectorEmail,
  };

  useEffect(() => {
    if (!isOffered.sms) recovery.handleChannelCodeRecovery('email');
  }, [recovery, isOffered.sms]);

  const proceed = () => {
    recoveryEvents.channelChosen(channel);
    handleSubmit();
  };
  return (
    <>
      <View
        role="radiogroup"
        aria-label={Localized.strings.forgotPassword.passwordRecoverySelectorPage.channels}
      >
        <ChannelOption
          label={radioButtons.sms}
          icon={`icon.custom.forgotPasswordSMSIcon${isOffered.sms ? '' : 'Disabled'}`}
          isSelected={channel === 'sms' && isOffered.sms}
          disabled={!isOffered.sms}
          onPress={() => recovery.handleChannelCodeRecovery('sms')}
          {...addTestId(receiveSms)}
        />
        <ChannelOption
          label={radioButtons.email}
          icon={`icon.custom.forgotPasswordEmailIcon${isOffered.email ? '' : 'Disabled'}`}
          isSelected={channel === 'email' && isOffered.email}
          disabled={!isOffered.email}
          onPress={() => recovery.handleChannelCodeRecovery('email')}
          {...addTestId(receiveEmail)}
        />
      </View>
      <VSeparator height={24} />
      <Button.NewPassword
        expanded
        text={submit}
        loading={state.loadingHandleSubmit}
        disabled={props.buttonToContinueDisabled || (!isOffered.sms && !isOffered.email)}
        onTap={proceed}
        {...addTestId(buttonConfirm)}
      />
    </>
  );
}
