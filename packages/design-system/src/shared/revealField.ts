import { type HostInstance, Keyboard, Platform, type ScrollViewInstance, TextInput } from 'react-native';

/** What is said under a field has room there. */
const NOTE = 32;

const isScroller = (element: HostInstance['parentElement']): element is ScrollViewInstance =>
  element !== null && 'scrollTo' in element;

/** The outermost views of windows. What lies around them is the page below. */
export const windowEdges = new WeakSet<object>();

/** Scrolls what is around the field that is typed in until its lower end is in sight. */
export function revealField(): void {
  const field = TextInput.State.currentlyFocusedInput();
  if (!field) return;
  for (let around = field.parentElement; around; around = around.parentElement) {
    if (windowEdges.has(around)) return;
    if (!isScroller(around)) continue;
    const frame = around.getBoundingClientRect();
    const content = around.getInnerViewRef()?.getBoundingClientRect();
    if (!content || content.height <= frame.height) continue;
    const end = field.getBoundingClientRect().bottom + NOTE;
    if (end > frame.bottom) around.scrollTo({ y: end - content.top - frame.height });
    return;
  }
}

// Android brings back the field by itself, iPhones only one of a single line, and without what stands under it.
if (Platform.OS === 'ios') {
  // The page's own way up ends a little after the keyboard's.
  Keyboard.addListener('keyboardDidShow', () => requestAnimationFrame(revealField));
}
