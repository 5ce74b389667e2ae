import { memo } from 'react';
import type { AssetSize } from '~/app/components/asset-image';
import { VSeparator } from '~/app/components/layout';
import { brandName } from '~/app/core/format';
import { Localized } from '~/app/core/texts';
import { type AppTheme, ThemeFlavor, useTheme } from '~/app/core/theme';
import { IconText } from '../../elements';

export type FreightTitleType =
  'buy-and-pickup' | 'delivery' | 'seller-section' | 'seller-section-1p' | 'zqLog-3p';

interface Title {
  text: string;
  subText?: string;
  icon: 'shop' | 'deliveryFast';
  iconType?: 'primary' | 'callToAction';
}

function titleOf(type: FreightTitleType, seller: string, { theme }: AppTheme): Title {
  const { cardFreight, deliverySteps } = Localized.strings.components;
  const { title, titleAlt, soldBy } = cardFreight.shipping;
  switch (type) {
    case 'buy-and-pickup':
      return { text: cardFreight.buyAndPickUp.title, icon: 'shop' };
    case 'delivery':
      return { text: `${title} ${seller}`, icon: 'deliveryFast' };
    case 'seller-section':
      return {
        text: deliverySteps.title(seller),
        icon: 'deliveryFast',
        iconType: theme === ThemeFlavor.CALMIQUOR ? 'primary' : 'callToAction',
      };
    case 'seller-section-1p':
      return { text: `${titleAlt} ${seller}`, icon: 'shop' };
    case 'zqLog-3p':
      return { text: `${soldBy} ${seller}`, subText: `${titleAlt} ${brandName(theme)}`, icon: 'shop' };
  }
}

interface FreightTitleProps {
  type: FreightTitleType;
  seller: string;
  iconSize?: AssetSize;
}

/** Says who sells or delivers, and how. */
export const FreightTitle = memo(function FreightTitle({ type, seller, iconSize }: FreightTitleProps) {
  const { icon, ...title } = titleOf(type, seller, useTheme());
  const isSmall = type !== 'seller-section';
  return (
    <>
      <VSeparator small={isSmall} />
      <IconText {...title} icon={`icon.custom.schedule.${icon}`} iconSize={iconSize} textColor="primary" />
      <VSeparator small={isSmall} />
    </>
  );
});
