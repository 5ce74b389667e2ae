import { Container } from '~/app/core/container';
import { isCPF } from '~/app/core/format';
import { query } from '~/app/core/graphql';
import { FlashMessageService, FlashMessageType } from '~/app/core/messages';
import { Navigation } from '~/app/core/navigation';
import { RemoteConfigService } from '~/app/core/remote-config';
import { Localized } from '~/app/core/texts';
import type { LoginRoute } from './loginParams';

function openChannelSelector({ key }: LoginRoute, params: object): void {
  Navigation.close(key);
  Navigation.navigate('AccountAvailableChannelsSelectorPage', { firstAccess: true, ...params });
}

/** Leads a customer into the confirmation of the account, which needs the CPF; e-mail addresses can log in too. */
export async function confirmAccount(route: LoginRoute, cpf: string): Promise<void> {
  if (!isCPF(cpf)) {
    FlashMessageService.show({
      type: FlashMessageType.Info,
      message: Localized.strings.login.unconfirmed,
    });
    return;
  }
  await query(
    'account-auth-get-available-channels',
    { email: '', cpf },
    {
      onSuccess: ({ accountAuthGetAvailableChannels: { email, telephone } }) => {
        const isByCode = Container.get(RemoteConfigService).getBoolean('enable_sms_account_confirmation');
        if (isByCode) openChannelSelector(route, { cpf, email, telephone, maskedData: true });
        else Navigation.push('ConfirmRegisterAlert', { visible: true, email, cpf, maskedData: true });
      },
      onError: () => openChannelSelector(route, { cpf, maskedData: false, error: true }),
    },
  );
}
