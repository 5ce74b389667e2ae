import { useColumn } from '@zq-bc/design-system';
import { formatCardNumber } from '@zq-bc-benefit/business-impl/contracts';
import { View } from 'react-native';
import { AssetImage } from '~/app/components/asset-image';
import { styledText } from '~/app/components/typography';
import { styled } from '~/app/core/theme';

export type CardColor = 'green' | 'orange';

/** "BENEDITA M. S. LOPES" */
function shortenName(name: string): string {
  const words = name.split(' ');
  return words
    .map((word, index) => (index === 0 || index === words.length - 1 ? word : word.charAt(0)))
    .join(' ');
}

interface CardImageProps {
  name?: string | null;
  number: number;
  color: CardColor;
}

/** The card as it looks in the customer's hand. */
export function CardImage({ name, number, color }: CardImageProps) {
  const { width } = useColumn();
  const kind = String(number).length > 12 ? 16 : 12;
  const size = Math.min(width, 480);
  return (
    <Frame style={{ width: size - 32, minHeight: 0.48 * size }}>
      <AssetImage background value={`image.custom.benvira.${color}${kind}`} />
      <NumberText>{formatCardNumber(number)}</NumberText>
      <HolderText>{shortenName(name ?? '')}</HolderText>
    </Frame>
  );
}

const Frame = styled(View)(({ cssShadow }) => ({
  zIndex: 50,
  alignSelf: 'center',
  justifyContent: 'flex-end',
  gap: 4,
  overflow: 'hidden',
  padding: 24,
  borderRadius: 8,
  boxShadow: cssShadow.default.both.boxShadow,
}));
const NumberText = styledText('medium', 'medium', ({ color }) => ({ color: color.white }));
const HolderText = styledText('small', 'regular', ({ color }) => ({ color: color.white }));
