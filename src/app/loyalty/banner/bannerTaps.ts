import { AnalyticsService } from '~/app/core/analytics';
import { NewHomePageAnalytics } from '~/app/core/campaign';
import { Container } from '~/app/core/container';
import { Navigation, prefer, TAB_BAR, toPackage } from '~/app/core/navigation';
import { AuthProvider, UserProvider } from '~/app/core/session';
import { ZoltOneClickType } from '../codes';
import { toMemberArea, toProgramme } from '../toProgramme';
import { ZoltProvider } from '../ZoltProvider';

const provider = () => Container.get(ZoltProvider);

function tell(name: string, eventCategory: string, eventLabel: string, screenName = '/home'): void {
  const event = { screenName, eventCategory, eventAction: 'clicou', eventLabel };
  Container.get(AnalyticsService).sendEvent(name, event);
}

export function tellStanding(isRegistered: boolean): void {
  const value = isRegistered ? 'cadastro_completo_zolt' : 'pre_cadastro_zolt';
  Container.get(AnalyticsService).setUserProperty('status_cadastro_zolt', value);
}

export function goToZoltArea(): void {
  Container.get(NewHomePageAnalytics).handleToZoltHome();
  toMemberArea()?.();
}

export function openPoints(): void {
  const isRegistered = Boolean(provider().state.zoltAppFlag) || provider().isMember();
  tell('home_seus_pontos', 'onboarding_zolt', isRegistered ? 'logado_com_cadastro' : 'logado_sem_cadastro');
  tellStanding(isRegistered);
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
  const name = provider().state.zoltAppFlag ? 'zolt_home_cadastrar_pre' : 'zolt_home_cadastrar';
  tell(name, 'fidelizacao', 'participar_programa');
  toProgramme()?.();
}

export function seeStatus(): void {
  provider().setState({ lastScreen: 'HomePage' });
  const isReceived = provider().state.statusOneClick === ZoltOneClickType.RECEIVED;
  const name = isReceived ? 'zolt_oneClick_ver_status' : 'zolt_oneClick_home_negado';
  tell(name, 'fidelizacao', 'oneClick_ver_status', '/OneClick');
  toProgramme()?.();
}
