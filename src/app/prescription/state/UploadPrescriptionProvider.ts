import { Container } from '~/app/core/container';
import { CustomerContainer } from '~/app/core/customerState';
import { LocalDataSource } from '~/app/core/storage';

const PREFIX = 'prescription:';
const markOf = (sku: number | string) => `${PREFIX}${sku}` as const;

/** Remembers for which products the pharmacy has got a prescription before the order: from their page, or outside the app. */
export class UploadPrescriptionProvider extends CustomerContainer<{ savedPrescriptions: readonly number[] }> {
  state = { savedPrescriptions: [] as readonly number[] };
  private readonly store = Container.get(LocalDataSource);
  /** Ends when the marks of earlier runs are there. */
  readonly restored = this.restore();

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

  private async restore(): Promise<void> {
    const marked = (await this.findMarks()).map(key => Number(key.slice(PREFIX.length)));
    this.setState(({ savedPrescriptions }) => ({ savedPrescriptions: [...savedPrescriptions, ...marked] }));
  }

  private async findMarks() {
    return (await this.store.getAllKeys()).filter(key => key.includes(PREFIX));
  }
}
