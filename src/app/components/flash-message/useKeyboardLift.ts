import { type ComponentRef, type RefObject, useCallback, useEffect, useState } from 'react';
import { Dimensions, Keyboard, Platform, type View } from 'react-native';

const keyboardNow = () => (Platform.OS === 'web' ? 0 : (Keyboard.metrics()?.height ?? 0));

/** How far a view anchored to its page's bottom edge must rise to rest on the keyboard; 0 without a keyboard. */
export function useKeyboardLift(view: RefObject<ComponentRef<typeof View> | null>, offset: number) {
  const [keyboardHeight, setKeyboardHeight] = useState(keyboardNow);
  const [lift, setLift] = useState(0);
  const applied = lift || offset;

  useEffect(() => {
    const shown = Keyboard.addListener('keyboardDidShow', event =>
      setKeyboardHeight(event.endCoordinates.height),
    );
    const hidden = Keyboard.addListener('keyboardDidHide', () => setKeyboardHeight(0));
    return () => {
      shown.remove();
      hidden.remove();
    };
  }, []);

  const measure = useCallback(() => {
    if (keyboardHeight <= 0) return setLift(0);
    view.current?.measureInWindow((_x, y, _width, height) => {
      const pageBottom = y + height + applied;
      setLift(Math.max(0, pageBottom - (Dimensions.get('window').height - keyboardHeight)));
    });
  }, [keyboardHeight, view, applied]);

  useEffect(measure, [measure]);
  return { bottom: applied, onLayout: measure };
}
