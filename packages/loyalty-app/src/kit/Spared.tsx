import { NavigationContext } from '@react-navigation/native';
import { type ReactNode, use, useEffect, useState } from 'react';
import { View } from 'react-native';

/** Until then the screen in front has opened, and members who only had a look are back. */
const COVERED_FOR = 2000;

/** Whether the screen around has been covered by another one for a while. */
export function useIsCovered(): boolean {
  const navigation = use(NavigationContext);
  const [isCovered, setIsCovered] = useState(false);

  useEffect(() => {
    if (!navigation) return;
    let timer: ReturnType<typeof setTimeout> | undefined;
    const stops = [
      navigation.addListener('blur', () => {
        clearTimeout(timer);
        timer = setTimeout(() => setIsCovered(true), COVERED_FOR);
      }),
      navigation.addListener('focus', () => {
        clearTimeout(timer);
        setIsCovered(false);
      }),
    ];
    return () => {
      clearTimeout(timer);
      for (const stop of stops) stop();
    };
  }, [navigation]);
  return isCovered;
}

/**
 * What keeps nothing of its own goes while nobody sees it, and leaves its room: phones pay for each view that is drawn. In a
 * row it is as high as its neighbours.
 */
export function Spared({ isCovered, children }: { isCovered: boolean; children: ReactNode }) {
  const [size, setSize] = useState<{ width: number; height: number }>();
  const isEmpty = isCovered && size !== undefined;
  return (
    <View
      style={[{ flexDirection: 'row' }, isEmpty && size]}
      onLayout={({ nativeEvent: { layout } }) => {
        if (layout.width > 0) setSize({ width: layout.width, height: layout.height });
      }}
    >
      {!isEmpty && children}
    </View>
  );
}
