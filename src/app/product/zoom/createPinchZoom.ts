import { Animate } from '@zq-bc/design-system';
import { Animated, type GestureResponderEvent, PanResponder } from 'react-native';
import { useNativeDriver } from '~/app/components/motion';

const LARGEST = 4;
const DOUBLE_TAP_SCALE = 2.5;
const DOUBLE_TAP = 300;

type Touches = GestureResponderEvent['nativeEvent']['touches'];

const within = (value: number, limit: number) => Math.max(-limit, Math.min(limit, value));

function spread([one, other]: Touches): number {
  return one && other ? Math.hypot(one.pageX - other.pageX, one.pageY - other.pageY) : 0;
}

interface Size {
  width: number;
  height: number;
}

/** Scale and place of a picture that two fingers enlarge, one finger moves, and two quick taps do either. */
export function createPinchZoom({ width, height }: Size, onZoom: (isZoomed: boolean) => void) {
  const scale = new Animated.Value(1);
  const place = new Animated.ValueXY();
  const now = { scale: 1, x: 0, y: 0 };
  let start = { ...now, spread: 0 };
  let lastTap = 0;

  /** The picture never leaves its frame. */
  const show = (next: typeof now) => {
    now.scale = Math.max(1, Math.min(LARGEST, next.scale));
    now.x = within(next.x, (width * (now.scale - 1)) / 2);
    now.y = within(next.y, (height * (now.scale - 1)) / 2);
  };
  const jump = () => {
    scale.setValue(now.scale);
    place.setValue(now);
  };
  const glide = () => {
    const options = { duration: 200, useNativeDriver };
    Animated.parallel([
      Animate.timing(scale, { ...options, toValue: now.scale }),
      Animate.timing(place, { ...options, toValue: now }),
    ]).start();
  };
  const begin = (touches: Touches) => {
    start = { ...now, spread: spread(touches) };
  };
  const isTwoFingers = ({ nativeEvent: { touches } }: GestureResponderEvent) => touches.length === 2;

  const { panHandlers } = PanResponder.create({
    onStartShouldSetPanResponder: () => true,
    onStartShouldSetPanResponderCapture: isTwoFingers,
    onMoveShouldSetPanResponderCapture: event => isTwoFingers(event) || now.scale > 1,
    onPanResponderTerminationRequest: () => now.scale === 1,
    // Android's list turns the pages of what isn't enlarged only when nothing forbids it,
    onShouldBlockNativeResponder: () => now.scale > 1,
    // and would take two fingers, too.
    onPanResponderStart: event => {
      if (isTwoFingers(event)) onZoom(true);
    },
    onPanResponderTerminate: () => onZoom(now.scale > 1),
    onPanResponderGrant: ({ nativeEvent }) => begin(nativeEvent.touches),
    onPanResponderMove: ({ nativeEvent: { touches } }, { dx, dy }) => {
      const fingers = spread(touches);
      // A second finger has come or gone: the gesture starts anew from here.
      if (fingers > 0 !== start.spread > 0) begin(touches);
      if (fingers) show({ ...start, scale: (start.scale * fingers) / start.spread });
      else if (now.scale > 1) show({ ...now, x: start.x + dx, y: start.y + dy });
      jump();
    },
    onPanResponderRelease: (_event, { dx, dy }) => {
      const isTap = Math.hypot(dx, dy) < 8;
      const time = Date.now();
      if (isTap && time - lastTap < DOUBLE_TAP) {
        show({ x: 0, y: 0, scale: now.scale > 1 ? 1 : DOUBLE_TAP_SCALE });
        glide();
        lastTap = 0;
      } else lastTap = isTap ? time : 0;
      onZoom(now.scale > 1);
    },
  });
  const reset = () => {
    show({ x: 0, y: 0, scale: 1 });
    jump();
  };
  return { panHandlers, reset, transform: [...place.getTranslateTransform(), { scale }] };
}
