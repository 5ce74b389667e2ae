import { type Followed, type Notice, useControllerState, useNotice } from '@zq-bc/ports';
import { useEffect, useEffectEvent } from 'react';

interface Messages {
  errorMessage?: string;
  successMessage?: string;
}

/** What there is to say of a controller's state, for the `notice` of the screen's `Frame`. */
export function useFlashMessage(): {
  flashMessage: Notice | undefined;
  show: (state: Messages) => void;
} {
  const [flashMessage, setNotice] = useNotice();
  const show = ({ errorMessage, successMessage }: Messages) => {
    const message = errorMessage || successMessage;
    if (message) setNotice({ message, isGood: !errorMessage });
  };
  return { flashMessage, show };
}

/** Shows for a moment what each new state has to say. */
export function useFlashed(state: Messages): Notice | undefined {
  const { flashMessage, show } = useFlashMessage();
  const tell = useEffectEvent(show);
  useEffect(() => tell(state), [state]);
  return flashMessage;
}

/** A controller's state, and for a moment what it has to say. */
export function useToldState<State extends Messages>(
  controller: Followed<State>,
): [state: State, flashMessage: Notice | undefined] {
  const state = useControllerState(controller);
  return [state, useFlashed(state)];
}
