/*
 * Answers two yes-or-no questions about postal codes by reducing the answer of an operation to a
 * boolean. One asks about a single code, the other whether any ranges of codes are set up at all.
 * Both reject under their own name when the operation fails.
 */
import type { ZipCodeAllowedRepository } from '../../contracts';
import type { Operations } from '../../endpoints.generated';
import { failAs } from '../failAs';

export class ZipCodeAllowedRepositoryImpl implements ZipCodeAllowedRepository {
  constructor(private readonly operations: Operations) {}

  checkHasZipCodeAllowed(zipcode: string): Promise<boolean> {
    return failAs('ZipCodeAllowedRepositoryImpl.checkHasZipCodeAllowed', async () => {
      const key = 'ZipCodeAllowedRepository.checkHasZipCodeAllowed';
      return (await this.operations.run(key, { zipcode })).hasGlobalAddressAllowed;
    });
  }

  hasZipcodeRanges(): Promise<boolean> {
    return failAs('ZipCodeAllowedRepositoryImpl.hasZipcodeRanges', async () => {
      const answer = await this.operations.run('ZipCodeAllowedRepository.hasZipcodeRanges');
      // Only the presence of ranges counts: an empty list gives false, a list of one gives true.
      return answer.getZipCodeRangesGlobalAddress.length > 0;
    });
  }
}
