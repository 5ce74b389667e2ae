import { View } from 'react-native';
import { commonTheme, styled } from '~/app/core/theme';

const { pink, green, violet, blue, yellow } = commonTheme.color.zolt.rainbow;

/** The programme's stripes. */
export const RainBow = () => (
  <View aria-hidden>
    {[pink, green, violet, blue, yellow].map(color => (
      <Stripe key={color} color={color} />
    ))}
  </View>
);

const Stripe = styled(View)<{ color?: string }>((theme, { color = theme.color.white }) => ({
  width: 5,
  height: 12,
  backgroundColor: color,
}));
