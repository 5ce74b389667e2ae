import { Container } from '~/app/core/container';
import { CustomerContainer } from '~/app/core/customerState';
import { LocalDataSource } from '~/app/core/storage';

const PREFIX = 'prescription:';
const markOf = (sku: number | string) => `${PREFIX}${sku}` as const;

/** Remembers for which products a prescription was sent outside the app. */
export class UploadPrescriptionProvider extends CustomerContainer<{ savedPrescriptions: readonly number[] }> {
  state = { savedPrescriptions: [] as readonly number[] };
  private readonly store = Container.get(LocalDataSource);

  async saveUploadedPrescriptionSku(sku: number | string, value: number): Promise<void> {
    await this.store.set(markOf(sku), value);
    this.savePrescrition({ prescriptionId: Number.parseInt(String(sku), 10) });
  }

  removeUploadedPrescriptionSku(sku: number | string): void {
    void this.store.remove(markOf(sku));
    this.setState(({ savedPrescriptions }) => ({
      savedPrescriptions: savedPrescriptions.filter(saved => saved !== Number(sku)),
    }));
  }

  getUploadedPrescription(sku: number | string): Promise<number | null> {
    return this.store.get(markOf(sku));
  }

  /** One number for each mark on the phone, also of earlier runs. */
  async getAllUploaded(): Promise<number[]> {
    const marks = await this.store.getMultiple(await this.findMarks());
    return (marks ?? []).map(([, text]) => Number(text));
  }

  removeAllUploaded(): void {
    void this.findMarks().then(keys => this.store.removeKeys(keys));
    this.clearPrescritions();
  }

  savePrescrition({ prescriptionId }: { prescriptionId: number }): void {
    this.setState(({ savedPrescriptions }) => ({
      savedPrescriptions: [...savedPrescriptions, prescriptionId],
    }));
  }

  getPrescritions = (): readonly number[] => this.state.savedPrescriptions;

  /** What is marked on the phone stays. */
  clearPrescritions(): void {
    this.setState({ savedPrescriptions: [] });
  }

  private async findMarks() {
    return (await this.store.getAllKeys()).filter(key => key.includes(PREFIX));
  }
}
