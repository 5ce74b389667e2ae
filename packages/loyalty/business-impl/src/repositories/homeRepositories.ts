import { NotFoundError } from '@zq-bc/ports';
import type {
  AcceleratorItem,
  AcceleratorsRepository,
  FaqItem,
  FaqRepository,
  MissionsInfo,
  MissionsRepository,
} from '../../contracts';
import type { Operations } from '../../endpoints.generated';
import { reword } from './reword';

export class AcceleratorsRepositoryImpl implements AcceleratorsRepository {
  constructor(private readonly operations: Operations) {}

  async getAccelerators(token?: string | null): Promise<AcceleratorItem[] | null> {
    const answer = await this.operations
      .run('LoyaltyRepository.getAccelerators', { token })
      .catch(reword(NotFoundError, 'Ocorreu um erro ao resgatar a lista de aceleradores'));
    return answer.getNewAccelerators;
  }
}

export class MissionRepositoryImpl implements MissionsRepository {
  constructor(private readonly operations: Operations) {}

  async getMissionsInfo(token?: string | null): Promise<MissionsInfo | null> {
    const answer = await this.operations
      .run('LoyaltyRepository.getMissionsInfo', { token })
      .catch(reword(NotFoundError, 'Ocorreu um erro ao resgatar a lista de missões'));
    return answer.getZoltMissions;
  }

  async startMissions(token: string | null | undefined, missionsId: number[]): Promise<void> {
    await this.operations
      .change('LoyaltyRepository.startMissions', { token, ids: missionsId }, 'repeat')
      .catch(reword(NotFoundError, 'Ocorreu um erro ao iniciar as missões'));
  }
}

export class FaqRepositoryImpl implements FaqRepository {
  constructor(private readonly operations: Operations) {}

  getFaq(token?: string | null): Promise<{ getZoltFaqs?: FaqItem[] | null }> {
    return this.operations
      .run('FaqRepository.getFaq', { token })
      .catch(reword(NotFoundError, 'Ocorreu um error ao carregar as perguntas frequentes'));
  }
}
