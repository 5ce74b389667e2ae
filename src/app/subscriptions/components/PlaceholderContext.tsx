import { BRAND_TOKENS as tokens } from '@zq-bc/design-system';
import type { ReactNode } from 'react';
import { View, type ViewStyle } from 'react-native';
import { AssetImage } from '~/app/components/asset-image';
import { styled } from '~/app/core/theme';
import { Label } from './Label';

interface PlaceholderContextProps {
  /** Path of the picture. */
  image: string;
  title: string;
  subTitle: string;
  children?: ReactNode;
  testID?: string;
  /** How wide the subtitle may grow. */
  maxWidth?: ViewStyle['maxWidth'];
}

/** Stands where there is nothing to show, and says why. */
export const PlaceholderContext = ({
  image,
  title,
  subTitle,
  children,
  testID = 'placeholder-context',
  maxWidth = 280,
}: PlaceholderContextProps) => (
  <Column testID={`${testID}-container`}>
    <AssetImage value={image} testID={`${testID}-image`} />
    <Title role="heading" testID={`${testID}-title`}>
      {title}
    </Title>
    <SubTitle style={{ maxWidth }} testID={`${testID}-subtitle`}>
      {subTitle}
    </SubTitle>
    {children}
  </Column>
);

const Column = styled(View)({ alignItems: 'center', width: '100%' });
const Title = styled(Label)({
  marginTop: 13,
  marginBottom: 16,
  textAlign: 'center',
  fontSize: tokens.fontSizeTiny,
  fontWeight: tokens.fontWeightBold,
});
const SubTitle = styled(Label)({ lineHeight: 20, textAlign: 'center' });
