import { memo } from 'react';
import { AssetImage, type AssetImageProps } from '~/app/components/asset-image';
import { HBox, HSeparator, VBox } from '~/app/components/layout';
import { H3, themeColor } from '~/app/components/typography';
import { useTheme } from '~/app/core/theme';

interface IconTextProps {
  /** Path of the picture. */
  icon: string;
  iconType?: string;
  iconSize?: AssetImageProps['size'];
  text: string;
  subText?: string;
  /** A role, or a path in the theme's colours. */
  textColor?: string;
}

/** An icon with one or two lines beside it. */
export const IconText = memo(function IconText({ icon, text, subText, ...look }: IconTextProps) {
  const { iconType = 'primary', iconSize = 'xsmall', textColor = 'black' } = look;
  const color = themeColor(useTheme(), textColor);
  return (
    <HBox alignItems={subText ? 'flex-start' : 'center'}>
      <AssetImage value={icon} size={iconSize} type={iconType} />
      <HSeparator small />
      <VBox noGutter expanded vAlign={subText ? 'flex-start' : 'center'}>
        <H3 style={{ color }}>{text}</H3>
        {subText && <H3 style={{ color }}>{subText}</H3>}
      </VBox>
    </HBox>
  );
});
