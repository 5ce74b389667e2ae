import { useColumn } from '@zq-bc/design-system';
import { type ComponentRef, type ReactNode, useRef, useState } from 'react';
import { type NativeScrollEvent, ScrollView, type Text, View } from 'react-native';
import { Touchable } from '~/app/components/touchable';
import { TextNameCase } from '~/app/components/typography';
import { styled } from '~/app/core/theme';

interface TabPagesProps<Tab extends string> {
  tabs: readonly { name: Tab; label: string }[];
  onChange: (tab: Tab) => void;
  /** Draws a page; it is built when its tab is first shown. */
  children: (tab: Tab, isVisible: boolean) => ReactNode;
}

/** Pages side by side under their labels. The customer taps a label or swipes. */
export function TabPages<Tab extends string>({ tabs, onChange, children }: TabPagesProps<Tab>) {
  const { width } = useColumn();
  const pager = useRef<ComponentRef<typeof ScrollView>>(null);
  const [height, setHeight] = useState(0);
  const [current, setCurrent] = useState(0);
  const [opened, setOpened] = useState<readonly number[]>([0]);
  /** Where the pager runs after a tap; the pages in between don't count as opened. */
  const destination = useRef<number>(undefined);

  const show = (position: number) => {
    const tab = tabs[position];
    if (!tab || position === current) return;
    setCurrent(position);
    setOpened([...opened, position]);
    onChange(tab.name);
  };
  const scrollTo = (position: number) => {
    destination.current = position;
    pager.current?.scrollTo({ x: position * width });
    show(position);
  };
  const handleScroll = ({ contentOffset }: NativeScrollEvent) => {
    const position = Math.round(contentOffset.x / width);
    if (destination.current === undefined) show(position);
    else if (Math.abs(contentOffset.x - destination.current * width) < 1) destination.current = undefined;
  };

  return (
    <>
      <Bar role="tablist">
        {tabs.map(({ name, label }, position) => {
          const isSelected = position === current;
          return (
            <Label
              key={name}
              role="tab"
              aria-selected={isSelected}
              isSelected={isSelected}
              onPress={() => scrollTo(position)}
            >
              <LabelText numberOfLines={1} isSelected={isSelected}>
                {label}
              </LabelText>
            </Label>
          );
        })}
      </Bar>
      <ScrollView
        ref={pager}
        horizontal
        pagingEnabled
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={16}
        onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
        onScroll={({ nativeEvent }) => handleScroll(nativeEvent)}
      >
        {tabs.map(({ name }, position) => (
          <View key={name} style={{ width, height }}>
            {height > 0 && opened.includes(position) && children(name, position === current)}
          </View>
        ))}
      </ScrollView>
    </>
  );
}

const Bar = styled(View)(theme => ({
  minHeight: 52,
  flexDirection: 'row',
  borderBottomWidth: 1,
  borderBottomColor: theme.color.grayLight,
  backgroundColor: theme.color.white,
}));

const Label = styled(Touchable)<{ isSelected: boolean }>((theme, { isSelected }) => ({
  flex: 1,
  alignItems: 'center',
  justifyContent: 'center',
  paddingHorizontal: 4,
  borderBottomWidth: 2,
  borderBottomColor: isSelected ? theme.color.redesignTheme.brand500 : 'transparent',
}));

const LabelText = styled(TextNameCase as typeof Text)<{ isSelected: boolean }>((theme, { isSelected }) => ({
  color: isSelected ? theme.color.redesignTheme.brand500 : theme.color.gray,
  fontFamily: theme.fontFamily.primary.bold,
  fontSize: 14,
}));
