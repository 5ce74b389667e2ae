import { useEffect, useState } from 'react';
import { Keyboard } from 'react-native';

export function useKeyboardVisible(): boolean {
  const [isVisible, setIsVisible] = useState(false);
  useEffect(() => {
    const listening = [
      Keyboard.addListener('keyboardDidShow', () => setIsVisible(true)),
      Keyboard.addListener('keyboardDidHide', () => setIsVisible(false)),
    ];
    return () => {
      for (const listener of listening) listener.remove();
    };
  }, []);
  return isVisible;
}
