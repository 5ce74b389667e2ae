import { View } from 'react-native';
import { Button } from '~/app/components/button';
import { Bold, H3 } from '~/app/components/typography';
import { Localized } from '~/app/core/texts';
import { styled } from '~/app/core/theme';
import { BuyAndPickUpWarning } from './BuyAndPickUpWarning';
import type { StoreSection } from './storeSections';

interface SectionTitleProps {
  children: string;
  type: StoreSection['type'];
  showSeparator?: boolean;
  showOpenMapButton?: boolean;
  handleOpenMap: () => void;
}

/** Heads a part of the store list. */
export function SectionTitle({ children, type, handleOpenMap, ...shown }: SectionTitleProps) {
  const { showSeparator, showOpenMapButton } = shown;
  const { buyAndPickUp, components } = Localized.strings;
  const { start, bold, end } = components.cardFreight.buyAndPickUp.withoutStockWathing;
  return (
    <>
      {showSeparator && <Line />}
      <Row>
        <H3 style={{ flex: 1 }}>{children}</H3>
        {showOpenMapButton && (
          <Button.BuyAndPickupSecondary
            small
            noMinWidth
            text={buyAndPickUp.capitalizedOpenMapButton}
            onTap={handleOpenMap}
          />
        )}
      </Row>
      {type === 'IncompleteStock' && (
        <BuyAndPickUpWarning noHorizontalGutter>
          {start()} <Bold>{bold}</Bold> {end}
        </BuyAndPickUpWarning>
      )}
    </>
  );
}

const Line = styled(View)(({ color }) => ({
  height: 1,
  marginTop: 24,
  backgroundColor: color.buyAndPickUp.bgGlobal200,
}));
const Row = styled(View)({ flexDirection: 'row', alignItems: 'center', minHeight: 40, marginVertical: 8 });
