import { AccessibilityInfo, type HostInstance, Platform, TextInput } from 'react-native';

/** Android's readers go only to what is in sight; iPhones give the focus back to what had it before a window. */
const ARRIVAL = Platform.OS === 'ios' ? 700 : 500;
/** Until a reader has begun to say the title */
const BEGINNING = 200;

/** A page's title: the view that shows it, or words for a page that shows none. */
export type PageName = HostInstance | string;
type CallOff = () => void;

/** The title on its way, as the function that takes it for said. */
let onItsWay: (() => void) | undefined;
let timer: ReturnType<typeof setTimeout> | undefined;
const waiting: (() => void)[] = [];

function then(act: () => void, time: number): void {
  clearTimeout(timer);
  timer = setTimeout(act, time);
}

function settle(): void {
  onItsWay = undefined;
  for (const say of waiting.splice(0)) say();
}

function read(name: PageName): void {
  if (typeof name === 'string') AccessibilityInfo.announceForAccessibilityWithOptions(name, { queue: true });
  else AccessibilityInfo.sendAccessibilityEvent(name, 'focus');
}

/** Of several titles the last to appear is read, for all of them. */
export function leadToTitle(title: PageName, isSaid: () => void): CallOff {
  const typedBefore = TextInput.State.currentlyFocusedInput();
  onItsWay?.();
  onItsWay = isSaid;
  then(() => {
    isSaid();
    const typed = TextInput.State.currentlyFocusedInput();
    // A field that has opened with the keyboard keeps it.
    if (!typed || typed === typedBefore) read(title);
    then(settle, BEGINNING);
  }, ARRIVAL);
  return () => {
    if (onItsWay !== isSaid) return;
    onItsWay = undefined;
    if (waiting.length) then(settle, 0);
    else clearTimeout(timer);
  };
}

/** For what has no title within that takes the focus. */
export function leadToBody(body: PageName, isSaid: () => void): CallOff | undefined {
  if (!onItsWay) return leadToTitle(body, isSaid);
  isSaid();
  return undefined;
}

/** A focus that moves breaks off what a reader is saying. */
export function sayAfterTitle(say: () => void): void {
  if (onItsWay) waiting.push(say);
  else say();
}
