import { Button } from '@zq-bc/design-system';
import { BrandText, Loaded, useRefInject } from '@zq-bc/ports';
import { StyleSheet, View } from 'react-native';
import { answerOf } from '../answerOf';

/** The member's points. Whoever a link has led here without being one gets to join. */
export function Balance() {
  const theme = useRefInject('Theme');
  const controller = useRefInject('BalanceController');
  const members = useRefInject('CheckIsRegisteredUserRepository');
  const entry = useRefInject('GetStatusFlagController');
  const embedded = useRefInject('EmbeddedNavigation');
  const load = async () =>
    (await members.verifyUserIsRegistred()) &&
    answerOf<string>((onBalanceSuccess, onBalanceError) => {
      controller.subscribeBalance({ onBalanceSuccess, onBalanceError });
      return controller.getBalance();
    });
  return (
    <View style={[styles.card, { backgroundColor: theme.get('colors.globalBrand100') }]}>
      <Loaded load={load} failure="Não conseguimos carregar seu saldo.">
        {balance =>
          balance === false ? (
            <>
              <BrandText isStrong>Falta pouco para juntar pontos Zolt!</BrandText>
              <Button fullWidth label="Quero participar" onPress={() => entry.navigateToLoyalty()} />
            </>
          ) : (
            <>
              <BrandText>Seu saldo</BrandText>
              <BrandText isHeading size={20}>{`${balance} pontos Zolt`}</BrandText>
              {embedded.isThere() && (
                <Button fullWidth label="Trocar pontos" onPress={() => embedded.navigateToZoltEmbedded()} />
              )}
            </>
          )
        }
      </Loaded>
    </View>
  );
}

const styles = StyleSheet.create({ card: { gap: 8, padding: 16, borderRadius: 8 } });
