/*
 * Draws a card that invites guests to log in; its button notes the event and then opens the login,
 * with the way back to the offers as a callback.
 */
import { Button } from '@zq-bc/design-system';
import { BrandText, Illustration, useRefInject } from '@zq-bc/ports';
import { StyleSheet, View } from 'react-native';
import { testIds } from '../components/identifiers';

/** Asks guests to log in. */
export function LoginInvitationComponent() {
  const analytics = useRefInject('OfferAnalyticsController');
  const login = useRefInject('LoginNavigation');
  const offers = useRefInject('OfferController');
  // The way to the offers is passed as a function, so it is left to the login to call it; called
  // here directly, it would run at the press.
  const logIn = () => {
    analytics.onLoginNotUserLogged();
    login.navigate(() => offers.navigate());
  };
  // The line break sits in a string within braces, because JSX would fold a bare one into a space.
  return (
    <View style={styles.card} testID={testIds.home.offer.loginInvitationCard}>
      <View style={styles.row}>
        <View style={styles.texts}>
          <BrandText size={14}>Entre na sua conta</BrandText>
          <BrandText isStrong size={16}>
            {'e aproveite as ofertas \nexclusivas e especiais'}
          </BrandText>
        </View>
        <Illustration symbol="zqicon-tag-percentage" size={68} />
      </View>
      <Button
        fullWidth
        label="Entrar ou cadastrar"
        testID={testIds.home.offer.loginInvitationButton}
        onPress={logIn}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    gap: 16,
    marginHorizontal: 16,
    marginBottom: 16,
    padding: 16,
    borderRadius: 8,
    backgroundColor: '#FFFFFF',
    boxShadow: '0px 2px 8px rgba(54, 56, 68, 0.16)',
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  texts: { flex: 1 },
});
