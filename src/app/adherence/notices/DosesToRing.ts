import { findPackageService } from '@zq-bc/ports';
import type { Dose, DoseReminder, DosesToRing as Doses } from '@zq-bc-adherence/business-impl/contracts';
import { isDoseAt, planDoses } from '@zq-bc-adherence/business-impl/rules';
import { Container } from '~/app/core/container';
import { resetWithCustomer } from '~/app/core/customerState';
import { onReturnOrOnline } from '~/app/core/graphql';
import { captureException } from '~/app/core/logging';
import {
  askToRing,
  isToCome,
  isUnplanned,
  LocalNotifications,
  type Notice,
  skippedTimeOf,
} from '~/app/core/push';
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

/** Many more than the phone takes: whenever the app is opened it gets the next ones, for months without an answer. */
const plan = (reminders: readonly DoseReminder[]) => planDoses(reminders, 1000);

/** What can't be read is as good as no answer: the other one counts. */
const reportAndIgnore = (error: unknown): undefined => void captureException(error);

const keyOf = ({ medication, reminder, time }: Dose) => [medication, reminder, time].join('/');

/** Doses of the same minute keep one order, whichever answer they come from. */
const byTime = (one: Dose, other: Dose) =>
  one.time - other.time || Number(one.medication) - Number(other.medication);

/**
 * The back end's list begins at its own "now" and ends after so many doses, maybe in the middle of a minute. So it counts
 * from its first dose up to the minute of its last, and says nothing of what lies before or after.
 */
function correct(doses: Dose[], list: readonly Dose[]): Dose[] {
  if (list.length === 0) return doses;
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

  /** Until answers come, all rings as it did. Tells whether the back end has spoken of the customer's medicines. */
  async renew(): Promise<boolean> {
    const { user } = this.session.state;
    if (!user) return false;
    const ring = this.ask();
    const list = await this.fetchList(user.cpf).catch(reportAndIgnore);
    return ring(list);
  }

  /** The medicines' reminders say which doses there are; without them the list corrects what the phone holds. */
  ask(): (list?: Dose[]) => Promise<boolean> {
    this.lastAsked += 1;
    const question = this.lastAsked;
    const { user } = this.session.state;
    const asked = user && fetchReminders(user.cpf).catch(reportAndIgnore);
    return async list => {
      const { reminders, isLost = false } = (await asked) ?? {};
      const planned = reminders && plan(reminders);
      // Only who has no dose by either answer has none.
      const isNone = planned?.length === 0 && list?.length === 0;
      const all = planned?.length || isNone ? planned : undefined;
      const edit = (held: Dose[]) => {
        if (question <= this.lastAnswered) return held;
        const doses = correct(all ?? held, list ?? []);
        if (doses !== held) this.lastAnswered = question;
        return doses;
      };
      await this.ring(edit, all && isFor(() => true)).catch(captureException);
      return !isLost;
    };
  }

  /** An answer that is on its way may be from before. */
  private forgetQuestions(): void {
    this.lastAnswered = this.lastAsked;
  }

  async change(isGone: (dose: Dose) => boolean, next?: DoseReminder): Promise<void> {
    this.forgetQuestions();
    const doses = next ? plan([next]) : [];
    // A changed medicine's dose that a flight has skipped is still to be taken, if the customer hasn't changed it.
    const isOwed = (notice: Notice) => {
      const skipped = skippedTimeOf(notice);
      return Boolean(next && skipped && isDoseAt(next.plan, skipped));
    };
    // What has rung of it would ring again where a flight has put the clock back.
    const hasRung = (notice: Notice) => next !== undefined && !isToCome(notice);
    const isLeft = (notice: Notice) => !isFor(isGone)(notice) || isOwed(notice) || hasRung(notice);
    await this.ring(held => [...held.filter(dose => !isGone(dose)), ...doses], isLeft);
    // What the phone has shown of a removed medicine goes, too: it says "take it".
    if (doses.length === 0)
      await this.notices.cancel(FEATURE, notice => isFor(isGone)(notice) && !isOwed(notice));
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

  /** What no plan has stays as it is, if it is `isLeft`. */
  private async ring(edit: (held: Dose[]) => Dose[], isLeft = (_: Notice) => true): Promise<void> {
    const customer = this.session.getCustomerId();
    const wording = await findWording();
    await this.notices.update(FEATURE, notices => {
      if (!customer || customer !== this.session.getCustomerId()) return notices;
      const own = notices.filter(({ kind }) => kind.userInfo?.customer === customer);
      const planned = own.filter(notice => isToCome(notice) && !isUnplanned(notice));
      const held = planned.flatMap(notice => doseOf(notice) ?? []);
      const doses = edit(held);
      if (doses === held) return notices;
      const inOrder = doses.filter(isToCome).sort(byTime);
      const left = own.filter(notice => isUnplanned(notice) && isLeft(notice));
      return [...left, ...toNotices(inOrder, customer, wording)];
    });
  }
}
