/*
 * Tells whether a postal code may be served.
 */
import type { ZipCodeAllowedController, ZipCodeAllowedRepository } from '../../contracts';
import { failAs } from '../failAs';

export class ZipCodeAllowedControllerImpl implements ZipCodeAllowedController {
  constructor(private readonly repository: ZipCodeAllowedRepository) {}

  isZipCodeAllowed(zipCode: string): Promise<boolean> {
    return failAs('ZipCodeAllowedControllerImpl.isZipCodeAllowed', async () => {
      // Without ranges there is no restriction, so even an empty code is allowed.
      if (!(await this.repository.hasZipcodeRanges())) return true;
      // Once ranges exist, an empty code is refused without a second request.
      return Boolean(zipCode) && this.repository.checkHasZipCodeAllowed(zipCode);
    });
  }
}
