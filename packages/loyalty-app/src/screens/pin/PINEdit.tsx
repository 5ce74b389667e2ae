import { View } from 'react-native';
import { goBack } from '../../core/navigation';
import { Button } from '../../kit/Button';
import { DynamicSvg } from '../../kit/DynamicSvg';
import { Text } from '../../kit/Text';
import { ValuePx } from '../../kit/theme';
import { usePinContext } from '../../pin/PinProvider';
import { useGetPin } from '../../pin/useGetPin';
import type { ScreenProps } from '../../routes/family';
import { Page } from '../../routes/Page';
import { useBackButton } from '../../routes/useBackButton';
import { PINView } from './PINView';
import { PINWaiting } from './PINWaiting';
import { pictures } from './pictures';
import { usePINSafety } from './usePINSafety';

/** Shows the member's PIN when they ask for it, and leads to another one. */
export function PINEdit({ route, navigation }: ScreenProps) {
  const { pin, isPinVisible, setPin, clearPin, togglePinVisibility } = usePinContext();
  const { isInFront, outcomes } = usePINSafety({ route, navigation });
  const { getPin, status } = useGetPin({
    ...outcomes,
    onPinReceived(received) {
      if (!isInFront()) return;
      setPin(received);
      togglePinVisibility();
      // The code's screen may lie over this one.
      navigation.navigate('PINEdit');
    },
    onError(message) {
      if (isInFront()) navigation.navigate('PINError', { message, onPress: goBack });
    },
  });

  const leaveFor = (screen: string) => {
    clearPin();
    navigation.navigate(screen);
  };
  useBackButton(() => leaveFor('Home'));

  if (status === 'loading') return <PINWaiting />;
  return (
    <Page title="Senha de 4 dígitos" closes onLeave={() => leaveFor('Home')}>
      <View style={{ flex: 1, alignItems: 'center', justifyContent: 'center', padding: 16 }}>
        <DynamicSvg SVG={pictures.Known} width={155} height={155} />
        <Text align="center" style={{ marginVertical: ValuePx(32) }}>
          Você já possui uma senha de 4 dígitos cadastrada
        </Text>
        <PINView
          pin={pin}
          isVisible={isPinVisible}
          onEyePress={() => (pin ? togglePinVisibility() : void getPin())}
        />
        <Button
          text="Alterar senha"
          buttonBackgroundColor="primaryLight"
          style={{ width: ValuePx(200), marginTop: ValuePx(48) }}
          onPress={() => leaveFor('PINCreate')}
        />
      </View>
    </Page>
  );
}
