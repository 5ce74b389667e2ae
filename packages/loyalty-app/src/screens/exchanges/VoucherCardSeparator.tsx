import { View } from 'react-native';
import { picture } from '../../kit/picture';
import { ZoltThemeDefault } from '../../kit/theme';

/** As a single drawing: a list has many of these lines. */
const dashes = Array.from({ length: 77 }, (_, index) => `M${index * 6 + 1} 0h4v2h-4z`).join('');
const Dashes = picture({
  box: [462, 2],
  shapes: [{ d: dashes, fill: ZoltThemeDefault.colorsZolt.greys.grey2 }],
});

/** A dashed line, as on a voucher's edge. It ends where its frame ends. */
export const VoucherCardSeparator = () => (
  <View style={{ width: '100%', height: 2, overflow: 'hidden' }}>
    <Dashes style={{ position: 'absolute', left: 0 }} />
  </View>
);
