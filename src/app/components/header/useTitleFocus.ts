import { type RefObject, useEffect, useRef } from 'react';
import type { HostInstance } from 'react-native';
import { focusView } from '~/platform/focusView';

/** For a page's title: phones leave screen readers where the control was that opened the page. */
export function useTitleFocus(): RefObject<HostInstance | null> {
  const title = useRef<HostInstance>(null);
  useEffect(() => focusView(title.current), []);
  return title;
}
