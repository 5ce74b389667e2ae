import { useEffect, useState } from 'react';
import { Button } from '~/app/components/button';
import { Card } from '~/app/components/card';
import { InputLabelOverField } from '~/app/components/field-label';
import { Form, type FormSubmitResult, Validators } from '~/app/components/form';
import { HBox, VSeparator } from '~/app/components/layout';
import { LinkButton } from '~/app/components/link-button';
import { TextField } from '~/app/components/text-field';
import { Thumbnail } from '~/app/components/thumbnail';
import { Body, BodyBold, BodySecondary } from '~/app/components/typography';
import { Container } from '~/app/core/container';
import type { QueryData } from '~/app/core/graphql';
import { useContainer } from '~/app/core/StateContainer';
import { Localized } from '~/app/core/texts';
import { DiscountDialogs } from '../discount/DiscountDialogs';
import { DiscountSteps } from '../discount/DiscountSteps';
import { PbmModalDiscountRules } from '../discount/PbmModalDiscountRules';
import { laboratoryEvents } from '../laboratoryEvents';
import { type PbmActivationResult, PbmProvider } from '../PbmProvider';
import { PbmDiscountInfo } from './PbmDiscountInfo';
import { PbmDiscountPricePoints } from './PbmDiscountPricePoints';

type Product = NonNullable<QueryData<'product'>['product']>;

interface PbmDiscountCardProps {
  product?: Product | null;
  productQty: number;
  screenName: string;
  onDiscountChange: (result: PbmActivationResult) => void;
  onDoubt: () => unknown;
}

/** Points for each real, with the price cut to one decimal; none without a price. */
function pointsPerReal(points: number, price: number): number {
  const cut = Math.trunc(price * 10) / 10;
  return cut > 0 ? Math.trunc(points / cut) : 0;
}

function Discount({
  product,
  productQty,
  screenName,
  onDiscountChange,
  onDoubt,
}: PbmDiscountCardProps & { product: Product }) {
  const programme = Container.get(PbmProvider);
  const owner = {
    product,
    quantity: productQty,
    screenName,
    onChange: onDiscountChange,
    onDoubt,
  };
  const [steps] = useState(() => new DiscountSteps(owner));
  useEffect(() => steps.follow(owner));
  useEffect(() => steps.open(), [steps]);
  const { identifier, isBusy, isRemoving, offersSite } = useContainer(steps, state => state);
  const [showPbmDiscountRules, setShowRules] = useState(false);

  const { pbm, discountRulesPbm } = product;
  if (!pbm) return null;
  const { isApplied, minPrice, discountPricePbm, pbmPoints, logo } = pbm;
  const showDiscountPrice = minPrice.value > 0 || isApplied;
  const showPBMPoints = programme.isShowPbmPointsEnable() && (pbmPoints ?? 0) > 0;
  const perReal = pointsPerReal(pbmPoints ?? 0, programme.getDiscountPricePbmValue(product));
  const { pbm: texts, components, automationTestId } = Localized.strings;

  const submit = ({ error }: FormSubmitResult) => {
    laboratoryEvents.discountWanted(screenName);
    if (Object.keys(error).length > 0) return;
    void (isApplied ? steps.deactivatePbm() : steps.activatePbmValidation());
  };
  return (
    <Card.PBM clean>
      <BodyBold>{Localized.strings.pbm.discountCard.title}</BodyBold>
      <VSeparator small />
      <HBox vAlign="center">
        <HBox.Item double flexDir="row" vAlign="center">
          <PbmDiscountPricePoints
            {...{ showDiscountPrice, showPBMPoints }}
            price={discountPricePbm}
            points={pbmPoints}
          />
        </HBox.Item>
        <Thumbnail img={{ uri: logo }} size="xmedium" resizeMode="contain" />
      </HBox>
      {showPBMPoints && perReal > 0 && <BodySecondary>{texts.fillCpf(perReal)}</BodySecondary>}
      <VSeparator small />
      <Form onSubmit={submit}>
        {!isApplied && (
          <Form.Field
            name="cpf"
            initialValue={identifier}
            validators={[Validators.Required(Localized.strings.general.required)]}
            onValueChange={steps.setIdentifier}
          >
            <InputLabelOverField label={Localized.strings.pbm.discountCard.label}>
              <TextField
                type={TextField.Type.Numeric}
                placeholder={Localized.strings.pbm.discountCard.placeholder}
                testID={automationTestId.pbm.pbmField}
              />
            </InputLabelOverField>
          </Form.Field>
        )}
        {!offersSite && (
          <Form.Submit>
            <Button.Secondary
              small
              expanded
              text={
                isApplied
                  ? Localized.strings.pbm.discountCard.remove
                  : Localized.strings.pbm.discountCard.apply
              }
              loading={isBusy || isRemoving}
              testID={automationTestId.pbm.buttonApplyDiscount}
            />
          </Form.Submit>
        )}
      </Form>
      {offersSite && (
        <>
          <Body type="callToAction">{texts.externalSignup}</Body>
          <VSeparator small />
          <Button.Secondary
            small
            expanded
            text={Localized.strings.pbm.discountCard.signUpOnSite}
            onTap={steps.openSite}
          />
        </>
      )}
      {showDiscountPrice && Boolean(discountRulesPbm?.length) && (
        <LinkButton
          expanded
          text={components.discountCardPbm.seeAllDiscounts}
          accessibilityLabel={components.discountCardPbm.seeAllDiscounts}
          onTap={() => setShowRules(true)}
        />
      )}
      {showDiscountPrice && <PbmDiscountInfo />}
      <DiscountDialogs steps={steps} />
      <PbmModalDiscountRules
        data={discountRulesPbm}
        isVisible={showPbmDiscountRules}
        onCloseTap={() => setShowRules(false)}
      />
    </Card.PBM>
  );
}

/** Where the product's page has one price, its laboratory's discount is asked for and given back here. */
export const PbmDiscountCard = ({ product, ...props }: PbmDiscountCardProps) =>
  product?.pbm ? <Discount product={product} {...props} /> : null;
