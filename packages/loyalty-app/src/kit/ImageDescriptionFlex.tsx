import type { ComponentType, ReactNode } from 'react';
import { View } from 'react-native';
import { Text } from './Text';
import { styled, ValuePx } from './theme';

export interface CardEntry {
  /** Drawn at its own size. */
  image: ComponentType;
  /** A text, or what gives something else in its place. */
  description: string | (() => ReactNode);
}

export interface ImageDescriptionFlexProps {
  data: CardEntry[];
  /** "top" puts the pictures above the texts; else they stand at the left. */
  position?: string;
}

/** Cards with a picture and a text. */
export function ImageDescriptionFlex({ data, position }: ImageDescriptionFlexProps) {
  const isOnTop = position === 'top';
  return (
    <View style={{ width: '100%', alignItems: 'center' }}>
      {data.map(({ image: Picture, description }, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: the cards keep their order
        <Card key={index} style={{ flexDirection: isOnTop ? 'column' : 'row' }}>
          <PictureBox style={isOnTop ? { width: '100%' } : { flex: 1 }}>
            <Picture />
          </PictureBox>
          {typeof description === 'function' ? (
            description()
          ) : (
            <Text
              type="body2"
              align={isOnTop ? 'center' : 'left'}
              style={[{ margin: 16 }, !isOnTop && { flex: 4 }]}
            >
              {description}
            </Text>
          )}
        </Card>
      ))}
    </View>
  );
}

const Card = styled(View)(theme => ({
  width: '100%',
  marginTop: ValuePx(6),
  paddingHorizontal: ValuePx(16),
  borderRadius: 6,
  backgroundColor: theme.colorsZolt.greys.grey1,
}));
const PictureBox = styled(View)({
  height: ValuePx(45),
  marginTop: ValuePx(16),
  alignItems: 'center',
  justifyContent: 'center',
});
