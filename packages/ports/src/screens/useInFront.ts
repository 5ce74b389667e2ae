import { useRef } from 'react';
import { useRefInject } from '../container/DIProvider';

/** Tells at any time whether the screen is in front. Only then may a late answer lead on from it. */
export function useInFront(): () => boolean {
  const isInFront = useRef(false);
  const follow = () => {
    isInFront.current = true;
    return () => {
      isInFront.current = false;
    };
  };
  useRefInject('ScreenNavHook').useVisitEffect(follow, []);
  return () => isInFront.current;
}
