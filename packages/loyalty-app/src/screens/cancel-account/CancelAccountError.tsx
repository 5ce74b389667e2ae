/*
 * Tells the member that ending the account failed and offers another try or the way home. The
 * screen before may pass its own tryAgain in the params; this one runs it and shows the button as
 * loading meanwhile, but doesn't navigate after it. With isInDoubt it adds that the request may
 * have been registered all the same.
 */
import { useState } from 'react';
import { ScrollView, View } from 'react-native';
import { startOver } from '../../core/navigation';
import { Button } from '../../kit/Button';
import { Text } from '../../kit/Text';
import type { ScreenProps } from '../../routes/family';
import { ResultBand } from '../../routes/ResultBand';
import { useWayBack } from '../../routes/useWayBack';

/**
 * Serves both as the way out and as the retry when the route brings none.
 */
const leave = () => startOver('Home');

/** Something that should end the account has failed. What is tried again leads on by itself. */
export function CancelAccountError({
  route,
}: ScreenProps<{ tryAgain?: () => Promise<void> | void; isInDoubt?: boolean } | undefined>) {
  const [isTrying, setIsTrying] = useState(false);
  const leaveAfterwards = useWayBack(isTrying, leave);

  const tryAgain = async () => {
    setIsTrying(true);
    // Awaiting works for both kinds of retry, a promise or a plain call, so the button stops
    // loading only after the work has ended.
    await (route.params?.tryAgain ?? leave)();
    setIsTrying(false);
  };

  return (
    <ScrollView contentContainerStyle={{ flexGrow: 1 }}>
      <ResultBand hasFailed title={'Ops! Algo deu errado\nNão foi possível seguir com a sua solicitação'} />
      <View style={{ flex: 1, justifyContent: 'space-between', gap: 32, padding: 16, paddingVertical: 32 }}>
        <View style={{ gap: 16 }}>
          {route.params?.isInDoubt && (
            <Text bold colorName="grey5">
              Não recebemos a confirmação: sua solicitação pode ter sido registrada. Se foi, ela não se
              repete.
            </Text>
          )}
          <Text colorName="grey5">Tente novamente ou entre em contato com a Central de Ajuda Zolt</Text>
        </View>
        <View style={{ gap: 16 }}>
          <Button text="Tentar novamente" loading={isTrying} onPress={() => void tryAgain()} />
          <Button
            text="Voltar para o início"
            buttonBackgroundColor="primaryLight"
            onPress={leaveAfterwards}
          />
        </View>
      </View>
    </ScrollView>
  );
}
