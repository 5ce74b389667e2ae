import { Animate } from '@zq-bc/design-system';
import { clock, isMessageShown, useShortMessage } from '@zq-bc/ports';
import { useEffect, useState } from 'react';
import { Animated, Easing, View } from 'react-native';
import { AssetImage } from '~/app/components/asset-image';
import { useNativeDriver } from '~/app/components/motion';
import { Touchable } from '~/app/components/touchable';
import { styledText } from '~/app/components/typography';
import { Container } from '~/app/core/container';
import { captureException } from '~/app/core/logging';
import { useContainer } from '~/app/core/StateContainer';
import { LocalDataSource } from '~/app/core/storage';
import { Localized } from '~/app/core/texts';
import { hues, styled, useLargeText } from '~/app/core/theme';
import { ZOLT_CONSTS, ZoltProvider } from '~/app/loyalty';
import { openProgramme } from './openProgramme';

const { COUNT_DAYS_POPUP_REGISTER: LAST_SHOWN } = ZOLT_CONSTS;
const DAY = 86_400_000;
const PAUSE = 7;
const FADE = 1000;
const SHOWN = 7000;

/** At most once a week. */
async function isDue(): Promise<boolean> {
  const last = await Container.get(LocalDataSource).get<string>(LAST_SHOWN);
  return !last || Math.round((Date.now() - Date.parse(last)) / DAY) > PAUSE;
}

const keepTime = () =>
  Container.get(LocalDataSource).set(LAST_SHOWN, clock.now().toString()).catch(captureException);

/** Invites to join the programme, for some seconds. */
export function ZoltPopUpRegister() {
  const [isVisible, setVisible] = useState(false);
  const [isEnabled, setEnabled] = useState(false);
  const isLarge = useLargeText();
  const [opacity] = useState(() => new Animated.Value(0));
  const [progress] = useState(() => new Animated.Value(0));

  useEffect(() => {
    const start = async () => {
      setEnabled(await Container.get(ZoltProvider).getEnablePopUpRegister());
      setVisible((await isDue()) && !isMessageShown());
    };
    start().catch(captureException);
  }, []);
  useEffect(() => {
    if (!isVisible) return;
    const fade = (toValue: number) => Animate.timing(opacity, { toValue, duration: FADE, useNativeDriver });
    const run = { toValue: 1, duration: SHOWN, easing: Easing.linear, useNativeDriver };
    // biome-ignore lint/plugin: it keeps the time, and the motion is how it shows it
    const showing = Animated.timing(progress, run);
    const motion = Animated.sequence([Animated.parallel([fade(1), showing]), fade(0)]);
    motion.start(({ finished }) => {
      if (!finished) return;
      setVisible(false);
      void keepTime();
    });
    return () => motion.stop();
  }, [isVisible, opacity, progress]);

  const isInFront = useShortMessage(isVisible && isEnabled);
  if (!isInFront) return null;
  const open = () => {
    setVisible(false);
    void keepTime();
    openProgramme();
  };
  const { title, subTitle, active } = Localized.strings.zolt.pop_up_register;
  const scaleX = progress.interpolate({ inputRange: [0, 1], outputRange: [1, 0] });
  return (
    <Place style={{ opacity }}>
      <ContainerPopUpRegister accessibilityLabel={`${title} ${subTitle}. ${active}`} onPress={open}>
        <AssetImage value="icon.custom.zolt.countZolt" type="black" height={24} />
        <View style={{ flex: 1 }}>
          <Title>{title}</Title>
          <SubTitle>{subTitle}</SubTitle>
          {isLarge && <Title>{active}</Title>}
        </View>
        {!isLarge && <Title>{active}</Title>}
        <Progress style={{ transform: [{ scaleX }] }} />
      </ContainerPopUpRegister>
    </Place>
  );
}

/** The invitation, for those who are no members yet and haven't asked to become one. */
export function ZoltInvitation() {
  const isInvited = useContainer(ZoltProvider, () => Container.get(ZoltProvider).isInvited());
  return isInvited && <ZoltPopUpRegister />;
}

const Place = styled(Animated.View)({
  position: 'absolute',
  right: 0,
  bottom: 20,
  left: 0,
  zIndex: 10,
  minHeight: 90,
  alignItems: 'center',
});
const ContainerPopUpRegister = styled(Touchable)({
  flexGrow: 1,
  width: '90%',
  flexDirection: 'row',
  alignItems: 'center',
  gap: 12,
  paddingVertical: 8,
  paddingHorizontal: 16,
  borderRadius: 10,
  backgroundColor: hues.zolt.sky,
  overflow: 'hidden',
});
const Title = styledText('medium', 'bold', ({ color }) => ({ color: color.black }));
const SubTitle = styledText('small', 'regular', ({ color }) => ({ color: color.black }));
const Progress = styled(Animated.View)({
  position: 'absolute',
  bottom: 0,
  left: 0,
  right: 0,
  height: 6,
  transformOrigin: 'left',
  borderRadius: 10,
  backgroundColor: hues.zolt.blue,
});
