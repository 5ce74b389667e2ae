import type { StringsRepository } from '../../contracts';

const strings = new Map([
  // The back end's message for a session that is over.
  ['jwtError', 'jwt expired'],
]);

export class StringsRepositoryImpl implements StringsRepository {
  getString(key: string): string | undefined {
    return strings.get(key);
  }
}
