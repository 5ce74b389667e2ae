import { formatMoney } from '~/app/core/format';
import { Localized } from '~/app/core/texts';
import { Cell } from '../cell';
import { HBox, HSeparator, VBox, VSeparator } from '../layout';
import { Shimmer } from '../shimmer';
import { Body, BodyBold } from '../typography';
import { GreyGround } from './CardBasic';

export enum CardFreightTime {
  HOUR = 0,
  DAY = 1,
}

interface CardFreightProps {
  /** Days until the purchase arrives; 0 as long as that isn't known. */
  deadline: number;
  /** In reais. */
  price?: number;
  /** The purchase can also be fetched from a store. */
  buyAndPickUp?: boolean;
  loading?: boolean;
}

const Row = ({ text, price }: { text: string; price: string }) => (
  <HBox vAlign="center">
    <HBox.Item>
      <Body>{text}</Body>
    </HBox.Item>
    <HSeparator small />
    <BodyBold>{price}</BodyBold>
  </HBox>
);

/** When a purchase arrives and what that costs, in a few words. */
export function CardFreight({ deadline, price, buyAndPickUp, loading }: CardFreightProps) {
  const { shipping, freePrice, buyAndPickUp: pickUp } = Localized.strings.components.cardFreight;
  if (loading) {
    return (
      <Cell hideDivider>
        <Shimmer>
          <Shimmer.Box height={45} />
        </Shimmer>
      </Cell>
    );
  }
  return (
    <GreyGround>
      <VBox>
        <VSeparator />
        {deadline ? (
          <>
            <Row text={shipping.text(deadline)} price={price ? formatMoney(price) : freePrice} />
            {buyAndPickUp && (
              <>
                <VSeparator small />
                <Row text={pickUp.text} price={freePrice} />
              </>
            )}
          </>
        ) : (
          <Body>{shipping.textDefault}</Body>
        )}
        <VSeparator />
      </VBox>
    </GreyGround>
  );
}
