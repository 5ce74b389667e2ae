import { Animate } from '@zq-bc/design-system';
import { type ReactNode, useEffect, useState } from 'react';
import { Animated, Pressable, View } from 'react-native';
import { AssetImage } from '~/app/components/asset-image';
import { useNativeDriver } from '~/app/components/motion';
import { Thumbnail } from '~/app/components/thumbnail';
import { BodyBold } from '~/app/components/typography';
import { styled } from '~/app/core/theme';
import { ZivoButtonSparkles } from '../button/ZivoButtonSparkles';

type Motion = 'swing' | 'pulse';

const DURATION = 500;

/** Moves its content once when it first shows, and swings it again at each tap. */
function Lively({ animation, children }: { animation: Motion; children: ReactNode }) {
  const [progress] = useState(() => new Animated.Value(0));
  const [motion, setMotion] = useState(animation);
  const play = () => {
    progress.setValue(0);
    Animate.timing(progress, { toValue: 1, duration: DURATION, useNativeDriver }).start();
  };
  // biome-ignore lint/correctness/useExhaustiveDependencies: it plays by itself only when it comes
  useEffect(play, []);
  const rotate = progress.interpolate({
    inputRange: [0, 0.2, 0.4, 0.6, 0.8, 1],
    outputRange: ['0deg', '15deg', '-10deg', '5deg', '-5deg', '0deg'],
  });
  const scale = progress.interpolate({ inputRange: [0, 0.5, 1], outputRange: [1, 1.1, 1] });
  return (
    <Pressable
      accessible={false}
      onPress={() => {
        setMotion('swing');
        play();
      }}
    >
      <Animated.View style={{ transform: [motion === 'swing' ? { rotate } : { scale }] }}>
        {children}
      </Animated.View>
    </Pressable>
  );
}

/** An amount of money that an offer gives. */
export const ZivoMoney = ({ value }: { value: string }) => (
  <Badge>
    <AssetImage value="image.custom.zivo.money" size="medium" />
    <BodyBold center>{value}</BodyBold>
  </Badge>
);

export const ZivoSparkles = ({ children }: { children?: ReactNode }) => (
  <Badge>
    <ZivoButtonSparkles />
    {children}
  </Badge>
);

interface SurpriseProps {
  /** Shows what is inside. */
  open?: boolean;
  animation?: Motion;
}

/** A gift, or the product that was in it. */
export const ZivoGift = ({ open, img, animation = 'swing' }: SurpriseProps & { img: string }) => (
  <ZivoSparkles>
    {open ? (
      <Lively animation={animation}>
        <Badge>
          <Thumbnail img={{ uri: img }} size="large" />
        </Badge>
      </Lively>
    ) : (
      <AssetImage value="image.custom.zivo.gift" size="large" />
    )}
  </ZivoSparkles>
);

/** An envelope, or the amount that was in it. */
export const ZivoEnvelope = ({ open, value, animation = 'pulse' }: SurpriseProps & { value: string }) => (
  <ZivoSparkles>
    {open ? (
      <Lively animation={animation}>
        <Badge>
          <AssetImage value="image.custom.zivo.envelopeOpen" size="large" />
          <BodyBold center>{value}</BodyBold>
        </Badge>
      </Lively>
    ) : (
      <AssetImage value="image.custom.zivo.envelope" size="large" />
    )}
  </ZivoSparkles>
);

const Badge = styled(View)({ alignItems: 'center', justifyContent: 'center' });
