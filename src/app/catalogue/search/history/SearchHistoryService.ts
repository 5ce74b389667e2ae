import { Container } from '~/app/core/container';
import { captureException } from '~/app/core/logging';
import { LocalDataSource } from '~/app/core/storage';

const KEY = 'searchProductKey';
const KEPT = 5;

/** The last terms that were searched on this phone, newest first. */
export class SearchHistoryService {
  private readonly storage = Container.get(LocalDataSource);
  /** Each change builds on the one before, so that none gets lost. */
  private lastChange: Promise<string[]> = Promise.resolve([]);

  async listTerms(): Promise<string[]> {
    const terms = await this.storage.get<string[]>(KEY);
    return Array.isArray(terms) ? terms : [];
  }

  async termUsed(term: unknown): Promise<string[]> {
    if (typeof term !== 'string' || !term) return [];
    const used = term.toLowerCase();
    return this.change(terms => [used, ...terms.filter(other => other !== used).slice(0, KEPT - 1)]);
  }

  /** Deletes by position. With the `term` that stood there, it finds the term wherever it stands by now. */
  async deleteTerm(position: number, term?: string): Promise<string[]> {
    return this.change(terms => {
      const deleted = term === undefined ? position : terms.indexOf(term);
      return terms.filter((_, index) => index !== deleted);
    });
  }

  private change(edit: (terms: string[]) => string[]): Promise<string[]> {
    this.lastChange = this.lastChange.then(async () => {
      const terms = await this.listTerms();
      return this.storage.set(KEY, edit(terms)).catch(error => {
        captureException(error);
        return terms;
      });
    });
    return this.lastChange;
  }
}
