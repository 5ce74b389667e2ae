import type { HomeContentFactory } from '../contracts';

/** The hub has no content of its own yet. */
export class HomeContentFactoryImpl implements HomeContentFactory {
  create() {
    return null;
  }
}
