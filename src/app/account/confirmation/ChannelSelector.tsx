import { takesSms } from '@zq-bc-account/business-impl/rules';
import { useState } from 'react';
import { View } from 'react-native';
import { Button } from '~/app/components/button';
import { VSeparator } from '~/app/components/layout';
import { Body2, H1 } from '~/app/components/typography';
import { isOn } from '~/app/core/remote-config';
import { Localized } from '~/app/core/texts';
import { ChannelOption } from '../components/ChannelOption';

export type Channel = 'sms' | 'email';

interface ChannelSelectorProps {
  email?: string;
  telephone?: string;
  firstAccess?: boolean;
  onContinue: (channel: Channel) => void;
}

const SHORTEST_PHONE = 9;

/** Lets a customer choose how to receive the code that confirms the account. */
export function ChannelSelector({ email, telephone = '', firstAccess, onContinue }: ChannelSelectorProps) {
  const { title, title2, subtitle, radioButtons, submit } =
    Localized.strings.accountConfirmation.channelSelector;
  const hasPhone = telephone.length >= SHORTEST_PHONE;
  const hasMobile = hasPhone && takesSms(telephone);
  const [channel, setChannel] = useState<Channel>(hasMobile ? 'sms' : 'email');
  const isEmailOffered = isOn('trigger_account_auth_email_by_mscommunication');
  return (
    <>
      <H1>{firstAccess ? title2 : title}</H1>
      <Body2>{subtitle}</Body2>
      <View role="radiogroup" aria-label={subtitle}>
        <ChannelOption
          label={radioButtons.sms}
          icon="icon.custom.accountConfirmationSMSIcon"
          contact={telephone || Localized.strings.accountConfirmation.channelSelector.noPhone}
          isSelected={channel === 'sms' && hasMobile}
          disabled={!hasMobile}
          onPress={() => setChannel('sms')}
        />
        <ChannelOption
          label={radioButtons.email}
          icon="icon.custom.accountConfirmationEmailIcon"
          contact={email}
          isSelected={channel === 'email'}
          disabled={!isEmailOffered || !hasPhone}
          onPress={() => setChannel('email')}
        />
      </View>
      <VSeparator height={24} />
      <Button.AccountConfirmation expanded text={submit} onTap={() => onContinue(channel)} />
    </>
  );
}
