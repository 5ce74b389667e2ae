import { Animate, BRAND_TOKENS as tokens, useColumn } from '@zq-bc/design-system';
import { Fragment, useEffect, useState } from 'react';
import { Animated, Easing, StyleSheet, View } from 'react-native';
import { useNativeDriver } from '~/app/components/motion';
import { Localized } from '~/app/core/texts';
import { hues, styled } from '~/app/core/theme';

const TURN = 3000;
const subscriptions = [1, 2, 3];

/** The outline of subscriptions while they load. A light runs across it. */
export function MySubscriptionLoader() {
  const { width } = useColumn();
  const [progress] = useState(() => new Animated.Value(0));
  useEffect(() => {
    const turn = { toValue: 1, duration: TURN, easing: Easing.linear, useNativeDriver };
    const loop = Animate.loop(Animate.timing(progress, turn));
    loop.start();
    return () => loop.stop();
  }, [progress]);
  const translateX = progress.interpolate({ inputRange: [0, 1], outputRange: [-width, width] });
  const light = <Light style={{ transform: [{ translateX }] }} />;
  return (
    <Outline
      role="progressbar"
      accessibilityLabel={Localized.strings.general.loading}
      testID="my-subscription-loader"
    >
      <Block height={132}>{light}</Block>
      {subscriptions.map(subscription => (
        <Fragment key={subscription}>
          {subscription > 1 && <Separator />}
          <Block height={48} marginTop={24}>
            {light}
          </Block>
          <Block height={88} marginTop={8}>
            {light}
          </Block>
        </Fragment>
      ))}
    </Outline>
  );
}

const Outline = styled(View)({
  flex: 1,
  alignItems: 'center',
  paddingTop: 16,
  backgroundColor: tokens.colorContentWhite,
});
const Block = styled(View)<{ height: number; marginTop?: number }>((_, { height, marginTop }) => ({
  width: '90%',
  height,
  marginTop,
  borderRadius: 8,
  backgroundColor: tokens.colorBackground200,
  overflow: 'hidden',
}));
const Separator = styled(View)({
  width: '90%',
  height: 2,
  marginTop: 24,
  backgroundColor: tokens.colorBackground200,
});
const Light = styled(Animated.View)({
  ...StyleSheet.absoluteFill,
  backgroundImage: `linear-gradient(to bottom right, ${tokens.colorContentLightest}, ${hues.waiting}, ${hues.waiting}, ${tokens.colorContentLightest})`,
});
