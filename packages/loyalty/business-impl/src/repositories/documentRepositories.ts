import { type DocumentDatabase, NotFoundError } from '@zq-bc/ports';
import type { OneClickRepository, RegulationLoyaltyRepository } from '../../contracts';
import { defaultRegulation, defaultTerms } from '../content/defaultTexts';
import { reword } from './reword';

const STG = 'staging';
const refuse = reword(NotFoundError, 'Ocorreu um erro ao carregar o regulamento');

export class OneClickRepositoryImpl implements OneClickRepository {
  constructor(private readonly documents: DocumentDatabase) {}

  async terms(): Promise<string> {
    const document = await this.documents.getById<{ text?: string }>('one-click-zolt', STG).catch(refuse);
    return document?.text || defaultTerms;
  }
}

export class RegulationLoyaltyRepositoryImpl implements RegulationLoyaltyRepository {
  constructor(private readonly documents: DocumentDatabase) {}

  async listTerms(): Promise<string> {
    const document = await this.documents
      .getById<{ regulation?: string }>('regulation-zolt', STG)
      .catch(refuse);
    return document?.regulation || defaultRegulation;
  }
}
