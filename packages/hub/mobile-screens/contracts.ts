import type { ReactNode } from 'react';

/** What the hub's home screen shows. */
export interface HomeContentFactory {
  create(): ReactNode;
}

declare module '@zq-bc/ports' {
  interface Registrations {
    HomeContetFactory: HomeContentFactory;
  }
}
