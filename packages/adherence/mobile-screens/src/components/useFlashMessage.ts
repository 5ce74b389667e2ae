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
  /** What went wrong is being tried again. */
  forgetError: () => void;
} {
  const [flashMessage, setNotice] = useNotice();
  const show = ({ errorMessage, successMessage }: Messages) => {
    const message = errorMessage || successMessage;
    if (message) setNotice({ message, isGood: !errorMessage });
  };
  const forgetError = () => {
    if (!flashMessage?.isGood) setNotice(undefined);
  };
  return { flashMessage, show, forgetError };
}

/** Shows what a state has to say, and an error as long as the state has it. */
export function useFlashed({ errorMessage, successMessage }: Messages): Notice | undefined {
  const { flashMessage, show, forgetError } = useFlashMessage();
  const tell = useEffectEvent((messages: Messages) => {
    if (!messages.errorMessage) forgetError();
    show(messages);
  });
  useEffect(() => tell({ errorMessage, successMessage }), [errorMessage, successMessage]);
  return flashMessage;
}

/** A controller's state, and what it has to say. */
export function useToldState<State extends Messages>(
  controller: Followed<State>,
): [state: State, flashMessage: Notice | undefined] {
  const state = useControllerState(controller);
  return [state, useFlashed(state)];
}
