import { Container } from '~/app/core/container';
import { CustomerContainer } from '~/app/core/customerState';
import { mutateOrThrow, NetworkStatusProvider, onReturnOrOnline, RequestFailure } from '~/app/core/graphql';
import { captureException } from '~/app/core/logging';
import { isUnplanned, LocalNotifications, type Notice, REMINDERS } from '~/app/core/push';
import { LiveQuery } from '~/app/core/query';
import { UserProvider } from '~/app/core/session';
import { loadStrings } from '~/app/core/texts';
import { nextStart } from './formClock';
import {
  buildReminderNotification,
  getAndroidActions,
  isSnoozed,
  noticesOf,
  snoozedNotice,
} from './noticesOf';
import { type Reminder, type ReminderInput, toInput } from './Reminder';
import { checkSeen, type SeenReminder } from './seeReminder';

interface Operation {
  loading: boolean;
  /** Why it failed the last time. */
  error?: RequestFailure;
}

interface ReminderState {
  reminderList: readonly Reminder[];
  fetch: Operation;
  create: Operation;
  update: Operation;
  remove: Operation;
}

const idle: Operation = { loading: false };

type Named = Pick<Reminder, 'reminderId'>;

const isOf =
  ({ kind }: Notice) =>
  ({ reminderId }: Named) =>
    reminderId === kind.userInfo?.reminderId;

const toRecord = ({ productId, ...input }: ReminderInput) => ({
  ...input,
  productId: typeof productId === 'number' ? productId : null,
  productIdString: String(productId),
});

/**
 * The customer's product reminders, and their notices on the phone, which are made anew whenever the list changes. With
 * the customer, both go by themselves.
 */
export class ReminderProvider extends CustomerContainer<ReminderState> {
  state: ReminderState = { reminderList: [], fetch: idle, create: idle, update: idle, remove: idle };
  private readonly list = new LiveQuery('list-reminder', { fetchPolicy: 'no-cache' });
  private readonly notices = Container.get(LocalNotifications);
  private readonly session = Container.get(UserProvider);
  private lastSaving: Promise<unknown> = Promise.resolve();

  readonly getAndroidActions = getAndroidActions;
  readonly buildReminderNotification = buildReminderNotification;

  constructor() {
    super();
    this.session.onLogin(() => this.handleLogin());
    if (this.session.isLogged()) void this.handleLogin();
    // They may have been changed on another phone.
    onReturnOrOnline(() => {
      const { hasInternetConnection } = Container.get(NetworkStatusProvider).state;
      if (hasInternetConnection && this.session.isLogged()) void this.handleLogin();
    });
  }

  async handleLogin(): Promise<void> {
    // Asked again when the customer comes back; the list page offers to try at once.
    await this.fetch().catch(() => {});
  }

  async handleLogout(): Promise<void> {
    await this.notices.cancel(REMINDERS);
  }

  override reset(): unknown {
    super.reset();
    // The next customer doesn't wait for what hangs.
    this.lastSaving = Promise.resolve();
    return this.handleLogout();
  }

  /** Rejects when the list can't be loaded; then the last one counts on, and so do its notices. */
  async fetch(): Promise<void> {
    this.setState({ fetch: { loading: true } });
    const answer = await this.list.ask();
    if (!answer) return this.whenLoaded(); // A later question answers in its place.
    if (answer.error) {
      this.setState({ fetch: { loading: false, error: answer.error } });
      throw answer.error;
    }
    await this.keep(answer.data.listReminder, { fetch: idle });
  }

  /** Gives the new reminder; nothing when the customer has gone meanwhile. */
  async create(input: ReminderInput): Promise<Reminder | undefined> {
    let created: Reminder | undefined;
    const reminder = toRecord(input);
    await this.change('create', undefined, async list => {
      const known = new Set(list().map(({ reminderId }) => reminderId));
      const isNew = (other: Reminder) =>
        !known.has(other.reminderId) && other.productIdString === reminder.productIdString;
      const variables = { reminder };
      const answer = await mutateOrThrow('create-reminder', variables, {
        async whenLost(ask) {
          const found = (await ask('list-reminder')).listReminder.find(isNew);
          return found && { reminder: found };
        },
      });
      created = answer.reminder;
      // Whoever has been back in the app meanwhile has it in their list already.
      const isOther = ({ reminderId }: Reminder) => reminderId !== answer.reminder.reminderId;
      return [...list().filter(isOther), created];
    });
    return created;
  }

  /**
   * Tells whether it is saved; it isn't when the customer has gone meanwhile. Fails when the reminder is no longer as they have
   * `seen` it.
   */
  update(reminderId: number, input: ReminderInput, seen?: SeenReminder): Promise<boolean> {
    const check = (now?: Reminder) => {
      if (seen) checkSeen(seen, now);
      return input;
    };
    return this.save(reminderId, check, seen);
  }

  /** Tells whether it is gone, as `update` does. */
  async remove(reminderId: number): Promise<boolean> {
    const isOther = (reminder: Reminder) => reminder.reminderId !== reminderId;
    const isDone = await this.change('remove', reminderId, async list => {
      const variables = { reminderId };
      await mutateOrThrow('remove-reminder', variables, {
        async whenLost(ask) {
          const { listReminder } = await ask('list-reminder');
          return listReminder.every(isOther) ? { removeReminder: true } : undefined;
        },
      });
      return list().filter(isOther);
    });
    // One that the phone has shown already could be put off, and would ring again.
    await this.cancelReminderNotification({ reminderId });
    return isDone;
  }

  /** The customer has bought another package, which begins with the next dose. */
  async restart(reminderId: number): Promise<void> {
    // The notice may have started the app.
    await this.session.restored;
    await this.save(reminderId, now => now && { ...toInput(now), startDate: nextStart(now) });
  }

  /** Tells of the dose once more in ten minutes; all that is to come stays as it is. */
  async snooze(reminder: Reminder): Promise<void> {
    await loadStrings();
    await this.notices.schedule(REMINDERS, snoozedNotice(reminder));
  }

  /** Tells the phone what there is to show. One step does it, so no notice gets lost and none rings twice. */
  async scheduleAllRemindersNotifications(): Promise<void> {
    await loadStrings();
    const { reminderList } = this.state;
    const isKept = (notice: Notice) =>
      (isSnoozed(notice) || isUnplanned(notice)) && reminderList.some(isOf(notice));
    await this.notices.update(REMINDERS, held => [
      ...held.filter(isKept),
      ...reminderList.flatMap(noticesOf),
    ]);
  }

  /** The same for one reminder, whose earlier notices go. */
  async scheduleReminderNotification(reminder: Reminder): Promise<void> {
    await loadStrings();
    await this.notices.update(REMINDERS, held => [
      ...held.filter(notice => !isOf(notice)(reminder)),
      ...noticesOf(reminder),
    ]);
  }

  async cancelReminderNotification(reminder: Named): Promise<void> {
    await this.notices.cancel(REMINDERS, notice => isOf(notice)(reminder));
  }

  /** Ends with the question that is on its way. */
  whenLoaded(): Promise<void> {
    return new Promise((done, fail) => {
      const check = () => {
        const { loading, error } = this.state.fetch;
        if (loading) return;
        stop();
        if (error) fail(error);
        else done();
      };
      const stop = this.subscribe(check);
      check();
    });
  }

  /**
   * Saves what `choose` gives for the reminder as it is now, since another phone may have changed it. One at a time: a notice's
   * button may be pressed while a form is being saved.
   */
  private save(
    reminderId: number,
    choose: (now?: Reminder) => ReminderInput | undefined,
    seen?: SeenReminder,
  ): Promise<boolean> {
    const isIt = (other: Reminder) => other.reminderId === reminderId;
    const change = () =>
      this.change('update', undefined, async list => {
        const input = choose(list().find(isIt));
        if (!input) return list();
        seen?.send(input);
        const variables = { reminderId, reminder: toRecord(input) };
        const answer = await mutateOrThrow('update-reminder', variables, { whenLost: 'repeat' });
        seen?.begin(toInput(answer.updateReminder));
        return list().map(other => (isIt(other) ? answer.updateReminder : other));
      });
    const customer = this.session.getCustomerId();
    const saving = this.lastSaving.then(() => customer === this.session.getCustomerId() && change());
    this.lastSaving = saving.catch(() => {});
    return saving;
  }

  private async keep(reminderList: readonly Reminder[], outcome: Partial<ReminderState> = {}): Promise<void> {
    this.setState({ ...outcome, reminderList });
    await this.scheduleAllRemindersNotifications().catch(captureException);
  }

  /**
   * Runs one operation, which gives the list as it is then. The phone rings by the whole list, so that comes first. Tells
   * whether the customer is still there, as nothing is done or told otherwise.
   */
  private async change(
    operation: 'create' | 'update' | 'remove',
    reminderId: number | undefined,
    run: (list: () => readonly Reminder[]) => Promise<readonly Reminder[]>,
  ): Promise<boolean> {
    const customer = this.session.getCustomerId();
    const isStillIn = () => customer === this.session.getCustomerId();
    const list = () => this.state.reminderList;
    this.setState({ [operation]: { loading: true } });
    try {
      if (!list().some(held => held.reminderId === reminderId)) await this.fetch();
      if (!isStillIn()) return false;
      const next = await run(list);
      if (!isStillIn()) return false;
      // A list that is on its way may be from before.
      if (this.state.fetch.loading) void this.handleLogin();
      await this.keep(next);
      this.setState({ [operation]: idle });
      return true;
    } catch (cause) {
      if (!isStillIn()) return false;
      const error = cause as RequestFailure;
      this.setState({ [operation]: { loading: false, error } });
      // The back end alone knows what came of it, if it was sent.
      if (error instanceof RequestFailure) void this.handleLogin();
      throw error;
    }
  }
}
