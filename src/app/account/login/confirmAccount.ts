import { isCPF, removeMaskCpf } from '~/app/core/format';
import { query } from '~/app/core/graphql';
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
  const answer = await query('account-auth-get-available-channels', { email: '', cpf });
  if (answer.error) {
    openChannelSelector(route, { cpf, maskedData: false, error: true });
    return;
  }
  const { email, telephone } = answer.data.accountAuthGetAvailableChannels;
  if (isByCode) openChannelSelector(route, { cpf, email, telephone, maskedData: true });
  else if (Navigation.isOpen(route.key)) {
    Navigation.push('ConfirmRegisterAlert', { visible: true, email, cpf, maskedData: true });
  }
}
