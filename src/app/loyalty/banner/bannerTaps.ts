import { NewHomePageAnalytics } from '~/app/core/analytics';
import { Container } from '~/app/core/container';
import { Navigation, prefer, TAB_BAR, toPackage } from '~/app/core/navigation';
import { AuthProvider, UserProvider } from '~/app/core/session';
import { StatusCode, ZoltOneClickType } from '../codes';
import { programmeEvents } from '../programmeEvents';
import { toMemberArea, toProgramme } from '../toProgramme';
import { ZoltProvider } from '../ZoltProvider';

const provider = () => Container.get(ZoltProvider);

export function goToZoltArea(): void {
  Container.get(NewHomePageAnalytics).handleToZoltHome();
  toMemberArea()?.();
}

export function openPoints(): void {
  const { zoltAppFlag, statusCode } = provider().state;
  const isRegistered = Boolean(zoltAppFlag) || statusCode === StatusCode.ACTIVE;
  programmeEvents.pointsPressed(isRegistered);
  Navigation.push(isRegistered ? 'HomePageZolt' : 'OneClickPage');
}

/** The host's login leads on to the programme by itself. */
function logIn(): void {
  provider().setState({ fromZoltCard: true });
  prefer(
    Container.get(UserProvider).enableAccountMicro4x(),
    toPackage('account/auth/login-screen', 'LoginNavigation', login =>
      login.navigate(() => {
        Navigation.navigate(TAB_BAR, { screen: 'NewHomePage' });
        provider().navigateZolt();
      }),
    ),
    () => Container.get(AuthProvider).navigateToLogin(),
  )?.();
}

export function register(): void {
  provider().setState({ lastScreen: 'home' });
  if (!Container.get(UserProvider).isLogged()) {
    logIn();
    return;
  }
  programmeEvents.joiningPressed(Boolean(provider().state.zoltAppFlag));
  toProgramme()?.();
}

export function seeStatus(): void {
  provider().setState({ lastScreen: 'HomePage' });
  programmeEvents.statusPressed(provider().state.statusOneClick === ZoltOneClickType.RECEIVED);
  toProgramme()?.();
}
