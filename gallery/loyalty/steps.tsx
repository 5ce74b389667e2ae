/*
 * Draws the loyalty kit's steppers, step texts, step lists and star ratings from fixed sample
 * data. Each example is a function, so its elements come into being only when it is called, and
 * the whole set passes through inKit before it is exported.
 */
import { Illustrations, StarRating, StepList, Stepper, StepsText, Text } from '@zq-bc/loyalty-app/src/kit';
import { useState } from 'react';
import { View } from 'react-native';
import { inKit } from './inKit';

const names = ['Pedido recebido', 'Em transporte', 'Entregue'].map(name => ({ name }));
/**
 * Between them the entries cover a title with markup, a text without a title and a step without an
 * SVG.
 */
const ways = [
  { title: 'Escolha um <b>parceiro</b>', SVG: Illustrations.Done },
  { text: 'Compre como sempre', SVG: Illustrations.ErrorClose },
  { title: 'Receba seus zolt' },
];

/**
 * StarRating gets its value from outside, so a press goes to setRating and comes back as the next
 * ratingValue.
 */
function Stars() {
  const [rating, setRating] = useState(3);
  return <StarRating ratingValue={rating} onPress={setRating} />;
}

export const steps = inKit({
  Stepper: () => (
    <View style={{ gap: 12 }}>
      <Stepper array={names} currentStep={2} currentStatus="error" />
      <Stepper array={names} currentStep="3" currentStatus="info" />
    </View>
  ),
  StepsText: () => (
    <StepsText
      data={[
        '<p>Abra o site do parceiro e escolha o que quer comprar. Na página de pagamento, informe o código.</p>',
        'Confira se o desconto <b>apareceu</b> no total.',
        <Text key="own">Conclua a compra.</Text>,
      ]}
    />
  ),
  StepList: () => <StepList steps={ways} bordered />,
  'StepList small': () => <StepList steps={ways} isSmall isEnumerated={false} />,
  StarRating: () => (
    <View style={{ gap: 8 }}>
      <Stars />
      <StarRating ratingValue={4.5} />
      <StarRating ratingValue={0} disabled />
      <StarRating ratingValue={7} maxStars={10} size={20} />
    </View>
  ),
});
