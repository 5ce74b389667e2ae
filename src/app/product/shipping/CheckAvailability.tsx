import { Announced, Button, TextField, BRAND_TOKENS as tokens } from '@zq-bc/design-system';
import { useTask, zipCodeInText } from '@zq-bc/ports';
import { useEffect, useState } from 'react';
import { Text, View } from 'react-native';
import { AccessAvailabilityProvider, ShippingProvider } from '~/app/cart/shared';
import { type CepProblem, findCepProblem } from '~/app/components/cep-input';
import { VSeparator } from '~/app/components/layout';
import { Shimmer } from '~/app/components/shimmer';
import { Container } from '~/app/core/container';
import { formatZipCode, toOnlyNumbers } from '~/app/core/format';
import { useRetryOnReturn } from '~/app/core/query';
import { PlaceProvider } from '~/app/core/region';
import { useContainer } from '~/app/core/StateContainer';
import { Localized } from '~/app/core/texts';
import { hues, styled } from '~/app/core/theme';
import type { Standing } from '../region';
import { shippingEvents } from './shippingEvents';

interface CheckAvailabilityProps {
  standing: Exclude<Standing, 'available'>;
  /** Asks whether the region of the new postal code gets the product. */
  handleReload: () => Promise<void>;
}

/** Asks for the postal code of a product that only some regions can get, and whether that one does. */
export function CheckAvailability({ standing, handleReload }: CheckAvailabilityProps) {
  const [value, setValue] = useState('');
  const [loading, start] = useTask();
  const [problem, setProblem] = useState<CepProblem>();
  const { accessAvailability, form } = Localized.strings;
  const texts = accessAvailability.checkAvailability;
  const { error } = form.address.zipCode;
  const isComplete = value.length === 8;
  const isPending = standing === 'asking' && !loading;
  const zipCode = useContainer(PlaceProvider, state => state.zipCode);
  useRetryOnReturn(standing === 'unanswered' && handleReload);
  useEffect(() => {
    if (!isPending) shippingEvents.regionWanted();
  }, [isPending]);

  const handleConsulting = async () => {
    const shipping = Container.get(ShippingProvider);
    const region = Container.get(AccessAvailabilityProvider);
    const found = findCepProblem(await shipping.isValidAddressByZipCode(value));
    setProblem(found);
    if (!found) {
      shippingEvents.regionSubmitted();
      await region.setZipcode(value);
      await handleReload();
      shippingEvents.regionAnswered(await region.validateZipCodeHasAddress());
    }
  };

  if (isPending) {
    return (
      <Box>
        <Shimmer style={{ gap: 12 }}>
          <Shimmer.Box height={48} />
          <Shimmer.Box dark height={48} />
        </Shimmer>
      </Box>
    );
  }
  return (
    <Box>
      <Title role="heading">{texts.title}</Title>
      <Label>{texts.subtitle}</Label>
      <VSeparator />
      <TextField
        fullWidth
        keyboardType="numeric"
        maxLength={9}
        label={form.address.zipCode.tag}
        accessibilityLabel={Localized.strings.zipcodeCheck.enter}
        value={formatZipCode(value)}
        error={Boolean(problem)}
        errorMessage={problem && error[problem]}
        onChangeText={text => {
          setValue(toOnlyNumbers(text));
          setProblem(undefined);
        }}
        onBlur={() => !isComplete && setProblem('incomplete')}
      />
      <VSeparator small={!problem} />
      <Label style={{ color: hues.noteInk }}>{texts.availability}</Label>
      {zipCode !== '' && (standing === 'unavailable' || standing === 'unanswered') && (
        <>
          <VSeparator />
          <Announced>
            <Answer>
              {standing === 'unavailable'
                ? texts.unavailable(zipCodeInText(zipCode))
                : texts.failed(zipCodeInText(zipCode))}
            </Answer>
          </Announced>
        </>
      )}
      <VSeparator />
      <Button
        fullWidth
        styleType="secondary"
        label={accessAvailability.button}
        accessibilityLabel={Localized.strings.zipcodeCheck.checkButton}
        disabled={!isComplete}
        loading={loading}
        onPress={() => void start(handleConsulting)}
      />
    </Box>
  );
}

const Box = styled(View)({ padding: 16, backgroundColor: tokens.colorContentWhite });
const Title = styled(Text)({
  marginBottom: 8,
  color: tokens.colorContentBlack,
  fontFamily: tokens.fontFamilyGlobal,
  fontSize: 20,
  fontWeight: tokens.fontWeightBold,
});
const Answer = styled(Text)({
  color: tokens.colorContentBlack,
  fontFamily: tokens.fontFamilyGlobal,
  fontSize: 14,
  fontWeight: tokens.fontWeightBold,
});
const Label = styled(Text)({
  color: tokens.colorContentMedium,
  fontFamily: tokens.fontFamilyGlobal,
  fontSize: 14,
  fontWeight: tokens.fontWeightMedium,
});
