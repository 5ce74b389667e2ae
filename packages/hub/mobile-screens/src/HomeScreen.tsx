import { Button } from '@zq-bc/design-system';
import { useRefInject } from '@zq-bc/ports';
import { StyleSheet, Text, View } from 'react-native';

/** Shows what the hub's content factory makes, and a way on when that is nothing. */
export function HomeScreen() {
  const content = useRefInject('HomeContetFactory').create();
  const theme = useRefInject('Theme');
  const home = useRefInject('HomeController');
  if (content) return content;

  const message = {
    color: theme.get('colors.globalContent900'),
    fontFamily: theme.get('fontFamily.openSans'),
  };
  return (
    <View style={[styles.screen, { backgroundColor: theme.get('colors.globalBackgroundWhite') }]}>
      <Text style={[styles.message, message]}>Ainda não há nada por aqui.</Text>
      <Button label="Ir para o início" onPress={() => void home.goToHome()} />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 24, padding: 16 },
  message: { fontSize: 16, lineHeight: 24, textAlign: 'center' },
});
