type Listener = (link: string) => void;

const listeners = new Set<Listener>();

/** Opens one of the app's own links from inside the app, as if it had come from outside. */
export function openAppLink(link: string): void {
  for (const listener of [...listeners]) listener(link);
}

export function onAppLink(listener: Listener): () => void {
  listeners.add(listener);
  return () => {
    listeners.delete(listener);
  };
}
