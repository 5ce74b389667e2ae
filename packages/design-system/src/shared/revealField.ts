import { type HostInstance, Keyboard, Platform, type ScrollViewInstance, TextInput } from 'react-native';

/** What is said under a field has room there, and its name above it. */
const NOTE = 32;

const isScroller = (element: HostInstance['parentElement']): element is ScrollViewInstance =>
  element !== null && 'scrollTo' in element;

/** The outermost views of windows. What lies around them is the page below. */
export const windowEdges = new WeakSet<object>();

/** Scrolls what is around the field that is typed in until that is in sight. */
export function revealField(): void {
  const field = TextInput.State.currentlyFocusedInput();
  if (!field) return;
  for (let around = field.parentElement; around; around = around.parentElement) {
    if (windowEdges.has(around)) return;
    if (!isScroller(around)) continue;
    const frame = around.getBoundingClientRect();
    const content = around.getInnerViewRef()?.getBoundingClientRect();
    if (!content || content.height <= frame.height) continue;
    const { top, bottom } = field.getBoundingClientRect();
    if (bottom + NOTE > frame.bottom) around.scrollTo({ y: bottom + NOTE - content.top - frame.height });
    else if (bottom < frame.top) around.scrollTo({ y: top - NOTE - content.top });
    return;
  }
}

// Android brings back the field by itself, iPhones only one of a single line, and without what stands under it. When they are
// locked meanwhile, they scroll it away.
if (Platform.OS === 'ios') {
  // The page's own way up ends a little after the keyboard's.
  Keyboard.addListener('keyboardDidShow', () => requestAnimationFrame(revealField));
}
