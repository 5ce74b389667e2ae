import { type Notice, useNotice } from '@zq-bc/ports';

interface Messages {
  errorMessage?: string;
  successMessage?: string;
}

/** What a controller's state has to say, for the `notice` of the screen's `Frame`. */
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
