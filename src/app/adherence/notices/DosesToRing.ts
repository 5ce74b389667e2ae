import { findPackageService } from '@zq-bc/ports';
import type { Dose, DoseReminder, DosesToRing as Doses } from '@zq-bc-adherence/business-impl/contracts';
import { planDoses } from '@zq-bc-adherence/business-impl/rules';
import { Container } from '~/app/core/container';
import { resetWithCustomer } from '~/app/core/customerState';
import { onReturnOrOnline } from '~/app/core/graphql';
import { captureException } from '~/app/core/logging';
import { askToRing, isDue, LocalNotifications, type Notice, ROOM } from '~/app/core/push';
import { isOn } from '~/app/core/remote-config';
import { UserProvider } from '~/app/core/session';
import { loadStrings } from '~/app/core/texts';
import { fetchReminders } from './fetchReminders';
import { FEATURE } from './silenceOthers';
import { doseOf, ofHost, ofPackage, toNotices, type Wording } from './toNotices';

async function findWording(): Promise<Wording> {
  const hasPackage = isOn('enable_micro_adherence') && (await findPackageService('AdherenceController'));
  await loadStrings();
  return hasPackage ? ofPackage() : ofHost();
}

const isFor = (isMeant: (dose: Dose) => boolean) => (notice: Notice) => {
  const dose = doseOf(notice);
  return dose !== undefined && isMeant(dose);
};

/** One more than the phone takes, so that the customer is called back before it falls silent. */
const plan = (reminders: readonly DoseReminder[]) => planDoses(reminders, ROOM + 1);

/** What can't be read is as good as no answer: the other one counts. */
const tellNothing = (error: unknown): undefined => void captureException(error);

const keyOf = ({ medication, reminder, time }: Dose) => [medication, reminder, time].join('/');

/**
 * The back end's list begins at its own "now" and ends after so many doses, maybe in the middle of a minute. So it counts
 * from its first dose up to the minute of its last, and says nothing of what lies before or after.
 */
function correct(doses: readonly Dose[], list: readonly Dose[]): Dose[] {
  const listed = new Set(list.map(keyOf));
  const times = list.map(({ time }) => time);
  const [first, last] = [Math.min(...times), Math.max(...times)];
  const isBeyond = ({ time }: Dose) => time < first || time >= last;
  return [...doses.filter(dose => isBeyond(dose) && !listed.has(keyOf(dose))), ...list];
}

/**
 * The doses to ring stand on the phone as their notices. They follow each change of the customer's at once, and the back
 * end's answers as soon as they come: it is asked at the start, at each return to the app or online, and after each change.
 */
export class DosesToRing implements Doses {
  private readonly notices = Container.get(LocalNotifications);
  private readonly session = Container.get(UserProvider);
  /** Questions are numbered. What was asked before the last answer or change counts no more. */
  private lastAsked = 0;
  private lastAnswered = 0;

  /** `fetchList` gives nothing when the back end can't be asked. */
  constructor(private readonly fetchList: (cpf: string) => Promise<Dose[] | undefined>) {
    resetWithCustomer(() => this.forgetQuestions());
    onReturnOrOnline(() => void this.renew());
  }

  /** Until answers come, all rings as it did. */
  async renew(): Promise<void> {
    const { user } = this.session.state;
    if (!user) return;
    const ring = this.ask();
    const list = await this.fetchList(user.cpf).catch(tellNothing);
    await ring(list).catch(captureException);
  }

  /** The medicines' reminders say which doses there are; without them the list corrects what the phone holds. */
  ask(): (list?: Dose[]) => Promise<void> {
    this.lastAsked += 1;
    const question = this.lastAsked;
    const { user } = this.session.state;
    const asked = user && fetchReminders(user.cpf).catch(tellNothing);
    return async (list = []) => {
      const reminders = await asked;
      if (!reminders && list.length === 0) return;
      await this.ring(held => {
        if (question <= this.lastAnswered) return held;
        this.lastAnswered = question;
        // Only who has no reminders has no doses.
        return reminders?.length === 0 ? [] : correct(reminders ? plan(reminders) : held, list);
      });
    };
  }

  /** An answer that is on its way may be from before. */
  private forgetQuestions(): void {
    this.lastAnswered = this.lastAsked;
  }

  async change(isGone: (dose: Dose) => boolean, next?: DoseReminder): Promise<void> {
    this.forgetQuestions();
    const doses = next ? plan([next]) : [];
    await this.ring(held => [...held.filter(dose => !isGone(dose)), ...doses], isGone);
    // What the phone has shown of a removed medicine goes, too: it says "take it".
    if (doses.length === 0) await this.notices.cancel(FEATURE, isFor(isGone));
    void this.renew();
  }

  async silence(): Promise<void> {
    this.forgetQuestions();
    await this.notices.cancel(FEATURE);
  }

  /** Asks the customer for what the phone needs to ring, once there is something to ring for. */
  async askToRing(): Promise<void> {
    if ((await this.notices.getScheduled(FEATURE)).length > 0) await askToRing();
  }

  private async ring(edit: (held: Dose[]) => Dose[], isGone = (_: Dose) => false): Promise<void> {
    const customer = this.session.getCustomerId();
    const wording = await findWording();
    await this.notices.update(FEATURE, notices => {
      if (!customer || customer !== this.session.getCustomerId()) return notices;
      const own = notices.filter(({ kind }) => kind.userInfo?.customer === customer);
      const held = own.flatMap(notice => doseOf(notice) ?? []).filter(({ time }) => time >= Date.now());
      const doses = edit(held);
      if (doses === held) return notices;
      const inOrder = [...doses].sort((one, other) => one.time - other.time);
      // The back end lists no dose whose time has come, and the phone may still have to ring for it.
      const due = own.filter(isFor(dose => isDue(dose) && !isGone(dose)));
      return [...due, ...toNotices(inOrder, customer, wording)];
    });
  }
}
