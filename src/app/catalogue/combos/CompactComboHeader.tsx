import { Animate } from '@zq-bc/design-system';
import { useEffect, useState } from 'react';
import { Animated } from 'react-native';
import { AssetImage } from '~/app/components/asset-image';
import { LinkTextButton } from '~/app/components/link-button';
import { useNativeDriver } from '~/app/components/motion';
import { BodySecondary, Bold } from '~/app/components/typography';
import { Localized } from '~/app/core/texts';
import { styled } from '~/app/core/theme';
import { ComboProgress } from './ComboHeader';
import type { Combo } from './combo';

interface CompactComboHeaderProps {
  combo: Partial<Combo>;
  units: number;
  onOpenCart: () => void;
}

/** Keeps the way to the discount in view while the products scroll. */
export function CompactComboHeader({ combo, units, onOpenCart }: CompactComboHeaderProps) {
  const [opacity] = useState(() => new Animated.Value(0));
  useEffect(() => {
    Animate.timing(opacity, { toValue: 1, duration: 200, useNativeDriver }).start();
  }, [opacity]);

  const { quantity = 0, discount = 0 } = combo;
  const percent = Math.round(discount);
  return (
    <Bar style={{ opacity }} testID="compact-combo-header">
      {units < quantity ? (
        <>
          <ComboProgress units={units} quantity={quantity} />
          <BodySecondary center>
            {Localized.strings.catalogue.combo.addMore(quantity - units)}
            <Bold>{Localized.strings.catalogue.combo.win(percent)}</Bold>
          </BodySecondary>
        </>
      ) : (
        <>
          <AssetImage value="icon.custom.combo_success" height={45} />
          <BodySecondary center>
            {Localized.strings.catalogue.combo.saved}
            <Bold>{Localized.strings.catalogue.combo.savedPercent(percent)}</Bold>
          </BodySecondary>
          <LinkTextButton
            text={Localized.strings.catalogue.combo.goToCart}
            size="xSmall"
            blackfriday
            alert
            onTap={onOpenCart}
          />
        </>
      )}
    </Bar>
  );
}

const Bar = styled(Animated.View)(theme => ({
  position: 'absolute',
  top: 0,
  right: 0,
  left: 0,
  zIndex: 1,
  alignItems: 'center',
  paddingVertical: theme.spacing.small,
  paddingHorizontal: theme.spacing.gutter,
  backgroundColor: theme.color.white,
  ...theme.cssShadow.default.both,
}));
