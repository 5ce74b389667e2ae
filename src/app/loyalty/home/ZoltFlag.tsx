import { View } from 'react-native';
import { hues } from '~/app/core/theme';

const stripes = hues.zolt.flag;

/** The programme's mark, at the left edge of a box with 16 points of room inside. */
export const ZoltFlag = () => (
  <View aria-hidden style={{ alignSelf: 'center', marginLeft: -16, marginRight: 16 }}>
    {stripes.map((backgroundColor, index) => (
      <View
        key={backgroundColor}
        style={{
          width: 5,
          height: 12,
          backgroundColor,
          borderTopRightRadius: index === 0 ? 3 : 0,
          borderBottomRightRadius: index === stripes.length - 1 ? 3 : 0,
        }}
      />
    ))}
  </View>
);
