import { Text, useWindowDimensions, View } from 'react-native';
import { styled } from '~/app/core/theme';
import { SwipePicker } from './SwipePicker';

export interface WheelItem {
  label: string;
  value: string;
}

interface Column {
  items: readonly WheelItem[];
  accessibilityLabel: string;
  onChange: (value: string) => void;
}

/** Two wheels side by side, whose values make one. */
export function TwoWheels({ columns: [left, right], sign }: { columns: [Column, Column]; sign: string }) {
  const { height } = useWindowDimensions();
  const wheel = ({ items, accessibilityLabel, onChange }: Column) => (
    <View style={{ flex: 1 }}>
      <SwipePicker
        items={items}
        accessibilityLabel={accessibilityLabel}
        onChange={({ item }) => onChange(item.value)}
      />
    </View>
  );
  return (
    <Band style={{ minHeight: height * 0.27 }}>
      {wheel(left)}
      <Sign>{sign}</Sign>
      {wheel(right)}
    </Band>
  );
}

const Band = styled(View)({ flexDirection: 'row', alignItems: 'center', justifyContent: 'center' });
const Sign = styled(Text)({
  position: 'absolute',
  left: 0,
  right: 0,
  textAlign: 'center',
  fontSize: 22,
  zIndex: 1,
  pointerEvents: 'none',
});
