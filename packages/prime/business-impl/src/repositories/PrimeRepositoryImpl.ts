import { CustomerError, type EnvironmentConfig, NotFoundError } from '@zq-bc/ports';
import type { UserRepository } from '@zq-bc-account/business-impl/contracts';
import {
  cardRefused,
  type PrimeInforResponse,
  type PrimeRepository,
  type SubscribePrime,
} from '../../contracts';
import type { Operations } from '../../endpoints.generated';
import { getClubFlag } from '../getClubFlag';

/** The record that an answer should hold. Without one the customer gets the message. */
async function expectRecord<Value>(answer: Promise<Value | null>, message: string): Promise<Value> {
  const record = await answer.catch(error => {
    if (error instanceof NotFoundError) return null;
    throw error;
  });
  if (record === null) throw new CustomerError(message);
  return record;
}

/** The membership was made with an earlier card, and the club doesn't take the one that was chosen since. */
class CardRefusedError extends CustomerError {}

/** The membership, which the back end keeps under the customer's older id. */
export class PrimeRepositoryImpl implements PrimeRepository {
  /** Whichever try to join was made, the card that was chosen last pays. */
  private chosenCard = '';

  constructor(
    private readonly operations: Operations,
    private readonly users: UserRepository,
    private readonly environment: EnvironmentConfig,
  ) {}

  async findPrimeData(): Promise<PrimeInforResponse> {
    const answer = this.operations.run('FindPrimeData.getCustomerPlanInfo', await this.getMember());
    return expectRecord(
      answer.then(({ getCustomerPlanInfo }) => getCustomerPlanInfo),
      `Ocorreu um erro ao validar usuario no programa clube ${getClubFlag(this.environment)}`,
    );
  }

  async isPrime(): Promise<boolean> {
    const answer = this.operations.run('IsPrime.isPrime', await this.getMember());
    const { isPrime } = await expectRecord(answer, 'Ocorreu um erro ao verificar se o usuario é prime');
    return Boolean(isPrime);
  }

  async getIsAvailablePrime(): Promise<{ isAvailable: boolean }> {
    const answer = this.operations.run('IsAvailable.isAvaiable', await this.getMember());
    return expectRecord(
      answer.then(({ isAvailablePrime }) => isAvailablePrime),
      'Ocorreu um erro ao carregar o regulamento',
    );
  }

  async optinSubscribe(creditCardToken: string, cardId: string): Promise<SubscribePrime | null> {
    this.chosenCard = creditCardToken;
    const variables = { creditCardToken, cardId, ...(await this.getMember()) };
    const key = 'CreateCustomerPrimeOptin.createCustomerPrimeOptin';
    const findOut = async () => {
      const { showCancellation, data } = await this.findPrimeData();
      // A membership that goes on can be cancelled.
      if (!showCancellation || !data) return undefined;
      const { clientId, status, planName: plan, logo, cartToken } = data;
      const { chosenCard } = this;
      if (cartToken && cartToken !== chosenCard) {
        const change = await this.changePaymentCard(chosenCard);
        if (change?.status !== 'SUCCESS') throw new CardRefusedError(cardRefused);
      }
      const payment = { internalStatus: 'PAID' };
      const { legacyId } = variables;
      return {
        createCustomerPrimeOptin: {
          ...{ customerId: clientId ?? '', status: status ?? '' },
          ...{ legacyId, creditCardToken: chosenCard, plan, logo, payment },
        },
      };
    };
    // Another card pays for the same membership.
    const answer = await this.operations
      .change(key, variables, findOut, { sameAs: 'membership' })
      .catch(failure => {
        throw failure.cause instanceof CardRefusedError ? failure.cause : failure;
      });
    return answer.createCustomerPrimeOptin;
  }

  async cancelPrimeSubscribe(): Promise<{ result: boolean } | null> {
    const member = await this.getMember();
    const findOut = async () => {
      const { showCancellation } = await this.findPrimeData();
      return showCancellation ? undefined : { cancelSubisribe: { result: true } };
    };
    const answer = await this.operations.change('CancelSubisribe.cancelSubisribe', member, findOut, {
      isNo: ({ cancelSubisribe }) => !cancelSubisribe?.result,
    });
    return answer.cancelSubisribe;
  }

  async changePaymentCard(creditCardToken: string): Promise<{ status: string } | null> {
    const { legacyId } = await this.getMember();
    const variables = { creditCardToken, legacyId };
    const answer = await this.operations.change('ChangeCardPrime.changeCardPrime', variables, 'repeat');
    return answer.changeCardPrime;
  }

  /** Fails when nobody is logged in. */
  private async getMember(): Promise<{ legacyId: string; flag: string }> {
    const { legacyId } = await this.users.getCurrentUser();
    return { legacyId, flag: getClubFlag(this.environment) };
  }
}
