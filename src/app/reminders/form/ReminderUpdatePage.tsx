import { ChangedError, useSubmission } from '@zq-bc/ports';
import { useState } from 'react';
import { AlertContent } from '~/app/components/alert-content';
import { Root, VSeparator } from '~/app/components/layout';
import { LinkButton } from '~/app/components/link-button';
import { ModalComponent } from '~/app/components/modal';
import { Container } from '~/app/core/container';
import type { RequestFailure } from '~/app/core/graphql';
import { FlashMessageService, FlashMessageType, showError } from '~/app/core/messages';
import { Navigation, useClosePage } from '~/app/core/navigation';
import { AppPageComponent, type PageProps } from '~/app/core/page';
import { useContainer } from '~/app/core/StateContainer';
import { Localized } from '~/app/core/texts';
import { reminderEvents } from '../reminderEvents';
import type { Reminder, ReminderInput } from '../state/Reminder';
import { ReminderProvider } from '../state/ReminderProvider';
import { seeReminder } from '../state/seeReminder';
import { ReminderForm } from './ReminderForm';
import { tellSaved } from './tellSaved';

function ReminderUpdate({ opened }: { opened: Reminder }) {
  const { update, remove } = Localized.strings.reminder;
  const reminders = Container.get(ReminderProvider);
  // The one that the page was opened with may have changed since.
  const [{ reminder, round }, show] = useState(() => ({
    reminder: reminders.state.reminderList.find(other => other.reminderId === opened.reminderId) ?? opened,
    /** The form begins anew with each. */
    round: 0,
  }));
  const [seen] = useState(() => seeReminder(reminder));
  const isUpdating = useContainer(ReminderProvider, state => state.update.loading);
  const [isRemoving, submit] = useSubmission();
  const [isAsking, setAsking] = useState(false);
  const close = useClosePage();

  /** `work` tells whether the page is done with. */
  const run = async (work: () => Promise<boolean>) => {
    try {
      if (await work()) close();
    } catch (failure) {
      showError((failure as RequestFailure).message);
      if (failure instanceof ChangedError) show({ reminder: failure.now, round: round + 1 });
    }
  };
  const { reminderId } = reminder;
  const save = async (input: ReminderInput) => {
    reminderEvents.changed();
    if (!(await reminders.update(reminderId, input, seen))) return false;
    const saved = reminders.state.reminderList.find(other => other.reminderId === reminderId);
    return tellSaved(saved, update.success);
  };
  const removeIt = async () => {
    reminderEvents.removed();
    if (!(await reminders.remove(reminderId))) return false;
    FlashMessageService.show({ type: FlashMessageType.Success, message: remove.success }, true);
    return true;
  };
  return (
    <>
      <ReminderForm
        key={round}
        isInitialHoursCrescent
        reminder={reminder}
        loading={isUpdating}
        submitButtonLabel={update.submit}
        onSubmit={input => run(() => save(input))}
      >
        <LinkButton alert expanded text={remove.submit} onTap={() => setAsking(true)} />
        <VSeparator />
      </ReminderForm>
      <ModalComponent isVisible={isAsking} onClose={() => !isRemoving && setAsking(false)}>
        <AlertContent
          title={remove.title}
          description={remove.description}
          loading={isRemoving}
          neutral={{ onTap: () => !isRemoving && setAsking(false) }}
          alert={{ onTap: () => void submit(() => run(removeIt)) }}
        />
      </ModalComponent>
    </>
  );
}

/** Changes or deletes a reminder. */
export class ReminderUpdatePage extends AppPageComponent<PageProps<'ReminderUpdatePage'>> {
  override componentDidMount(): void {
    Navigation.events().bindComponent(this);
  }

  override componentDidAppear(): void {
    reminderEvents.shown();
  }

  override render() {
    const { guard, route } = this.props;
    return (
      <Root>{guard?.authorized && route.params && <ReminderUpdate opened={route.params.reminder} />}</Root>
    );
  }
}
