import { Image, type ImageSourcePropType, View } from 'react-native';
import { styled } from '~/app/core/theme';
import { LinkButton } from '../link-button';

interface ImageWithButtonProps {
  image: ImageSourcePropType;
  buttonText: string;
}

export const ImageWithButton = ({ image, buttonText }: ImageWithButtonProps) => (
  <Box>
    <Picture source={image} resizeMode="contain" />
    <LinkButton text={buttonText} />
  </Box>
);

const Box = styled(View)(({ spacing }) => ({ alignItems: 'center', gap: spacing.small }));

const Picture = styled(Image)({ width: '100%', height: 160 });
