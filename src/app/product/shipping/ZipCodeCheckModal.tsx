import { TitleFocus } from '@zq-bc/design-system';
import { useTask } from '@zq-bc/ports';
import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { ShippingProvider } from '~/app/cart/shared';
import { AssetImage } from '~/app/components/asset-image';
import { Button } from '~/app/components/button';
import { CepInput, type CepProblem, findCepProblem } from '~/app/components/cep-input';
import { Root, Scroll, VBox, VSeparator } from '~/app/components/layout';
import { Body, H1 } from '~/app/components/typography';
import { GlobalAddressProvider } from '~/app/core/address';
import { Container } from '~/app/core/container';
import { addTestId } from '~/app/core/format';
import { captureException } from '~/app/core/logging';
import { Navigation } from '~/app/core/navigation';
import type { PageProps } from '~/app/core/page';
import { useContainer } from '~/app/core/StateContainer';
import { Localized } from '~/app/core/texts';
import { styled } from '~/app/core/theme';
import { shippingEvents } from './shippingEvents';

/** What the calculator should know before the customer types; the device's position finds stores nearby. */
function prepareCalculator(): void {
  const shipping = Container.get(ShippingProvider);
  void shipping.defaultAddressQuery();
  shipping.getLocation();
  shippingEvents.calculatorViewed();
}

/** Takes the postal code that the product page quotes shipping for. */
export function ZipCodeCheckModal({ route }: PageProps) {
  const shipping = Container.get(ShippingProvider);
  const hasQuotes = useContainer(shipping, state => state.showButtonChange);
  const [zipCode, setZipCode] = useState(shipping.state.zipCode);
  const [cepProblem, setCepProblem] = useState<CepProblem>();
  const [isChecking, start] = useTask();
  const texts = Localized.strings.zipcodeCheck;
  useEffect(prepareCalculator, []);

  const handleConsultByZipCode = async () => {
    shippingEvents.zipCodeSubmitted();
    const problem = findCepProblem(await shipping.isValidAddressByZipCode(zipCode));
    setCepProblem(problem);
    // The customer may have closed the page meanwhile.
    if (problem || !Navigation.close(route.key)) return;
    const selection = Container.get(GlobalAddressProvider);
    selection.setZipCode(zipCode).catch(captureException);
    if (selection.isGlobalAddressEnabled()) shippingEvents.placeChanged(zipCode);
  };

  return (
    <Root>
      <Scroll>
        <VBox>
          <VSeparator />
          <Icon>
            <AssetImage value="icon.custom.box" size="xsmall" type="store.buttonText" />
          </Icon>
          <TitleFocus>
            <H1>{hasQuotes ? texts.titleOtherCep : texts.title}</H1>
          </TitleFocus>
          <Description>{texts.description}</Description>
          <VSeparator />
          <CepInput
            slim
            disabledOnBlur
            label={texts.placeholderInput}
            testID="check-availability-input-cep"
            zipCode={zipCode}
            cepProblem={cepProblem}
            clearField={() => setZipCode('')}
            onValueChange={setZipCode}
          />
          <VSeparator small />
          <Button.Highlight
            text={texts.consult}
            disabled={!shipping.isValidZipcode(zipCode)}
            loading={isChecking}
            onTap={() => void start(handleConsultByZipCode)}
            style={{ alignSelf: 'flex-start' }}
            {...addTestId(Localized.strings.automationTestId.buttonCallToAction(texts.consult))}
          />
        </VBox>
      </Scroll>
    </Root>
  );
}

const Icon = styled(View)(theme => ({
  width: 40,
  height: 40,
  alignItems: 'center',
  justifyContent: 'center',
  borderRadius: 12,
  backgroundColor: theme.color.store.buttonBackground,
}));
const Description = styled(Body)({ maxWidth: '75%' });
