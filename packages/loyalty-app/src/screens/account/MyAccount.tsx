/*
 * Draws the account menu in one of two forms. The programme's own app gets OwnAppSection, the
 * cancelling of the membership and the logout; inside a shop EmbeddedSection takes their place.
 * Avatar, profile, About and the phone entry are common to both. The PIN check is set up here and
 * handed down, so its answer comes back to this screen, which then navigates.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { navigate } from '../../core/navigation';
import { isStandAlone } from '../../core/settings';
import { Button } from '../../kit/Button';
import { styled, ValuePx } from '../../kit/theme';
import { useHasPin } from '../../pin/useHasPin';
import { useAnalytics } from '../../providers/AnalyticsProvider';
import type { ScreenProps } from '../../routes/family';
import { Page } from '../../routes/Page';
import { Waiting } from '../../routes/Waiting';
import { Avatar } from './Avatar';
import { EmbeddedSection } from './EmbeddedSection';
import { LogoutDialog } from './LogoutDialog';
import { MenuRow } from './MenuRow';
import { OwnAppSection } from './OwnAppSection';
import { tellFailure } from './tellFailure';
import { useMemberRecord } from './useMemberRecord';

/** The menu of the member's own areas. */
export function MyAccount({ navigation }: ScreenProps) {
  const isOwnApp = isStandAlone();
  const { trackLogEvent } = useAnalytics();
  // Whether the logout dialog is open. LogoutDialog has a state of the same name that means
  // something else: that the logout is running.
  const [isLeaving, setLeaving] = useState(false);
  // Called for its effect alone; the name shown comes from useUser, in Avatar.
  useMemberRecord();
  const { checkHasPin, status } = useHasPin({
    onSuccess(hasPin) {
      // Dropped if the member has gone elsewhere while the check ran. Otherwise true leads to
      // PINEdit and false to PINOnboarding.
      if (navigation.isFocused()) navigate('PIN', { screen: hasPin ? 'PINEdit' : 'PINOnboarding' });
    },
    onError: tellFailure,
  });

  // Takes the place of the whole menu, so no row can be pressed during the check. It has to stay
  // below the hooks, since React needs the same ones in every render.
  if (status === 'loading') return <Waiting />;
  return (
    <Page title="Minha conta">
      <AvatarBlock>
        <Avatar />
        <Button
          small
          text={isOwnApp ? 'Editar perfil' : 'Meu perfil'}
          buttonBackgroundColor="primaryLight"
          style={{ width: '40%' }}
          onPress={() => {
            void trackLogEvent('minha-conta', 'clique:botao', 'editar-perfil');
            navigate('Profile');
          }}
        />
      </AvatarBlock>
      {isOwnApp ? <OwnAppSection checkHasPin={checkHasPin} /> : <EmbeddedSection />}
      <MenuRow title="Sobre a Zolt" label="sobre-a-zolt" opens="About" />
      <MenuRow title="Ligar para a Zolt" label="ligar-para-a-zolt" opens="SupportPhone" />
      {isOwnApp && (
        <>
          <MenuRow title="Cancelar cadastro" label="cancelar-cadastro" opens="CancelAccountWarning" />
          <MenuRow title="Sair da conta" label="sair-da-conta" onPress={() => setLeaving(true)} />
          <LogoutDialog visible={isLeaving} onClose={() => setLeaving(false)} />
        </>
      )}
    </Page>
  );
}

const AvatarBlock = styled(View)({
  alignItems: 'center',
  gap: ValuePx(16),
  paddingTop: ValuePx(16),
  paddingBottom: ValuePx(32),
});
