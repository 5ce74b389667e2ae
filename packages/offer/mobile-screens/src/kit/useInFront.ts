import { useRefInject } from '@zq-bc/ports';
import { useRef } from 'react';

/** Tells at any time whether the screen is in front. */
export function useInFront(): () => boolean {
  const isInFront = useRef(false);
  const follow = () => {
    isInFront.current = true;
    return () => {
      isInFront.current = false;
    };
  };
  useRefInject('ScreenNavHook').useFocusEffect(follow, []);
  return () => isInFront.current;
}
