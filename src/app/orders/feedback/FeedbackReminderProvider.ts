import { Container } from '~/app/core/container';
import { type MutationVariables, mutate } from '~/app/core/graphql';
import { captureException } from '~/app/core/logging';
import { StateContainer } from '~/app/core/StateContainer';
import { LocalDataSource } from '~/app/core/storage';
import { askForReview } from '~/platform/storeReview';
import { paidLater } from '../state/paidLater';
import { FeedbackService } from './FeedbackService';

export type FeedbackPayload = MutationVariables<'create-feedback'>['feedback'];

const DAY = 86_400_000;
/** A customer is asked for an opinion no more often than this. */
const PAUSE = 90 * DAY;
/** From this level on, a customer may like to tell others too. */
const GOOD = 4;

/** Collects opinions of the app, and knows when to ask for one. */
export class FeedbackReminderProvider extends StateContainer<{ isAppReviewEnabled: boolean }> {
  state = { isAppReviewEnabled: false };
  private readonly store = Container.get(LocalDataSource);

  constructor() {
    super();
    this.store
      .get<boolean>('feedback-isReviewDue')
      .then(isDue => this.setState({ isAppReviewEnabled: isDue ?? false }))
      .catch(captureException);
  }

  async createFeedback(
    feedback: FeedbackPayload,
    onSuccess: () => void,
    onError: (error: Error) => void,
  ): Promise<void> {
    // An opinion that arrives twice does less harm than one that gets lost.
    const answer = await mutate('create-feedback', { feedback }, { onError, whenLost: 'repeat' });
    if (!answer) return;
    if (feedback.rating >= GOOD) await this.setReviewDue(true);
    onSuccess();
  }

  /** Proposes the rating sheet after a purchase that is paid. */
  async showNssModalOnLeaveCheckoutSuccess(paymentType: string, orderId: string): Promise<void> {
    const last = (await this.store.get<number>('feedback-lastProposal')) ?? 0;
    if (paidLater.includes(paymentType) || Date.now() - last < PAUSE) return;
    await this.store.set('feedback-lastProposal', Date.now());
    FeedbackService.show({ origin: 'checkout', orderId });
  }

  async showModalInAppReview(): Promise<void> {
    await this.setReviewDue(false);
    await askForReview();
  }

  private async setReviewDue(isDue: boolean): Promise<void> {
    this.setState({ isAppReviewEnabled: isDue });
    await this.store.set('feedback-isReviewDue', isDue);
  }
}
