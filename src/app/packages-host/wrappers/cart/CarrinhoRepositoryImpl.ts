import type { CarrinhoRepository } from '@zq-bc/ports';
import { Container } from '~/app/core/container';
import { UserProvider } from '~/app/core/session';

export class CarrinhoRepositoryImpl implements CarrinhoRepository {
  private readonly session = Container.get(UserProvider);

  getToken(): { token: string } {
    return { token: this.session.getTokenData()?.cartToken ?? '' };
  }

  getProducts(): never {
    throw new Error('Method not implemented.');
  }
}
