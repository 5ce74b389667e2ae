import { View } from 'react-native';
import { AssetImage } from '~/app/components/asset-image';
import { Touchable } from '~/app/components/touchable';
import { BodyBold } from '~/app/components/typography';
import { styled } from '~/app/core/theme';

interface HomeButtonProps {
  title: string;
  onTap: () => void;
  testID?: string;
}

/** A card across the page that leads somewhere else. */
export const HomeButton = ({ title, onTap, testID = 'homeButton' }: HomeButtonProps) => (
  <Gutters>
    <Card accessibilityRole="button" onPress={onTap} testID={testID}>
      <AssetImage value="icon.custom.boxIcon" height={24} />
      <BodyBold style={{ flex: 1 }}>{title}</BodyBold>
      <AssetImage value="icon.atomic.chevronRightBlack" type="gray" height={24} />
    </Card>
  </Gutters>
);

const Gutters = styled(View)(({ spacing }) => ({ paddingHorizontal: spacing.gutter, paddingTop: 10 }));
const Card = styled(Touchable)(({ border, buttonHeight, color, cssShadow }) => ({
  minHeight: buttonHeight.default,
  flexDirection: 'row',
  alignItems: 'center',
  gap: 12,
  paddingHorizontal: 16,
  borderRadius: border.radiusLarge,
  backgroundColor: color.white,
  boxShadow: cssShadow.redesign.both.boxShadow,
}));
