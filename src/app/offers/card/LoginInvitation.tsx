import { Placeholder } from '~/app/components/placeholder';
import { openLogin } from '~/app/core/session';
import { Localized } from '~/app/core/texts';

/** In place of what only customers have, also when their session ends while they look at it. */
export const LoginInvitation = ({ onTap = openLogin }: { onTap?: () => void }) => (
  <Placeholder
    type={Placeholder.Type.UserLogout}
    testID={Localized.strings.automationTestId.login.buttonLoginOrSignUp}
    onTap={() => onTap()}
  />
);
