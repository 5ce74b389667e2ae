import { Animate } from '@zq-bc/design-system';
import { type RefObject, useEffect, useLayoutEffect, useRef, useState } from 'react';
import { Animated, Easing, PanResponder } from 'react-native';
import { useNativeDriver } from '../motion';

/** A drag of this share of the sheet's height closes it. */
const CLOSE_RATIO = 0.3;
/** No finger keeps quite still: who moves less than this presses a button that stands in the drag area. */
const DRAG = 8;

interface SheetSettings {
  onClose: () => void;
  isDraggable: boolean;
  disableBounce?: boolean;
}

/** Lives as long as the sheet, so that a drawing in the middle of a drag doesn't disturb it. */
function createMotion(start: number, settings: RefObject<SheetSettings>) {
  /** 0 is the sheet's place, larger is lower. */
  const displacement = new Animated.Value(start);
  let height = 0;
  let dragStart = 0;
  let isClosing = false;

  const spring = (toValue: number, overshootClamping: boolean) =>
    Animate.spring(displacement, {
      toValue,
      speed: 5,
      bounciness: 8,
      overshootClamping,
      useNativeDriver,
    });

  const close = () => {
    if (isClosing) return;
    isClosing = true;
    spring(height, true).start(() => {
      isClosing = false;
      settings.current.onClose();
    });
  };
  const follows = () => settings.current.isDraggable && !isClosing;
  const springBack = () => spring(0, Boolean(settings.current.disableBounce)).start();

  const { panHandlers } = PanResponder.create({
    onStartShouldSetPanResponder: () => true,
    onMoveShouldSetPanResponder: (_event, { dy }) => Math.abs(dy) > DRAG,
    onPanResponderGrant: () => {
      if (!follows()) return;
      displacement.stopAnimation(value => {
        dragStart = value;
      });
    },
    onPanResponderMove: (_event, { dy }) => {
      if (follows()) displacement.setValue(dragStart + Math.max(0, dy));
    },
    onPanResponderRelease: (_event, { dy }) => {
      if (!follows()) return;
      if (dy >= CLOSE_RATIO * height) close();
      else springBack();
    },
    onPanResponderTerminate: () => {
      if (follows()) springBack();
    },
  });
  const measure = (measured: number) => {
    height = measured;
  };
  return { displacement, panHandlers, close, measure };
}

/** Moves a sheet in from `start` points below its place, with the finger, and out when it is to close. */
export function useSheetMotion(start: number, settings: SheetSettings) {
  const latest = useRef(settings);
  useLayoutEffect(() => {
    latest.current = settings;
  });
  const [motion] = useState(() => createMotion(start, latest));

  useEffect(() => {
    const easing = Easing.inOut(Easing.ease);
    Animate.timing(motion.displacement, {
      toValue: 0,
      duration: 300,
      easing,
      useNativeDriver,
    }).start();
  }, [motion]);
  return motion;
}
