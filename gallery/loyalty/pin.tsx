import { GenericFeedbackSkeleton, Header, Separator } from '@zq-bc/loyalty-app/src/pin/card/CardParts';
import { PinViewerDisplay } from '@zq-bc/loyalty-app/src/pin/card/PinViewerDisplay';
import {
  composeStyles,
  hostCustomizable,
  hostCustomizableDark,
} from '@zq-bc/loyalty-app/src/pin/card/styles';
import { TokenCatcher } from '@zq-bc/loyalty-app/src/pin/card/TokenCatcher';
import { AnimatedLogo } from '@zq-bc/loyalty-app/src/pin/card/ZoltMark';
import { PINInput } from '@zq-bc/loyalty-app/src/screens/pin/PINInput';
import { PINView } from '@zq-bc/loyalty-app/src/screens/pin/PINView';
import { type ReactNode, useState } from 'react';
import { View } from 'react-native';
import { inKit } from './inKit';

const light = hostCustomizable;
const dark = composeStyles(hostCustomizable, hostCustomizableDark);
const noop = () => undefined;
const card = { padding: 16, borderRadius: 10 };

const LightAndDark = ({ draw }: { draw: (styles: typeof light) => ReactNode }) => (
  <View style={{ gap: 8 }}>
    {[light, dark].map(styles => (
      <View key={String(styles.container.backgroundColor)} style={[card, styles.container]}>
        {draw(styles)}
      </View>
    ))}
  </View>
);

/** Takes 123456. */
const Code = ({ styles }: { styles: typeof light }) => {
  const [isLoading, setIsLoading] = useState(false);
  const check = async (code: string) => {
    setIsLoading(true);
    await new Promise(resolve => setTimeout(resolve, 3000));
    setIsLoading(false);
    return code === '123456';
  };
  return (
    <TokenCatcher
      styles={styles}
      phoneNumber="(**) *****-4321"
      tokenExpiration={10}
      isLoading={isLoading}
      onTokenCompleted={check}
      onResendRequest={async () => true}
      onIncidentRequest={noop}
    />
  );
};

function Typed({ hasError = false }) {
  const [pin, setPin] = useState(hasError ? '1234' : '25');
  return <PINInput inputValue={pin} setInputValue={setPin} maxLength={4} hasError={hasError} />;
}

function Shown() {
  const [isVisible, setIsVisible] = useState(true);
  return <PINView pin="2580" isVisible={isVisible} onEyePress={() => setIsVisible(!isVisible)} />;
}

export const pin = inKit({
  'PINInput, PINView': () => (
    <View style={{ gap: 8 }}>
      <Typed />
      <Typed hasError />
      <Shown />
    </View>
  ),
  PinViewerDisplay: () => (
    <LightAndDark
      draw={styles => (
        <>
          <Header
            styles={styles}
            title="Senha de 4 dígitos"
            text="Utilize para trocar seus zolt por descontos no caixa."
          />
          <Separator />
          {[false, true].map(isVisible => (
            <PinViewerDisplay
              key={String(isVisible)}
              styles={styles}
              pin="2580"
              isVisible={isVisible}
              isLoading={!isVisible}
              onVisibilityRequest={noop}
            />
          ))}
        </>
      )}
    />
  ),
  TokenCatcher: () => <LightAndDark draw={styles => <Code styles={styles} />} />,
  GenericFeedbackSkeleton: () => (
    <LightAndDark
      draw={styles =>
        (['success', 'error'] as const).map(type => (
          <GenericFeedbackSkeleton
            key={type}
            styles={styles}
            type={type}
            title="Um título"
            text="E um texto"
          />
        ))
      }
    />
  ),
  AnimatedLogo: () => <AnimatedLogo />,
});
