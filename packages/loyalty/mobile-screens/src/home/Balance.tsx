import { Button } from '@zq-bc/design-system';
import { BrandText, Loaded, useRefInject } from '@zq-bc/ports';
import { StyleSheet, View } from 'react-native';
import { answerOf } from '../answerOf';

const invitations = {
  NoRegister: ['Falta pouco para juntar pontos Zolt!', 'Quero participar'],
  InProgress: ['Seu cadastro no programa Zolt está em andamento.', 'Ver andamento'],
} as const;

/** The member's points. Whoever a link has led here without being one learns what is left to do. */
export function Balance() {
  const theme = useRefInject('Theme');
  const controller = useRefInject('BalanceController');
  const standings = useRefInject('GetUserLoyaltyStatusRepository');
  const entry = useRefInject('GetStatusFlagController');
  const embedded = useRefInject('EmbeddedNavigation');
  const load = async () => {
    const standing = await standings.getStatusUser();
    if (standing !== 'Concluded') return { standing };
    const balance = await answerOf<string>((onBalanceSuccess, onBalanceError) => {
      controller.subscribeBalance({ onBalanceSuccess, onBalanceError });
      return controller.getBalance();
    });
    return { standing, balance };
  };
  const invite = (standing: keyof typeof invitations) => {
    const [text, action] = invitations[standing];
    return (
      <>
        <BrandText isStrong>{text}</BrandText>
        <Button fullWidth label={action} onPress={() => entry.navigateToLoyalty()} />
      </>
    );
  };
  return (
    <View style={[styles.card, { backgroundColor: theme.get('colors.globalBrand100') }]}>
      <Loaded load={load} failure="Não conseguimos carregar seu saldo.">
        {({ standing, balance }) =>
          standing === 'Concluded' ? (
            <>
              <BrandText>Seu saldo</BrandText>
              <BrandText isHeading size={20}>{`${balance} pontos Zolt`}</BrandText>
              <Button fullWidth label="Trocar pontos" onPress={() => embedded.navigateToZoltEmbedded()} />
            </>
          ) : (
            invite(standing)
          )
        }
      </Loaded>
    </View>
  );
}

const styles = StyleSheet.create({ card: { gap: 8, padding: 16, borderRadius: 8 } });
