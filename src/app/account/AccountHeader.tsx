import { View } from 'react-native';
import { Button } from '~/app/components/button';
import { VSeparator } from '~/app/components/layout';
import { LinkButton } from '~/app/components/link-button';
import { Body2, H2 } from '~/app/components/typography';
import { ANALYTICS_STRINGS, AnalyticsService, PriorityLevelEvent } from '~/app/core/analytics';
import { Container } from '~/app/core/container';
import { addTestId } from '~/app/core/format';
import { Navigation } from '~/app/core/navigation';
import { useContainer } from '~/app/core/StateContainer';
import { openLogin, UserProvider } from '~/app/core/session';
import { Localized } from '~/app/core/texts';
import { styled } from '~/app/core/theme';

function logInOrSignUp(): void {
  const analytics = Container.get(AnalyticsService);
  analytics.sendEvent(
    'configuracoes',
    {
      screenName: '/configuracoes',
      eventCategory: 'perfil',
      eventAction: 'clicou',
      eventLabel: 'cadastrar_ou_entrar',
    },
    PriorityLevelEvent.LEVEL_4,
  );
  analytics.sendEvent(ANALYTICS_STRINGS.LOGIN.CLICK, { origin: 'more_page' });
  openLogin();
}

/** Who is logged in, or the way to log in. */
export function AccountHeader() {
  const name = useContainer(UserProvider, state => state.user?.name);
  const { moreMenu, automationTestId } = Localized.strings;
  if (name) {
    return (
      <Block>
        <H2>{name}</H2>
        <LinkButton
          text={moreMenu.editAccount}
          onTap={() => Navigation.push('AccountEditPage')}
          {...addTestId(automationTestId.moreMenuPage.changeProfileLink)}
        />
      </Block>
    );
  }
  const { title, description, button } = moreMenu.loginOrSignUp;
  return (
    <Block>
      <H2>{title}</H2>
      <Body2>{description}</Body2>
      <VSeparator />
      <Button.Primary
        small
        expanded
        text={button}
        onTap={logInOrSignUp}
        {...addTestId(automationTestId.login.buttonLoginOrSignUp)}
      />
    </Block>
  );
}

const Block = styled(View)(({ spacing }) => ({ padding: spacing.gutter }));
