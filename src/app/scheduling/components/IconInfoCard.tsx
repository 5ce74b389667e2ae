import { useColumn } from '@zq-bc/design-system';
import { memo } from 'react';
import { type DimensionValue, Text, View } from 'react-native';
import { AssetImage } from '~/app/components/asset-image';
import { ButtonContainer as Box } from '~/app/components/bottom-sheet';
import { addTestId } from '~/app/core/format';
import { Localized } from '~/app/core/texts';
import { styled, useTheme } from '~/app/core/theme';

interface IconInfoCardProps {
  text: string;
  iconPath: string;
  /** As `AssetImage` takes it in `type` */
  iconTint?: string;
  backgroundColor?: string;
  /** Sides as "8px 16px" */
  hasMargin?: string;
  hasPadding?: string;
  assetWidth?: DimensionValue;
  assetHeight?: DimensionValue;
}

/** Something to know, beside its icon on a white badge. */
export const IconInfoCard = memo(function IconInfoCard(props: IconInfoCardProps) {
  const { text, iconPath, iconTint, backgroundColor, hasMargin, hasPadding } = props;
  const { assetWidth = '70%', assetHeight = '70%' } = props;
  const { color, border } = useTheme();
  const { width, height } = useColumn();
  return (
    <Box hasMargin={hasMargin}>
      <Box
        hasPadding={hasPadding}
        style={{
          flexDirection: 'row',
          alignItems: 'center',
          borderRadius: border.radiusMedium,
          backgroundColor: backgroundColor ?? color.brand.lightest,
        }}
      >
        <Badge>
          <AssetImage
            value={iconPath}
            size="xsmall"
            type={iconTint}
            style={{ width: assetWidth, height: assetHeight }}
          />
        </Badge>
        <Message
          style={{ fontSize: width * 0.035, lineHeight: height * 0.025 }}
          {...addTestId(Localized.strings.automationTestId.scheduling.noSchedulingText)}
        >
          {text}
        </Message>
      </Box>
    </Box>
  );
});

const Badge = styled(View)(({ color, cssShadow }) => ({
  width: 40,
  height: 40,
  borderRadius: 20,
  alignItems: 'center',
  justifyContent: 'center',
  backgroundColor: color.white,
  ...cssShadow.default.both,
}));

const Message = styled(Text)(({ color, fontFamily, spacing }) => ({
  flex: 1,
  marginLeft: spacing.medium,
  color: color.grayXDark,
  fontFamily: fontFamily.OpenSans.medium,
}));
