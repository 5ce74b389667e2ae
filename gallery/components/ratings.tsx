/*
 * Renders the app's rating components with fixed sample data, from a bare row of stars to the
 * summary box. Each entry of the exported object is a component without props, so a gallery can
 * mount it knowing nothing but its title.
 */
import { View } from 'react-native';
import { Rating, Ratings, RatingsBox, RatingsStars } from '~/app/components/ratings';

const column = { gap: 12 };
/**
 * The values add up to 100 (72 + 15 + 8 + 0 + 5), and the zero keeps an empty row among them.
 */
const stars = [
  { count: 5, value: 72 },
  { count: 4, value: 15 },
  { count: 3, value: 8 },
  { count: 2, value: 0 },
  { count: 1, value: 5 },
];

export const ratings = {
  'RatingsStars and Ratings': () => (
    <View style={column}>
      <RatingsStars average={4.3} />
      <RatingsStars average={3} size="xsmall" spaceBetweenStars={4} />
      <RatingsStars />
      <Ratings value={4.5} count={128} />
    </View>
  ),
  Rating: () => (
    <View>
      <Rating
        name="maria aparecida dos santos de oliveira"
        date="12/03/2026"
        rate={4}
        showDivisor
        showFullOpinion={false}
        opinion="Chegou no dia seguinte e bem embalado. Uso há três meses e senti diferença na pele logo na primeira semana; compro de novo sem pensar."
      />
      <Rating name="joão" date="02/01/2026" rate={2} opinion="Não gostei do cheiro." />
    </View>
  ),
  RatingsBox: () => (
    <View style={column}>
      <RatingsBox showTitle value={4.3} count={128} stars={stars} />
      <RatingsBox showTitle compact count={0} />
    </View>
  ),
};
