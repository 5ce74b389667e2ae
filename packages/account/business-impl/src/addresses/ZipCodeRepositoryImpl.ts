import { NotFoundError } from '@zq-bc/ports';
import { type ZipCodeAddress, ZipCodeNotFoundException, type ZipCodeRepository } from '../../contracts';
import type { Operations } from '../../endpoints.generated';

export class ZipCodeRepositoryImpl implements ZipCodeRepository {
  constructor(private readonly operations: Operations) {}

  async findByZipCode(zipCode: string): Promise<ZipCodeAddress> {
    const answer = this.operations.run('ZipCodeRepository.findByZipCode', { zipCode });
    const { addressByZipCode } = await answer.catch(error => {
      throw error instanceof NotFoundError ? new ZipCodeNotFoundException() : error;
    });
    return addressByZipCode ?? {};
  }
}
