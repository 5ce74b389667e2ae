import { TAB_ROLE, useColumn } from '@zq-bc/design-system';
import { useEffect, useRef, useState } from 'react';
import { ScrollView, type ScrollViewInstance } from 'react-native';
import { AssetImage } from '~/app/components/asset-image';
import { Touchable } from '~/app/components/touchable';
import { styledText } from '~/app/components/typography';
import { useContainer } from '~/app/core/StateContainer';
import { Localized } from '~/app/core/texts';
import { hues, styled, useTheme } from '~/app/core/theme';
import type { FormattedZivoSection } from '../state/offerSections';
import { ZivoProvider } from '../state/ZivoProvider';

interface TabBarProps {
  sections: readonly FormattedZivoSection[];
  currentIndex: number;
  onPress: (index: number) => void;
  isBlackFriday?: boolean;
}

const GUTTER = 16;

/** One pill a section. The selected one is brought to the middle. */
export function TabBar({ sections, currentIndex, onPress, isBlackFriday }: TabBarProps) {
  const window = useColumn().width - 2 * GUTTER;
  const { ground, text, locked } = useTheme().color.zivo.selected;
  const agreement = useContainer(ZivoProvider, state => state.agreement);
  const scroller = useRef<ScrollViewInstance>(null);
  const places = useRef<{ x: number; width: number }[]>([]);
  const [total, setTotal] = useState(0);

  useEffect(() => {
    const { x, width } = places.current[currentIndex] ?? { x: 0, width: 0 };
    const offset = Math.min(Math.max(x - (window - width) / 2, 0), Math.max(total - window, 0));
    scroller.current?.scrollTo({ x: offset, animated: true });
  }, [currentIndex, total, window]);

  const selectedLook = { backgroundColor: ground, color: agreement ? text : locked };
  const { superOffers } = Localized.strings.zivo.newSections.titles;

  return (
    <Bar
      ref={scroller}
      horizontal
      role="tablist"
      showsHorizontalScrollIndicator={false}
      contentContainerStyle={{ gap: 4 }}
      onContentSizeChange={setTotal}
    >
      {sections.map(({ title, index }, place) => {
        const isSelected = place === currentIndex;
        const isSeason = isBlackFriday && title === superOffers;
        const { backgroundColor, color } =
          isSelected && !isSeason ? selectedLook : { backgroundColor: hues.pill, color: hues.tabInk };
        return (
          <Pill
            key={index}
            role={TAB_ROLE}
            aria-selected={isSelected}
            accessibilityLabel={title}
            style={{ backgroundColor }}
            onPress={() => onPress(place)}
            onLayout={({ nativeEvent: { layout } }) => {
              places.current[place] = layout;
            }}
          >
            {isSeason ? (
              <AssetImage value="image.custom.zivo.zivoBlackFridayTab" height={32} />
            ) : (
              <Label style={{ color }}>{title}</Label>
            )}
          </Pill>
        );
      })}
    </Bar>
  );
}

const Bar = styled(ScrollView)({
  flexGrow: 0,
  flexShrink: 0,
  marginHorizontal: GUTTER,
  borderRadius: 22,
  backgroundColor: hues.pill,
});
const Pill = styled(Touchable)({
  minHeight: 44,
  alignItems: 'center',
  justifyContent: 'center',
  paddingHorizontal: 16,
  borderRadius: 22,
});
const Label = styledText('small', 'medium');
