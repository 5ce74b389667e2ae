import { useEffect, useRef } from 'react';

/** The longest time between the two taps of a double tap. */
export const DOUBLE_TAP = 500;

let end = 0;

/** Something has opened or closed. For so long a tap on the spot of the one before isn't meant for what is there now. */
export function notePageChange(time = DOUBLE_TAP): void {
  end = Math.max(end, performance.now() + time);
}

export const isPageNew = (): boolean => performance.now() < end;

/** For a button that turns into another one, such as "Ativar" into "Ver produto", or gives way to the next row's. */
export function useNotedStage(stage: unknown): void {
  const last = useRef(stage);
  useEffect(() => {
    if (last.current !== stage) notePageChange();
    last.current = stage;
  }, [stage]);
}
