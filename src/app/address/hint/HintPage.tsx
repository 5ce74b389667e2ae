import { useNavigation } from '@react-navigation/native';
import { TitleFocus } from '@zq-bc/design-system';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { type HostInstance, StyleSheet, Text, View } from 'react-native';
import { AssetImage } from '~/app/components/asset-image';
import { Backdrop } from '~/app/components/backdrop';
import { useCloseOnBack } from '~/app/components/header';
import { Touchable } from '~/app/components/touchable';
import { styledText } from '~/app/components/typography';
import { Navigation } from '~/app/core/navigation';
import type { PageProps } from '~/app/core/page';
import { useDarkenedStrip } from '~/app/core/StatusStrip';
import { Localized } from '~/app/core/texts';
import { styled } from '~/app/core/theme';

export interface HintParams {
  /** Where on the screen is what the hint is about. It can be pressed through the hint. */
  anchor: { x: number; y: number; width: number; height: number };
  anchorLabel: string;
  onAnchorTap: () => void;
  title: string;
  text: string;
  /** Path of an icon at the text's end. */
  icon?: string;
  button: string;
  /** What screen readers call the button, where it isn't its text. */
  buttonLabel?: string;
  testID?: string;
  buttonTestID?: string;
  /** The customer has seen it. */
  onClose: () => void;
}

const ARROW = 16;
/** Wider anchors are pointed at near their start. */
const NARROW = 80;
const FAR = 3000;

function Hint({ params, routeKey }: { params: HintParams; routeKey: string }) {
  const { anchorLabel, onAnchorTap, title, text, icon, button, testID, buttonTestID } = params;
  const navigation = useNavigation();
  const tellSeen = useEffectEvent(() => params.onClose());
  // However the hint goes, and before it does, since the page below asks again when it comes back.
  useEffect(() => navigation.addListener('beforeRemove', () => tellSeen()), [navigation]);
  const close = () => Navigation.close(routeKey);
  useCloseOnBack(true, () => void close());
  useDarkenedStrip('hint');
  const page = useRef<HostInstance>(null);
  const [origin, setOrigin] = useState({ x: 0, y: 0 });
  const anchor = { ...params.anchor, x: params.anchor.x - origin.x, y: params.anchor.y - origin.y };
  const bottom = anchor.y + anchor.height;
  const tip = anchor.x + Math.min(anchor.width, NARROW) / 2;
  return (
    <View
      ref={page}
      // On some phones a page begins below the status bar.
      onLayout={() => page.current?.measureInWindow((x, y) => setOrigin({ x, y }))}
      style={{ flex: 1, overflow: 'hidden' }}
    >
      <Shade
        pointerEvents="none"
        style={{
          left: anchor.x - FAR,
          top: anchor.y - FAR,
          width: anchor.width + 2 * FAR,
          height: anchor.height + 2 * FAR,
        }}
      />
      <Backdrop
        accessibilityLabel={Localized.strings.general.close}
        style={StyleSheet.absoluteFill}
        onPress={close}
      />
      <Touchable
        accessibilityLabel={anchorLabel}
        style={[styles.anchor, { left: anchor.x, top: anchor.y, width: anchor.width, height: anchor.height }]}
        onPress={() => close() && onAnchorTap()}
      />
      <Arrow style={{ left: tip - ARROW / 2, top: bottom + ARROW / 2 }} />
      <Bubble testID={testID} style={{ top: bottom + ARROW }}>
        <TitleFocus>
          <Title role="heading">{title}</Title>
        </TitleFocus>
        <View style={{ flexDirection: 'row', alignItems: 'center', gap: 4 }}>
          <Description>{text}</Description>
          {icon && <AssetImage value={icon} size="xxsmall" type="primary" />}
        </View>
        <Done accessibilityLabel={params.buttonLabel ?? button} testID={buttonTestID} onPress={close}>
          <DoneText>{button}</DoneText>
        </Done>
      </Bubble>
    </View>
  );
}

/** Explains once what something on the page below is for. */
export const HintPage = ({ route: { params, key } }: PageProps<'HintPage'>) =>
  params?.anchor ? <Hint params={params} routeKey={key} /> : null;

const styles = StyleSheet.create({ anchor: { position: 'absolute' } });

/** Everything but the anchor, which its wide borders leave free. */
const Shade = styled(View)(({ color }) => ({
  position: 'absolute',
  borderWidth: FAR,
  borderColor: color.overlay,
}));
const Arrow = styled(View)(({ color }) => ({
  position: 'absolute',
  width: ARROW,
  height: ARROW,
  backgroundColor: color.white,
  transform: [{ rotate: '45deg' }],
}));
const Bubble = styled(View)(({ border, color }) => ({
  position: 'absolute',
  left: 16,
  right: 16,
  gap: 8,
  padding: 16,
  paddingBottom: 4,
  borderRadius: border.radiusMedium,
  backgroundColor: color.white,
}));
const Title = styledText('medium', 'bold', ({ color }) => ({ color: color.black }));
const Description = styledText('small', 'medium', ({ color }) => ({ flexShrink: 1, color: color.black }));
const Done = styled(Touchable)({
  alignSelf: 'flex-end',
  minWidth: 44,
  minHeight: 44,
  alignItems: 'flex-end',
  justifyContent: 'center',
});
const DoneText = styled(Text)(({ fontFamily, redesignTheme }) => ({
  color: redesignTheme.color.brand.brand500,
  fontFamily: fontFamily.primary.bold,
  fontSize: 15,
}));
