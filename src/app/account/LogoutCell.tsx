import { Touchable } from '~/app/components/touchable';
import { Body2 } from '~/app/components/typography';
import { ANALYTICS_STRINGS, AnalyticsService, PriorityLevelEvent } from '~/app/core/analytics';
import { Container } from '~/app/core/container';
import { addTestId } from '~/app/core/format';
import { useContainer } from '~/app/core/StateContainer';
import { UserProvider } from '~/app/core/session';
import { Localized } from '~/app/core/texts';
import { styled } from '~/app/core/theme';
import { systemAlert } from '~/platform/systemAlert';

function askToLogOut(): void {
  const analytics = Container.get(AnalyticsService);
  analytics.sendEvent(
    'configuracoes',
    {
      screenName: '/perfil_configuracoes',
      eventCategory: 'menu',
      eventAction: 'clicou',
      eventLabel: 'sair',
    },
    PriorityLevelEvent.LEVEL_5,
  );
  const { general, moreMenu } = Localized.strings;
  systemAlert(moreMenu.logout.description, '', [
    { text: general.cancel, style: 'cancel' },
    {
      text: moreMenu.logout.submit,
      style: 'destructive',
      onPress: () => void Container.get(UserProvider).logout(),
    },
  ]);
  analytics.sendEvent(ANALYTICS_STRINGS.MORE.LOG_OUT_CLICK);
}

/** Logs the customer out, once they have said that they mean it. */
export function LogoutCell() {
  const isLogged = useContainer(UserProvider, state => Boolean(state.user));
  const { moreMenu, automationTestId } = Localized.strings;
  if (!isLogged) return null;
  return (
    <Cell onPress={askToLogOut} {...addTestId(automationTestId.login.logoutButton)}>
      <Body2>{moreMenu.others.logout}</Body2>
    </Cell>
  );
}

const Cell = styled(Touchable)(({ color, spacing }) => ({
  minHeight: 56,
  justifyContent: 'center',
  marginTop: spacing.medium,
  paddingHorizontal: spacing.gutter,
  backgroundColor: color.white,
}));
