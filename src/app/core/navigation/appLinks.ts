type Listener = (link: string) => unknown;

const listeners = new Set<Listener>();

/** Opens one of the app's own links from inside the app, as if it had come from outside. */
export async function openAppLink(link: string): Promise<void> {
  await Promise.all([...listeners].map(listener => listener(link)));
}

export function onAppLink(listener: Listener): () => void {
  listeners.add(listener);
  return () => {
    listeners.delete(listener);
  };
}
