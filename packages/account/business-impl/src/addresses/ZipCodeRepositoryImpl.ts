import { NotFoundError } from '@zq-bc/ports';
import { type ZipCodeAddress, ZipCodeNotFoundException, type ZipCodeRepository } from '../../contracts';
import type { Operations } from '../Operations';

export class ZipCodeRepositoryImpl implements ZipCodeRepository {
  constructor(private readonly operations: Operations) {}

  async findByZipCode(zipCode: string): Promise<ZipCodeAddress> {
    const key = 'ZipCodeRepository.findByZipCode';
    const answer = this.operations.run<ZipCodeAddress | null>(key, { zipCode });
    const address = await answer.catch(error => {
      throw error instanceof NotFoundError ? new ZipCodeNotFoundException() : error;
    });
    return address ?? {};
  }
}
