/*
 * Tells the member that the new PIN was saved, and names the e-mail that confirms it. The route's
 * action picks the words for both sentences, so one screen serves creating and changing. The
 * screen holds no state and asks the backend for nothing; both ways of leaving it lead home.
 */
import { Announced } from '@zq-bc/design-system';
import { ScrollView, View } from 'react-native';
import { Button } from '../../kit/Button';
import { DynamicSvg } from '../../kit/DynamicSvg';
import { Header } from '../../kit/Header';
import { useStatusBarColor } from '../../kit/StatusBarProvider';
import { Text } from '../../kit/Text';
import { useThemeContext } from '../../kit/theme';
import type { PinInput } from '../../pin/useCreatePin';
import type { ScreenProps } from '../../routes/family';
import { useBackButton } from '../../routes/useBackButton';
import { pictures } from './pictures';

/**
 * Each pair holds a participle for the heading and a noun for the e-mail sentence, both feminine
 * to agree with "senha". So 'create' gives "criada com sucesso" and "a criação da senha".
 */
const words = {
  create: ['criada', 'criação'],
  update: ['alterada', 'alteração'],
};

/** The new PIN holds. */
export function PINSuccess({ route, navigation }: ScreenProps<Pick<PinInput, 'action'>>) {
  const [done, doing] = words[route.params.action];
  useStatusBarColor(useThemeContext().theme.colorsZolt.backgrounds.lightDefault);
  // Shared by the button and the back button, so that going back ends at 'Home' and not at the
  // screen where the PIN was typed.
  const leave = () => navigation.navigate('Home');
  useBackButton(leave);
  return (
    <ScrollView contentContainerStyle={{ flexGrow: 1 }}>
      <Header titleCenter="Senha de 4 dígitos" />
      <View style={{ flex: 1, alignItems: 'center', justifyContent: 'center', gap: 24, padding: 16 }}>
        <DynamicSvg SVG={pictures.Saved} width={180} height={165} />
        <Announced>
          <Text bold type="h3" align="center">
            {`Senha de 4 dígitos ${done} com sucesso!`}
          </Text>
        </Announced>
        <Text align="center">
          {`Enviamos uma mensagem para sua caixa de e-mail confirmando a ${doing} da senha.`}
        </Text>
      </View>
      <View style={{ padding: 16, paddingBottom: 32 }}>
        <Button text="Ir para o início" onPress={leave} />
      </View>
    </ScrollView>
  );
}
