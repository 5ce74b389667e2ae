/*
 * Draws the line under a product that tells what was saved on it or what more units would save.
 * The exported component picks the case from the product, and CartItemMessage adds the dividers,
 * sign and colour. A saving goes before an offer, so a row never shows both.
 */
import { memo, type ReactNode } from 'react';
import { AssetImage } from '~/app/components/asset-image';
import { DividerGray, HBox, HSeparator, VSeparator } from '~/app/components/layout';
import { Body, Bold } from '~/app/components/typography';
import { Localized } from '~/app/core/texts';
import { useTheme } from '~/app/core/theme';
import type { CartProduct } from '../CartProduct';

const LONGEST_NAME = 26;
/**
 * A name of 26 characters stays whole; one of 30 becomes its first 25 and a full stop, so the
 * result never exceeds 26.
 */
const getCompanyNameLength = (name: string) =>
  name.length > LONGEST_NAME ? `${name.slice(0, LONGEST_NAME - 1)}.` : name;

interface CartItemMessageProps {
  /**
   * Also the end of the icon's name, so another kind needs an asset to match.
   */
  type: 'offer' | 'success';
  children: ReactNode;
}

/** A line under a product, with the sign of its kind. */
export const CartItemMessage = memo(function CartItemMessage({ type, children }: CartItemMessageProps) {
  const theme = useTheme();
  const color = theme.color[type === 'offer' ? 'callToAction' : 'success'];
  return (
    <>
      <VSeparator small />
      <DividerGray />
      <VSeparator small />
      <HBox alignItems="center">
        <AssetImage value={`icon.custom.${type}`} size="xxsmall" type={color} />
        <HSeparator small />
        <Body style={{ flex: 1, color }}>{children}</Body>
      </HBox>
    </>
  );
});

interface CartItemDiscountMessageProps {
  product: CartProduct;
  /** Who grants the benefit that the customer saves with. */
  companyName?: string;
}

/** What the customer saves on the product, or could save with more of it. */
export function CartItemDiscountMessageComponent({ product, companyName }: CartItemDiscountMessageProps) {
  const { common, message } = Localized.strings.cart.item.discount;
  const { savingPrice, lmpm, pbm, qty, isBenvira } = product;
  // An applied pbm takes the credit even where isBenvira is set.
  const isByBenefit = isBenvira && !pbm?.isApplied;
  if (savingPrice) {
    return (
      <CartItemMessage type="success">
        {common.you} <Bold>{common.saved(savingPrice.label)}</Bold>
        {isByBenefit && companyName && (
          <>
            {' '}
            {common.with} <Bold>{getCompanyNameLength(companyName)}</Bold>
          </>
        )}
      </CartItemMessage>
    );
  }
  // With lmpm.qty at 3, the offer shows for 1 or 2 units and goes at 3.
  if (!lmpm || qty >= lmpm.qty) return null;
  const { label, pay, unit } = message.lmpm;
  return (
    <CartItemMessage type="offer">
      <Bold>{label(lmpm.qty)}</Bold> {pay} <Bold>{unit(lmpm.price.label)}</Bold>
    </CartItemMessage>
  );
}
