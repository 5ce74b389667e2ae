import { useColumn } from '@zq-bc/design-system';
import { type ReactNode, useState } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { Percentage, ValuePx } from '../../kit/theme';
import { layers } from './layers';
import { Mock } from './Mock';
import { Tooltip, type TooltipProps } from './Tooltip';

export interface BoxProps extends TooltipProps {
  children: ReactNode;
  isFocused?: boolean;
  /** The bubble begins to the left of the element, not centred on it. */
  hasPaddingTooltip?: boolean;
  /** With the one above: it ends to the right of it. */
  invertPaddingTooltip?: boolean;
  /** The bubble lies to the left of the element, unless one of those above says otherwise. */
  position?: boolean;
  style?: StyleProp<ViewStyle>;
}

const GAP = 5;

/** One element of the page, with its explanation while it is lit. */
export function Box({
  children,
  isFocused = false,
  hasPaddingTooltip = false,
  invertPaddingTooltip = false,
  position = false,
  style,
  ...tooltip
}: BoxProps) {
  const window = useColumn();
  const [place, setPlace] = useState({ x: 0, width: 0, height: 0 });
  const edge = tooltip.orientation === 'bottom' ? 'bottom' : 'top';
  // As far out as the screen goes.
  const aside = invertPaddingTooltip
    ? { right: Math.max(Percentage(-12), place.x + place.width - window.width) }
    : { left: Math.max(Percentage(-12), -place.x) };

  return (
    <View
      style={[style, { zIndex: isFocused ? layers.lit : layers.dimmed }]}
      onLayout={({ nativeEvent: { layout } }) => layout.height > 0 && setPlace(layout)}
    >
      <Mock isLive={isFocused}>{children}</Mock>
      {isFocused && (
        <View
          style={[
            {
              position: 'absolute',
              zIndex: layers.lit,
              width: ValuePx(310),
              paddingHorizontal: ValuePx(GAP),
              alignSelf: 'center',
            },
            place.height > 0 && { [edge]: place.height + ValuePx(GAP) },
            position && { left: ValuePx(-224) },
            hasPaddingTooltip && aside,
          ]}
        >
          <Tooltip {...tooltip} />
        </View>
      )}
    </View>
  );
}
