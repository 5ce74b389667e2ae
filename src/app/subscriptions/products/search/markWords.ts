const MARK = '¨';

/** A suggestion in pieces, with the first occurrence of each typed word marked. */
export function markWords(suggestion: string, typed: string): { text: string; isTyped: boolean }[] {
  const words = typed.toLowerCase().split(/\s+/).filter(Boolean);
  let marked = suggestion;
  for (const word of words) {
    const start = marked.toLowerCase().indexOf(word);
    const end = start + word.length;
    if (start >= 0)
      marked = marked.slice(0, start) + MARK + marked.slice(start, end) + MARK + marked.slice(end);
  }
  const pieces = marked.split(MARK).filter(Boolean);
  return pieces.map(text => ({ text, isTyped: words.includes(text.toLowerCase()) }));
}
