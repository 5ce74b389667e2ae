import { askBackend } from './localBackend';

export type DocumentData = Record<string, unknown>;
type Listener = (data: DocumentData | undefined) => void;

interface Watched {
  version: number;
  data?: DocumentData;
  listeners: Set<Listener>;
}

const NOT_SEEN_YET = -1;
const READ_LIMIT = 3_000;
const WATCH_LIMIT = 30_000;
const RETRY_AFTER = 3_000;

const watched = new Map<string, Watched>();
let watching: AbortController | undefined;

/** A document's fields, or nothing when there is no such document. */
export async function readDocument(collection: string, id: string): Promise<DocumentData | undefined> {
  const { data } = await askBackend<{ data: DocumentData | null }>(
    `remote-documents/${collection}/${encodeURIComponent(id)}`,
    { timeout: READ_LIMIT },
  );
  return data ?? undefined;
}

/** Calls the listener with the document as it is and after every change, until the returned function is called. */
export function watchDocument(collection: string, id: string, listener: Listener): () => void {
  const path = `${collection}/${id}`;
  const document = watched.get(path) ?? { version: NOT_SEEN_YET, listeners: new Set() };
  document.listeners.add(listener);
  if (watched.has(path)) {
    if (document.version !== NOT_SEEN_YET) tell(document, [listener]);
  } else {
    watched.set(path, document);
    watchAgain();
  }
  return () => {
    document.listeners.delete(listener);
    if (document.listeners.size === 0 && watched.get(path) === document) {
      watched.delete(path);
      watchAgain();
    }
  };
}

function tell(document: Watched, listeners: Iterable<Listener>): void {
  for (const listener of listeners) {
    queueMicrotask(() => {
      if (document.listeners.has(listener)) listener(document.data);
    });
  }
}

/** One request waits for news of all documents, so a change of what is watched begins it anew. */
function watchAgain(): void {
  watching?.abort();
  const current = new AbortController();
  watching = current;
  setTimeout(() => void watch(current.signal), 0);
}

async function watch(signal: AbortSignal): Promise<void> {
  while (watched.size > 0 && !signal.aborted) {
    const versions = Object.fromEntries([...watched].map(([path, { version }]) => [path, version]));
    try {
      const { documents } = await askBackend<{
        documents: Record<string, { version: number; data: DocumentData | null }>;
      }>('remote-documents/watch', { body: { documents: versions }, timeout: WATCH_LIMIT, signal });
      for (const [path, news] of Object.entries(documents)) {
        const document = watched.get(path);
        if (!document) continue;
        document.version = news.version;
        document.data = news.data ?? undefined;
        tell(document, document.listeners);
      }
    } catch {
      await new Promise(resolve => setTimeout(resolve, RETRY_AFTER));
    }
  }
}
