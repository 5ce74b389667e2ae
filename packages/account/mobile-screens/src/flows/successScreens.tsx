import { Button, Icon } from '@zq-bc/design-system';
import { useRefInject } from '@zq-bc/ports';
import { StyleSheet, Text, View } from 'react-native';
import { AccountFrame } from '../components/AccountFrame';

function Success({ title, onContinue }: { title: string; onContinue: () => void }) {
  const theme = useRefInject('Theme');
  const text = { color: theme.get('colors.globalContent900'), fontFamily: theme.get('fontFamily.openSans') };
  return (
    <AccountFrame>
      <View style={[styles.picture, { backgroundColor: theme.get('colors.globalPositiveLightest') }]}>
        <Icon symbol="zqicon-checkmark-circle" size="large" colorName="colorFeedbackPositive500" />
      </View>
      <Text role="heading" style={[styles.title, text]}>
        {title}
      </Text>
      <Text style={[styles.text, text]}>Agora é só entrar com seu CPF e sua senha.</Text>
      <Button fullWidth label="Entrar" onPress={onContinue} />
    </AccountFrame>
  );
}

export function AccountConfirmationSuccessScreen() {
  const controller = useRefInject('AccountConfirmationController');
  return <Success title="Conta confirmada!" onContinue={() => controller.navigateToLoginScreen()} />;
}

export function PasswordRecoverySuccessScreen() {
  const controller = useRefInject('ForgotPasswordController');
  return <Success title="Senha atualizada!" onContinue={() => controller.navigateToLoginScreen()} />;
}

const styles = StyleSheet.create({
  picture: {
    alignSelf: 'center',
    alignItems: 'center',
    justifyContent: 'center',
    width: 96,
    height: 96,
    marginTop: 24,
    borderRadius: 48,
  },
  title: { fontSize: 20, lineHeight: 28, fontWeight: '700', textAlign: 'center' },
  text: { marginBottom: 8, fontSize: 16, lineHeight: 24, textAlign: 'center' },
});
