import { useColumn } from '@zq-bc/design-system';
import {
  type ComponentRef,
  type ComponentType,
  type ReactNode,
  useEffectEvent,
  useLayoutEffect,
  useRef,
  useState,
} from 'react';
import { type NativeScrollEvent, ScrollView } from 'react-native';
import { Inert } from '~/app/components/inert';

export interface TabBarProps {
  titles: readonly string[];
  index: number;
  onSelect: (index: number) => void;
}

interface TabPagesProps<Tab extends string | number> {
  tabs: readonly { name: Tab; label: string }[];
  /** Draws the labels. */
  bar: ComponentType<TabBarProps>;
  /** The customer has come to another tab. A swipe counts once it has come to rest. */
  onChange: (tab: Tab) => void;
  /** Draws a page. All are there from the start, so that a swipe brings no empty one; `show` leads to another tab. */
  children: (tab: Tab, isVisible: boolean, show: (tab: Tab) => void) => ReactNode;
}

/** Pages side by side under their labels. The customer taps a label or swipes. */
export function TabPages<Tab extends string | number>(props: TabPagesProps<Tab>) {
  const { tabs, bar: Bar, onChange, children } = props;
  const { width } = useColumn();
  const pager = useRef<ComponentRef<typeof ScrollView>>(null);
  const [current, setCurrent] = useState(0);
  const offset = useRef(0);
  const settled = useRef(0);
  /** Where the pager runs by itself; the pages in between don't count as shown. */
  const destination = useRef<number>(undefined);

  const isAt = (position: number) => Math.abs(offset.current - position * width) < 1;
  const settle = (position: number) => {
    const tab = tabs[position];
    if (!tab || position === settled.current) return;
    settled.current = position;
    onChange(tab.name);
  };
  const scrollTo = (position: number, animated: boolean) => {
    if (isAt(position)) return;
    destination.current = position;
    pager.current?.scrollTo({ x: position * width, animated });
  };
  const select = (position: number) => {
    scrollTo(position, true);
    setCurrent(position);
    settle(position);
  };
  const handleScroll = ({ contentOffset }: NativeScrollEvent) => {
    offset.current = contentOffset.x;
    const position = Math.round(contentOffset.x / width);
    if (destination.current === undefined) {
      setCurrent(position);
      if (isAt(position)) settle(position);
    } else if (isAt(destination.current)) destination.current = undefined;
  };

  const stayOnPage = useEffectEvent(() => scrollTo(current, false));
  // biome-ignore lint/correctness/useExhaustiveDependencies: pages of another width lie elsewhere
  useLayoutEffect(() => stayOnPage(), [width]);

  return (
    <>
      <Bar titles={tabs.map(({ label }) => label)} index={current} onSelect={select} />
      <ScrollView
        ref={pager}
        testID="pages"
        horizontal
        pagingEnabled
        keyboardShouldPersistTaps="handled"
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={16}
        // A finger takes the pages over while they still run.
        onTouchStart={() => {
          destination.current = undefined;
        }}
        onScroll={({ nativeEvent }) => handleScroll(nativeEvent)}
        onMomentumScrollEnd={({ nativeEvent }) => handleScroll(nativeEvent)}
      >
        {tabs.map(({ name }, position) => (
          // In browsers a page would else be as high as its content, and nothing in it would scroll.
          <Inert key={name} isOn={position !== current} style={{ width, flexShrink: 1 }}>
            {children(name, position === current, tab => select(tabs.findIndex(other => other.name === tab)))}
          </Inert>
        ))}
      </ScrollView>
    </>
  );
}
