import { Cell } from '~/app/components/cell';
import { H3 } from '~/app/components/typography';
import { Container } from '~/app/core/container';
import { addTestId } from '~/app/core/format';
import { UserProvider } from '~/app/core/session';
import { Localized } from '~/app/core/texts';
import { systemAlert } from '~/platform/systemAlert';
import { menuEvents } from './menuEvents';

function askToLogOut(): void {
  menuEvents.logout();
  const { general, moreMenu } = Localized.strings;
  systemAlert(moreMenu.logout.description, '', [
    { text: general.cancel, style: 'cancel' },
    {
      text: moreMenu.logout.submit,
      style: 'destructive',
      onPress: () => void Container.get(UserProvider).logout(),
    },
  ]);
  menuEvents.logoutAsked();
}

/** Logs the customer out, once they have said that they mean it. */
export function LogoutCell() {
  const { moreMenu, automationTestId } = Localized.strings;
  return (
    <Cell
      leftThumb="icon.custom.logout"
      onTap={askToLogOut}
      {...addTestId(automationTestId.login.logoutButton)}
    >
      <H3 type="alert">{moreMenu.others.logout}</H3>
    </Cell>
  );
}
