import { BRAND_TOKENS, convertRGBToRGBA, Wheel } from '@zq-bc/design-system';
import { useEffect, useEffectEvent } from 'react';
import { View } from 'react-native';
import { hues, styled } from '~/app/core/theme';

const ROWS = 5;

interface WheelSelection<Item> {
  index: number;
  item: Item;
}

interface SwipePickerProps<Item> {
  items?: readonly Item[];
  /** Hears of the first row too. */
  onChange: (selection: WheelSelection<Item>) => void;
  initialSelectedIndex?: number;
  width?: number;
  height?: number;
  accessibilityLabel?: string;
}

/** The wheel on which a dose reminder's values are chosen. */
export function SwipePicker<Item extends { label: string }>({
  items = [],
  onChange,
  initialSelectedIndex = 0,
  width,
  height = 200,
  accessibilityLabel,
}: SwipePickerProps<Item>) {
  const start = items[initialSelectedIndex] ? initialSelectedIndex : 0;
  const report = (index: number) => {
    const item = items[index];
    if (item) onChange({ index, item });
  };
  const reportStart = useEffectEvent(() => report(start));
  useEffect(() => reportStart(), []);
  return (
    <Wheel
      items={items}
      initialIndex={start}
      onSelect={report}
      rowHeight={height / ROWS}
      accessibilityLabel={accessibilityLabel}
      style={{ width }}
      rowStyle={{ backgroundColor: hues.veil.row }}
      textStyle={{
        fontSize: 18,
        lineHeight: 21,
        letterSpacing: 0.4,
        color: BRAND_TOKENS.colorBackgroundDarker,
      }}
    >
      <Fade />
      <View style={{ flex: 1 }} />
      <Fade isBelow />
    </Wheel>
  );
}

const opacities = [1, 0.9, 0.7, 0.7];

/** Lets the row in the middle stand out. */
const Fade = styled(View)<{ isBelow?: boolean }>((_theme, { isBelow }) => {
  const steps = opacities
    .map(opacity => convertRGBToRGBA(BRAND_TOKENS.colorBackgroundWhite, opacity))
    .join(', ');
  return {
    flex: 2,
    backgroundImage: `linear-gradient(${isBelow ? 'to top' : 'to bottom'}, ${steps})`,
  };
});
