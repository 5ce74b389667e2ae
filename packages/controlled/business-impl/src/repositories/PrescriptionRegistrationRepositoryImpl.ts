/*
 * Stores prescriptions in the cache as one list under a key made from the current customer's id.
 * Registering and deleting read the whole list, change it and write it back, and `alone` keeps
 * these two from overlapping. Ids are made from the key and the position in the list, so they
 * aren't stored.
 */
import type { CacheStore, CartMedicationRepository, Photo } from '@zq-bc/ports';
import type { UserRepository } from '@zq-bc-account/business-impl/contracts';
import {
  ConcurrentException,
  type PatientData,
  type Prescription,
  type PrescriptionData,
  type PrescriptionsRepository,
} from '../../contracts';

/**
 * The second entry under "prescription-42" gets the id "prescription-42|1".
 */
const toPrescription = (
  key: string,
  position: number,
  { patient, file }: PrescriptionData,
): Prescription => ({
  id: `${key}|${position}`,
  filename: file.filename,
  patientName: patient.name,
});

/** Keeps each customer's prescriptions as one list. Changes go one at a time. */
export class PrescriptionRegistrationRepositoryImpl implements PrescriptionsRepository {
  private isChanging = false;

  constructor(
    private readonly store: CacheStore,
    private readonly users: UserRepository,
    private readonly cart: CartMedicationRepository,
  ) {}

  async getPrescriptionsByUser(): Promise<PrescriptionData[]> {
    return this.read(await this.getKey());
  }

  async getAll(): Promise<Prescription[]> {
    const key = await this.getKey();
    return (await this.read(key)).map((entry, position) => toPrescription(key, position, entry));
  }

  async register({ name, birthdate, sex }: PatientData, file: Photo): Promise<Prescription> {
    const key = await this.getKey();
    // Records what the cart holds now; a medicine added later isn't covered by this entry, which
    // is how the strategy finds it missing.
    const medicines = this.cart
      .getMedications()
      .filter(one => one.isControlled() || one.isPrescriptionOnly());
    const entry = { patient: { name, birthdate, sex }, file, products: medicines.map(({ sku }) => sku) };
    return this.alone(async () => {
      // Read inside `alone`: a list read earlier could lack another change, and writing it back
      // would undo that one.
      const list = [...(await this.read(key)), entry];
      await this.store.set(key, list);
      return toPrescription(key, list.length - 1, entry);
    });
  }

  delete(id: string): Promise<void> {
    return this.alone(async () => {
      // The key comes from the id, so the customer isn't looked up again. A place that isn't a
      // number parses to `NaN`, equals no position and removes nothing.
      const [key = '', place = ''] = id.split('|');
      const list = await this.read(key);
      await this.store.set(
        key,
        list.filter((_, position) => position !== Number.parseInt(place, 10)),
      );
    });
  }

  async deletePrescriptionsByUser(): Promise<void> {
    await this.store.remove(await this.getKey());
  }

  private async getKey(): Promise<string> {
    return `prescription-${(await this.users.getCurrentUser()).id}`;
  }

  private async read(key: string): Promise<PrescriptionData[]> {
    // A customer with nothing stored has an empty list.
    return (await this.store.get<PrescriptionData[]>(key)) ?? [];
  }

  private async alone<Result>(change: () => Promise<Result>): Promise<Result> {
    // No `await` may come between this check and the next line, or two callers could both get
    // through.
    if (this.isChanging) throw new ConcurrentException();
    this.isChanging = true;
    try {
      return await change();
    } finally {
      // Frees the list after a failed change as well.
      this.isChanging = false;
    }
  }
}
