import { type Notice, useControllerState, useInFront, useRefInject, useSubmission } from '@zq-bc/ports';
import type { CaregiverLinkInput } from '@zq-bc-adherence/business-impl/contracts';
import { useFlashMessage } from '../components/useFlashMessage';

const NOT_DONE = 'Não foi possível concluir. Tente novamente.';

type Change = () => Promise<boolean>;

interface PeopleChange {
  isChanging: boolean;
  notice: Notice | undefined;
  tell: (message: string) => void;
  /** Runs one change at a time, and goes on when it was done and the screen is still in front. */
  change: (run: Change, onDone: () => void) => Promise<void>;
  /** What names the bond between the customer and somebody else. */
  findLink: (id: number | string) => Promise<CaregiverLinkInput>;
}

/** Changes something between the customer and the people who support them or whom they support. */
export function usePeopleChange(): PeopleChange {
  const controller = useRefInject('CaregiverAdherenceController');
  const users = useRefInject('UserRepository');
  // It tells only those who follow it why something failed.
  useControllerState(controller);
  const isInFront = useInFront();
  const [isChanging, submit] = useSubmission();
  const { flashMessage, show } = useFlashMessage();
  return {
    isChanging,
    notice: flashMessage,
    tell: successMessage => show({ successMessage }),
    change: (run, onDone) =>
      submit(async () => {
        if (await run()) return isInFront() ? onDone() : undefined;
        // The app says when the session has ended.
        if (!(await users.isUserLoggedIn())) return;
        const { errorMessage } = controller.getState();
        show({ errorMessage: errorMessage || NOT_DONE });
      }),
    findLink: async id => ({ cpf: (await users.getCurrentUser()).cpf, member_caregiver_id: id }),
  };
}
