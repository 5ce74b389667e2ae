import { initialDocuments } from './data/remoteDocuments.ts';
import type { Misbehaviour } from './http/misbehaviour.ts';
import type { RemoteDocument } from './http/remoteDocuments.ts';

export interface RecordedOperation {
  name: string;
  variables: Record<string, unknown>;
  headers: Record<string, string>;
}

/** Everything that changes while the server runs. */
export class State {
  settings = {
    /** Milliseconds that a customer's session lasts. */
    sessionTime: 3_600_000,
    gatewayTokenTime: 3_600_000,
  };
  remoteConfig: Record<string, string | number | boolean> = {};
  events = new Map<string, object[]>();
  misbehaviours: Misbehaviour[] = [];
  operations: RecordedOperation[] = [];

  documents = new Map<string, RemoteDocument>();
  documentVersion = 0;
  documentWatchers = new Set<() => void>();

  constructor() {
    this.fillDocuments();
  }

  private fillDocuments(): void {
    this.documentVersion += 1;
    for (const path of this.documents.keys()) {
      this.documents.set(path, { version: this.documentVersion, data: null });
    }
    for (const [path, data] of Object.entries(initialDocuments)) {
      this.documents.set(path, { version: this.documentVersion, data });
    }
  }

  /** Puts everything back as it was at the start; whoever watches documents hears of it. */
  reset(): void {
    const { documents, documentVersion, documentWatchers } = this;
    Object.assign(this, new State(), { documents, documentVersion, documentWatchers });
    this.fillDocuments();
    for (const tell of [...documentWatchers]) tell();
  }
}
