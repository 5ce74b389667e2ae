import { View } from 'react-native';
import { AssetImage } from '~/app/components/asset-image';
import { Body, Bold } from '~/app/components/typography';
import { Localized } from '~/app/core/texts';
import { styled } from '~/app/core/theme';

/** How long an instant payment can be made. */
export function PixInfo() {
  const [before, time, after] = Localized.strings.components.pixInfo;
  return (
    <Card>
      <Circle>
        <AssetImage value="icon.atomic.pixInfo" size="xsmall" />
      </Circle>
      <Body style={{ flex: 1 }}>
        {before} <Bold>{time}</Bold> {after}
      </Body>
    </Card>
  );
}

const Card = styled(View)(({ border, color, spacing }) => ({
  flexDirection: 'row',
  alignItems: 'center',
  columnGap: spacing.medium,
  padding: spacing.medium,
  borderRadius: border.radiusMedium,
  backgroundColor: color.global.neutral.lightest,
}));
const Circle = styled(View)(({ color }) => ({
  width: 40,
  height: 40,
  alignItems: 'center',
  justifyContent: 'center',
  borderRadius: 20,
  backgroundColor: color.white,
}));
