import { findPackageService } from '@zq-bc/ports';
import type { Dose, DosesToRing as Doses } from '@zq-bc-adherence/business-impl/contracts';
import { Container } from '~/app/core/container';
import { resetWithCustomer } from '~/app/core/customerState';
import { onReturnOrOnline } from '~/app/core/graphql';
import { captureException } from '~/app/core/logging';
import { isDue, LocalNotifications, type Notice } from '~/app/core/push';
import { isOn } from '~/app/core/remote-config';
import { UserProvider } from '~/app/core/session';
import { loadStrings } from '~/app/core/texts';
import { doseOf, ofHost, ofPackage, toNotices, type Wording } from './toNotices';

/** The name under which the phone keeps the doses' notices */
const FEATURE = 'adherence';

async function findWording(): Promise<Wording> {
  const hasPackage = isOn('enable_micro_adherence') && (await findPackageService('AdherenceController'));
  await loadStrings();
  return hasPackage ? ofPackage() : ofHost();
}

const isFor = (isMeant: (dose: Dose) => boolean) => (notice: Notice) => {
  const dose = doseOf(notice);
  return dose !== undefined && isMeant(dose);
};

/**
 * The doses to ring stand on the phone as their notices. They follow each change of the customer's at once, and the back
 * end's list as soon as it comes: it is asked for at the start, at each return to the app or online, and after each change.
 */
export class DosesToRing implements Doses {
  private readonly notices = Container.get(LocalNotifications);
  private readonly session = Container.get(UserProvider);
  /** Questions are numbered. What was asked before the last answer or change counts no more. */
  private lastAsked = 0;
  private lastAnswered = 0;

  /** `fetch` gives nothing when the back end can't be asked. */
  constructor(private readonly fetch: (cpf: string) => Promise<Dose[] | undefined>) {
    resetWithCustomer(() => this.forgetQuestions());
    onReturnOrOnline(() => void this.renew());
  }

  /** Until the list comes, all rings as it did. */
  async renew(): Promise<void> {
    const { user } = this.session.state;
    if (!user) return;
    const ring = this.ask();
    try {
      await this.silenceOthers(String(user.id));
      const doses = await this.fetch(user.cpf);
      if (doses) await ring(doses);
    } catch (error) {
      captureException(error);
    }
  }

  ask(): (doses: Dose[]) => Promise<void> {
    this.lastAsked += 1;
    const question = this.lastAsked;
    return doses =>
      this.ring(held => {
        if (question <= this.lastAnswered) return held;
        this.lastAnswered = question;
        return doses;
      });
  }

  /** An answer that is on its way may be from before. */
  private forgetQuestions(): void {
    this.lastAnswered = this.lastAsked;
  }

  async change(isGone: (dose: Dose) => boolean, next: Dose[] = []): Promise<void> {
    this.forgetQuestions();
    await this.ring(held => [...held.filter(dose => !isGone(dose)), ...next], isGone);
    // What the phone has shown of a removed medicine goes, too: it says "take it".
    if (next.length === 0) await this.notices.cancel(FEATURE, isFor(isGone));
    void this.renew();
  }

  async silence(): Promise<void> {
    this.forgetQuestions();
    await this.notices.cancel(FEATURE);
  }

  async hasSome(): Promise<boolean> {
    return (await this.notices.getScheduled(FEATURE)).length > 0;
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

  /** Doses go on ringing when a session has ended by itself, until somebody else logs in. */
  private async silenceOthers(customer: string): Promise<void> {
    const isOthers = ({ kind }: Notice) => (kind.userInfo?.customer ?? customer) !== customer;
    const notices = await this.notices.getScheduled(FEATURE);
    if (notices.some(isOthers)) await this.notices.cancel(FEATURE, isOthers);
  }
}
