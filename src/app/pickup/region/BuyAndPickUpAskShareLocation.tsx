import { Announced } from '@zq-bc/design-system';
import { View } from 'react-native';
import { AssetImage } from '~/app/components/asset-image';
import { Touchable } from '~/app/components/touchable';
import { Body, BodyBold } from '~/app/components/typography';
import { Localized } from '~/app/core/texts';
import { styled, useTheme } from '~/app/core/theme';
import { ModalHeader } from './ModalHeader';

interface BuyAndPickUpAskShareLocationProps {
  /** The location was asked for and couldn't be had. */
  hasFailed: boolean;
  handleTapAskPermission: () => void;
}

/** Asks for the location, by which the nearest stores are found. */
export function BuyAndPickUpAskShareLocation(props: BuyAndPickUpAskShareLocationProps) {
  const { askActiveUserLocation, activateLocationButtonText } = Localized.strings.buyAndPickUp;
  const { icon, title, description, failed } = askActiveUserLocation;
  const { bgButton } = useTheme().color.buyAndPickUp;
  return (
    <ModalHeader icon={icon} title={title} description={description}>
      {props.hasFailed && (
        <Announced>
          <View>
            <Body center type="alert">
              {failed}
            </Body>
          </View>
        </Announced>
      )}
      <Activate accessibilityLabel={activateLocationButtonText} onPress={props.handleTapAskPermission}>
        <AssetImage value="icon.custom.gpsOutline" size="xsmall" type={bgButton} />
        <BodyBold style={{ color: bgButton }}>{activateLocationButtonText}</BodyBold>
      </Activate>
    </ModalHeader>
  );
}

const Activate = styled(Touchable)({
  flexDirection: 'row',
  alignItems: 'center',
  justifyContent: 'center',
  columnGap: 8,
  minHeight: 48,
});
