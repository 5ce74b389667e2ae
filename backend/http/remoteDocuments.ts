/*
 * Keeps documents that clients can read, write and wait for by long polling. A write raises one
 * version counter that all documents share, stores the data with it and calls the waiting
 * watchers. A watching request sends the versions it knows by path and gets back the documents
 * that have higher ones. Deletion is a write of null, so it has a version too and reaches watchers
 * like other news.
 */
import type { State } from '../state.ts';
import type { Call, Route } from './Route.ts';

const WATCH_FOR = 25_000;

export type DocumentData = Record<string, unknown>;
export interface RemoteDocument {
  version: number;
  /** Null when there is no such document (any more). */
  data: DocumentData | null;
}

/**
 * Stands for a path that was never written; a client that knows it as version 0 has no news of it
 * yet.
 */
const missing: RemoteDocument = { version: 0, data: null };

export function setDocument(state: State, collection: string, id: string, data: DocumentData | null): void {
  state.documentVersion += 1;
  state.documents.set(`${collection}/${id}`, { version: state.documentVersion, data });
  // Comes after the store, because watchers look the document up to see whether it concerns them.
  // The loop runs over a copy, as watchers with news leave the set meanwhile.
  for (const tell of [...state.documentWatchers]) tell();
}

/** Waits for news of any of the documents; an empty answer means that there were none for a while. */
async function watch({ state, request }: Call) {
  const { documents }: { documents: Record<string, number> } = await request.json();
  const news = () =>
    Object.entries(documents).flatMap(([path, known]) => {
      const document = state.documents.get(path) ?? missing;
      // A client that knows version 4 gets a document at 6, but not one still at 4.
      return document.version > known ? [[path, document]] : [];
    });

  // News from between two polls is answered at once, without waiting.
  if (news().length === 0) {
    await new Promise<void>(resolve => {
      // News, the time limit and an aborted request all end here, so that neither timer nor
      // watcher is left behind.
      const stop = () => {
        clearTimeout(timer);
        state.documentWatchers.delete(tell);
        resolve();
      };
      const tell = () => {
        if (news().length > 0) stop();
      };
      const timer = setTimeout(stop, WATCH_FOR);
      // In a test's process nobody waits for this answer.
      timer.unref?.();
      state.documentWatchers.add(tell);
      request.signal.addEventListener('abort', stop);
    });
  }
  // Looked up afresh, so the answer holds what is current when the wait ends.
  return { documents: Object.fromEntries(news()) };
}

export const remoteDocumentRoutes: Route[] = [
  {
    method: 'GET',
    path: '/remote-documents/:collection/:id',
    answer({ state, parameters }) {
      const { data } = state.documents.get(`${parameters.collection}/${parameters.id}`) ?? missing;
      return { exists: data !== null, data };
    },
  },
  {
    method: 'PUT',
    path: '/remote-documents/:collection/:id',
    async answer({ state, parameters, request }) {
      const text = await request.text();
      // An empty body deletes the document.
      setDocument(state, parameters.collection ?? '', parameters.id ?? '', text ? JSON.parse(text) : null);
      return {};
    },
  },
  { method: 'POST', path: '/remote-documents/watch', answer: watch },
];
