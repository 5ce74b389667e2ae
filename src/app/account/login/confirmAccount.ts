import { isCPF, removeMaskCpf } from '~/app/core/format';
import { queryLoosely } from '~/app/core/graphql';
import { FlashMessageService, FlashMessageType } from '~/app/core/messages';
import { Navigation } from '~/app/core/navigation';
import { Localized } from '~/app/core/texts';
import type { SelectorParams } from '../confirmation/AccountAvailableChannelsSelectorPage';
import type { LoginRoute } from './loginParams';

function openChannelSelector({ key, params: login }: LoginRoute, params: SelectorParams): void {
  if (!Navigation.close(key)) return;
  Navigation.navigate('AccountAvailableChannelsSelectorPage', { firstAccess: true, login, ...params });
}

/**
 * Leads a customer into the confirmation of the account, by a code or by a link in an e-mail. It needs the CPF, while
 * e-mail addresses can log in too.
 */
export async function confirmAccount(route: LoginRoute, username: string, isByCode: boolean): Promise<void> {
  if (!isCPF(username)) {
    FlashMessageService.show({
      type: FlashMessageType.Info,
      message: Localized.strings.login.unconfirmed,
      due: 'confirm-account',
    });
    return;
  }
  const cpf = removeMaskCpf(username);
  await queryLoosely(
    'account-auth-get-available-channels',
    { email: '', cpf },
    {
      onSuccess: ({ accountAuthGetAvailableChannels: { email, telephone } }) => {
        if (isByCode) openChannelSelector(route, { cpf, email, telephone, maskedData: true });
        else if (Navigation.isOpen(route.key)) {
          Navigation.push('ConfirmRegisterAlert', { visible: true, email, cpf, maskedData: true });
        }
      },
      onError: () => openChannelSelector(route, { cpf, maskedData: false, error: true }),
    },
  );
}
