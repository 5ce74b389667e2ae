import { InFrontContext } from '@zq-bc/design-system';
import { type Ref, use, useEffect, useEffectEvent, useImperativeHandle, useRef, useState } from 'react';
import { type FlashMessageParams, FlashMessageService, flashMessageDuration } from '~/app/core/messages';
import { FlashMessageBanner } from './FlashMessageBanner';

/** Time for the banner to fade away once it was asked to close. */
const CLOSE_DELAY = 300;

/** A page that closes in the same step as it says something has gone by then, and the one beneath is in front. */
export const UNTIL_IN_FRONT = 100;

export interface FlashMessageHandle {
  /** Subscribes the banner again, so that it shows the messages that follow. */
  registerStateChange(): void;
  handleCloseButtonTap(delay?: number): void;
  handleClose(): void;
}

interface FlashMessageProps {
  /** How high the bar is that the page has fixed at its foot: no message lies over it. */
  floor?: number;
  /** Points above the page's bottom edge for messages that name no place of their own. */
  defaultOffsetHeight?: number;
  ref?: Ref<FlashMessageHandle>;
}

/** Shows the latest message on its page until its time runs out. */
export function FlashMessage({ defaultOffsetHeight, floor = 0, ref }: FlashMessageProps) {
  const [params, setParams] = useState<FlashMessageParams>();
  const isInFront = use(InFrontContext);
  const [count, setCount] = useState(0);
  const [isClosing, setIsClosing] = useState(false);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const unsubscribe = useRef<() => void>(undefined);

  const closeBehind = useEffectEvent(() => {
    if (!isInFront) setParams(undefined);
  });

  const [handle] = useState<FlashMessageHandle>(() => {
    const wait = (action: () => void, delay: number) => {
      clearTimeout(timer.current);
      timer.current = setTimeout(action, delay);
    };
    const handleClose = () => setParams(undefined);
    const handleCloseButtonTap = (delay = CLOSE_DELAY) => {
      setIsClosing(true);
      wait(handleClose, delay);
    };
    const receive = (next?: FlashMessageParams) => {
      clearTimeout(timer.current);
      setIsClosing(false);
      setParams(next?.due ? undefined : next);
      setCount(last => last + 1);
      if (!next) return;
      const duration = flashMessageDuration(next);
      if (duration > 0) wait(handleCloseButtonTap, duration);
      else wait(closeBehind, UNTIL_IN_FRONT);
    };
    const registerStateChange = () => {
      unsubscribe.current?.();
      unsubscribe.current = FlashMessageService.onStateChange(receive);
    };
    return { registerStateChange, handleCloseButtonTap, handleClose };
  });
  useImperativeHandle(ref, () => handle, [handle]);

  useEffect(() => {
    handle.registerStateChange();
    return () => {
      clearTimeout(timer.current);
      unsubscribe.current?.();
    };
  }, [handle]);

  if (!params) return null;
  return (
    <FlashMessageBanner
      // The same text once more is news too.
      key={count}
      params={params}
      isClosing={isClosing}
      offset={Math.max(params.offsetHeight || defaultOffsetHeight || 0, floor)}
      onClose={handle.handleCloseButtonTap}
    />
  );
}
