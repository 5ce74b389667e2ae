import { AccessibilityInfo, type HostInstance, Platform, TextInput } from 'react-native';

/** Android's readers go only to what is in sight; iPhones give the focus back to what had it before a window. */
const ARRIVAL = Platform.OS === 'ios' ? 700 : 500;
/** Until a reader has begun to say the title */
const BEGINNING = 200;
/** A page that takes longer to open isn't waited for. */
const LONGEST_OPENING = 3000;
/** Until it is asked again whether a page has opened */
const MOMENT = 100;

export interface Title {
  /** Gives the view that shows it, which may be another one by then, or its words where the page shows none. */
  find: () => HostInstance | string | null;
  /** Any other title goes before it. */
  isWeak?: boolean;
  /** Stands for those that an opening page hasn't drawn yet. */
  isToCome?: boolean;
  /** Another one may have been said in its place. */
  onSaid: () => void;
}

const onTheirWay = new Set<Title>();
const waiting: (() => void)[] = [];
let isBeginning = false;
let timer: ReturnType<typeof setTimeout> | undefined;

function then(act: () => void, time: number): void {
  clearTimeout(timer);
  timer = setTimeout(act, time);
}

function speak(): void {
  isBeginning = false;
  for (const say of waiting.splice(0)) say();
}

function read({ find }: Title): void {
  const name = find();
  if (typeof name === 'string') AccessibilityInfo.announceForAccessibilityWithOptions(name, { queue: true });
  else if (name) AccessibilityInfo.sendAccessibilityEvent(name, 'focus');
}

function arrive(typedBefore?: HostInstance | null, patience = LONGEST_OPENING): void {
  const titles = [...onTheirWay].filter(({ isToCome }) => !isToCome);
  if (titles.length < onTheirWay.size && patience > 0) {
    then(() => arrive(typedBefore, patience - MOMENT), MOMENT);
    return;
  }
  onTheirWay.clear();
  for (const { onSaid } of titles) onSaid();
  const title = titles.findLast(({ isWeak }) => !isWeak) ?? titles.at(-1);
  const typed = TextInput.State.currentlyFocusedInput();
  // A field that has opened with the keyboard keeps it.
  if (title && (!typed || typed === typedBefore)) read(title);
  isBeginning = true;
  then(speak, BEGINNING);
}

/** Of the titles of an opening page the last one is read. Gives the way to call this one off. */
export function leadToTitle(title: Title): () => void {
  const typedBefore = TextInput.State.currentlyFocusedInput();
  onTheirWay.add(title);
  // The time of a title that is there already doesn't begin anew.
  if (!title.isToCome || onTheirWay.size === 1) then(() => arrive(typedBefore), ARRIVAL);
  return () => {
    onTheirWay.delete(title);
    if (onTheirWay.size) return;
    isBeginning = false;
    if (waiting.length) then(speak, 0);
    else clearTimeout(timer);
  };
}

/** A focus that moves breaks off what a reader is saying. */
export function sayAfterTitle(say: () => void): void {
  if (onTheirWay.size || isBeginning) waiting.push(say);
  else say();
}
