import { useEffect, useEffectEvent } from 'react';
import { ScrollView, View } from 'react-native';
import { startOver } from '../../core/navigation';
import { Button } from '../../kit/Button';
import { ScreenTitle } from '../../kit/ScreenTitle';
import { Text } from '../../kit/Text';
import { useWelcome } from '../../providers/WelcomeProvider';
import type { ScreenProps } from '../../routes/family';
import { pictures } from './pictures';

/** Where visitors of the programme's own app sign in, join, or go on without. */
export function Welcome({ navigation }: ScreenProps) {
  const { setStorageFirstAccess } = useWelcome();
  const noteVisit = useEffectEvent(() => setStorageFirstAccess().catch(() => {}));
  useEffect(() => void noteVisit(), []);

  return (
    <ScrollView contentContainerStyle={{ flexGrow: 1, justifyContent: 'center', gap: 24, padding: 16 }}>
      <pictures.OnboardingIllustration width={280} height={210} style={{ alignSelf: 'center' }} />
      <View style={{ gap: 12, marginBottom: 28 }}>
        <ScreenTitle type="h1" bold align="center">
          Boas-vindas à Zolt!
        </ScreenTitle>
        <Text align="center">Entre na sua conta para juntar, trocar e enviar pontos.</Text>
      </View>
      <Button
        text="Entrar na minha conta"
        buttonBackgroundColor="green"
        onPress={() => navigation.navigate('Login')}
      />
      <Button
        text="Criar conta"
        buttonBackgroundColor="primaryLight"
        onPress={() => navigation.navigate('CodeVerification')}
      />
      <Button
        text="Continuar no modo anônimo"
        buttonBackgroundColor="primaryLight"
        onPress={() => startOver('Home')}
      />
    </ScrollView>
  );
}
