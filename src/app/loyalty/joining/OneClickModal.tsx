import { useWindowDimensions, View } from 'react-native';
import { AssetImage } from '~/app/components/asset-image';
import { Button } from '~/app/components/button';
import { Scroll, VSeparator } from '~/app/components/layout';
import { Body, H1 } from '~/app/components/typography';
import { addTestId } from '~/app/core/format';
import { Localized } from '~/app/core/texts';
import { styled } from '~/app/core/theme';

interface OneClickModalProps {
  image: string;
  text: string;
  textDescription: string;
  buttonText: string;
  buttonTestId: string;
  onPress: () => void;
  /** The programme has refused the customer, who may call it. */
  isError?: boolean;
  onPressCall?: () => void;
}

/** How far the customer's request has come. */
export function OneClickModal({ image, text, textDescription, isError, ...actions }: OneClickModalProps) {
  const { height } = useWindowDimensions();
  const { automationTestId, zolt } = Localized.strings;
  return (
    <Page contentContainerStyle={{ flexGrow: 1, padding: 24 }}>
      <Middle>
        <AssetImage value={image} style={{ height: Math.min(height * 0.35, 240) }} />
        <VSeparator height={24} />
        <H1 center>{text}</H1>
        <VSeparator small />
        <Body center>{textDescription}</Body>
        <VSeparator height={24} />
      </Middle>
      <Button.BuyAndPickup
        expanded
        text={actions.buttonText}
        onTap={actions.onPress}
        {...addTestId(actions.buttonTestId)}
      />
      {isError && (
        <>
          <VSeparator />
          <Button.BuyAndPickupSecondaryBorder
            expanded
            text={zolt.one_click.try_again_registration.buttonCall}
            onTap={actions.onPressCall}
            {...addTestId(automationTestId.zolt.buttonCall)}
          />
        </>
      )}
      <VSeparator height={32} />
    </Page>
  );
}

const Page = styled(Scroll)(({ color }) => ({ flex: 1, backgroundColor: color.white }));
const Middle = styled(View)({ flexGrow: 1, alignItems: 'center', justifyContent: 'center' });
