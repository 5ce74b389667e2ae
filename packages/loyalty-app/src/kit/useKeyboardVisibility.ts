import { useEffect, useState } from 'react';
import { Keyboard } from 'react-native';

/** Whether the phone's keyboard takes up a part of the screen. */
export function useKeyboardVisibility() {
  const [isKeyboardVisible, setIsKeyboardVisible] = useState(false);
  useEffect(() => {
    const listeners = [
      Keyboard.addListener('keyboardDidShow', () => setIsKeyboardVisible(true)),
      Keyboard.addListener('keyboardDidHide', () => setIsKeyboardVisible(false)),
    ];
    return () => {
      for (const listener of listeners) listener.remove();
    };
  }, []);

  const dismissKeyboard = () => {
    Keyboard.dismiss();
    setIsKeyboardVisible(false);
  };
  return { isKeyboardVisible, dismissKeyboard };
}
