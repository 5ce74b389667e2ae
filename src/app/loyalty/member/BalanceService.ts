import { formatToThousand, statusOf } from '@zq-bc/loyalty-app/src/services';
import { Container } from '~/app/core/container';
import { type Member, ProgrammeClient } from './ProgrammeClient';

interface BalancePage {
  items: { Balance?: number | string; PointType?: string; Futurepoints?: number }[];
  count?: number;
  hasMore?: boolean;
  limit?: number;
  offset?: number;
}

type ExpiringPoints = { AccrualedTotal?: number | string; ExpirationDt?: string }[];

const NOTHING: BalancePage = {
  items: [{ Balance: 0, PointType: 'zolt', Futurepoints: 0 }],
  count: 1,
  hasMore: false,
  limit: 25,
  offset: 0,
};

/** A member's points, as the programme itself counts them. The first figure comes with dots between the thousands. */
export class BalanceService {
  constructor(private readonly authorization: string) {}

  async getBalance(...member: Member): Promise<BalancePage> {
    try {
      const page = await this.ask<BalancePage>(member, 'pointBalances');
      const [first, ...others] = page.items ?? [];
      return first
        ? { ...page, items: [{ ...first, Balance: formatToThousand(first.Balance) }, ...others] }
        : page;
    } catch (failure) {
      if (statusOf(failure) === 404) return NOTHING;
      throw failure;
    }
  }

  async getPointsToExpire(...member: Member): Promise<ExpiringPoints> {
    const [first, ...others] = await this.ask<ExpiringPoints>(member, 'getPointsToExpire');
    return first ? [{ ...first, AccrualedTotal: formatToThousand(first.AccrualedTotal) }, ...others] : [];
  }

  private async ask<Data>(member: Member, subject: string): Promise<Data> {
    if (!this.authorization.trim()) throw new Error('Token jwt inválido');
    return Container.get(ProgrammeClient).ask(
      this.authorization,
      member,
      cpf => `members/${cpf}/${subject}/`,
    );
  }
}
