import { type ParamListBase, useIsFocused, useNavigation } from '@react-navigation/native';
import type { StackNavigationProp } from '@react-navigation/stack';
import { focusFrame, InFrontContext, useFocusOnOpen } from '@zq-bc/design-system';
import { type ComponentProps, useEffect, useEffectEvent, useLayoutEffect, useRef, useState } from 'react';
import { onBackButton } from '~/platform/backButton';
import { HoldablePage } from './HoldablePage';
import type { PageFocus as PhonePageFocus } from './PageFocus';

/** Keeps a keyboard in the page in front: it comes in, stays, and goes back to the control that opened the page. */
export function PageFocus({ isOverlay, isTab, children }: ComponentProps<typeof PhonePageFocus>) {
  const navigation = useNavigation<StackNavigationProp<ParamListBase>>();
  const [isClosing, setClosing] = useState(false);
  const isInFront = useIsFocused() && !isClosing;
  const page = useRef<HTMLDivElement>(null);

  useEffect(
    () => navigation.addListener('transitionStart', ({ data }) => setClosing(Boolean(data?.closing))),
    [navigation],
  );

  useFocusOnOpen(page, isTab);

  useLayoutEffect(() => {
    // The navigator hides the whole card of a covered page from screen readers alone.
    const card = isInFront ? null : page.current?.closest('[aria-hidden]');
    card?.toggleAttribute('inert', true);
    return () => void card?.toggleAttribute('inert', false);
  }, [isInFront]);

  const close = useEffectEvent(() => {
    if (isInFront) navigation.goBack();
    return isInFront;
  });
  useEffect(() => (isOverlay ? onBackButton(() => close()) : undefined), [isOverlay]);

  return (
    <div ref={page} tabIndex={-1} style={focusFrame}>
      <InFrontContext value={isInFront}>
        {isTab ? children : <HoldablePage>{children}</HoldablePage>}
      </InFrontContext>
    </div>
  );
}
