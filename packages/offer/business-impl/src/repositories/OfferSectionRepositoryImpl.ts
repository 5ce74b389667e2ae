import type { OfferSection, OfferSectionRepository } from '../../contracts';
import type { Operations } from '../../endpoints.generated';
import { mapSections } from '../sections/mapSections';
import { OfferSectionNotFoundError, orNotFound } from './errors';

export class OfferSectionRepositoryImpl implements OfferSectionRepository {
  constructor(private readonly operations: Operations) {}

  async findSections(token: string, vucCode?: string | null): Promise<OfferSection[]> {
    const answer = await this.operations
      .run('OfferSectionRepository.findSections', { token, vucCode })
      .catch(orNotFound(OfferSectionNotFoundError));
    return mapSections(answer);
  }
}
