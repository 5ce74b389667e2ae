const listeners: (() => boolean)[] = [];

/** A modal's window has the Escape key to itself. */
const isModalOpen = () => document.querySelector('dialog[open], [role="dialog"][aria-modal="true"]') !== null;

function handleKey({ key }: KeyboardEvent): void {
  if (key !== 'Escape' || isModalOpen()) return;
  listeners.findLast(listener => listener());
}

/** A browser's Escape key does what Android's back button does. Text fields would keep it from a bubbling listener. */
export function onBackButton(listener: () => boolean): () => void {
  const own = () => listener();
  if (listeners.length === 0) document.addEventListener('keydown', handleKey, true);
  listeners.push(own);
  return () => {
    listeners.splice(listeners.indexOf(own), 1);
    if (listeners.length === 0) document.removeEventListener('keydown', handleKey, true);
  };
}
