import { TAB_ROLE, useColumn } from '@zq-bc/design-system';
import { BrandText, useRefInject } from '@zq-bc/ports';
import type { OfferSection } from '@zq-bc-offer/business-impl/contracts';
import { useEffect, useRef } from 'react';
import { Pressable, ScrollView, type ScrollViewInstance, StyleSheet } from 'react-native';
import { accessibilityLabels, testIds } from '../components/identifiers';

interface OfferTabBarProps {
  data: OfferSection[];
  selectedIndex: number;
  handleChangeSection: (index: number) => void;
}

/** One pill a section. The selected one is brought into view. */
export function OfferTabBarComponent({ data, selectedIndex, handleChangeSection }: OfferTabBarProps) {
  const theme = useRefInject('Theme');
  const { width } = useColumn();
  const scroller = useRef<ScrollViewInstance>(null);
  const lefts = useRef<number[]>([]);
  useEffect(() => {
    scroller.current?.scrollTo({ x: lefts.current[selectedIndex] ?? 0, animated: true });
  }, [selectedIndex]);
  return (
    <ScrollView
      ref={scroller}
      horizontal
      role="tablist"
      showsHorizontalScrollIndicator={false}
      style={styles.bar}
      contentContainerStyle={[
        styles.row,
        { minWidth: width - 32, backgroundColor: theme.get('colors.globalBackground100') },
      ]}
    >
      {data.map(({ title }, index) => {
        const isSelected = index === selectedIndex;
        return (
          <Pressable
            key={title}
            role={TAB_ROLE}
            aria-selected={isSelected}
            testID={testIds.home.offer.tabBar(title)}
            accessibilityLabel={accessibilityLabels.home.offer.tabBar(title)}
            style={[styles.tab, isSelected && { backgroundColor: theme.get('colors.globalBrand100') }]}
            onPress={() => handleChangeSection(index)}
            onLayout={({ nativeEvent: { layout } }) => {
              lefts.current[index] = layout.x;
            }}
          >
            <BrandText
              size={14}
              isStrong={isSelected}
              color={isSelected ? 'colors.globalBrand500' : 'colors.globalContent500'}
            >
              {title}
            </BrandText>
          </Pressable>
        );
      })}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  bar: { flexGrow: 0, flexShrink: 0, marginVertical: 8 },
  row: { marginHorizontal: 16, borderRadius: 22 },
  tab: {
    flexGrow: 1,
    minHeight: 44,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 12,
    borderRadius: 22,
  },
});
