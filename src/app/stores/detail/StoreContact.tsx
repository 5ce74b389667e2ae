import { setStringAsync } from 'expo-clipboard';
import { Fragment } from 'react';
import { View } from 'react-native';
import { AssetImage } from '~/app/components/asset-image';
import { DividerGray, VSeparator } from '~/app/components/layout';
import { Touchable } from '~/app/components/touchable';
import { HStoreDetails, InfoText } from '~/app/components/typography';
import { A_GLANCE, FlashMessageLayoutType, FlashMessageService, FlashMessageType } from '~/app/core/messages';
import { Localized } from '~/app/core/texts';
import { styled } from '~/app/core/theme';
import { callStore, writeToNumber } from '../buttons/storeActions';
import type { Store } from '../Store';

async function handleCopy(phone: string): Promise<void> {
  await setStringAsync(phone);
  FlashMessageService.show({
    message: Localized.strings.stores.contact.copied,
    type: FlashMessageType.Success,
    icon: 'icon.custom.storeDetail.checked',
    offsetHeight: 20,
    messageDuration: A_GLANCE,
    typeOfLayout: FlashMessageLayoutType.MODERN,
  });
}

const Copy = styled(Touchable)(({ spacing }) => ({
  flex: 1,
  flexDirection: 'row',
  alignItems: 'center',
  gap: spacing.regular,
  paddingVertical: spacing.medium,
}));
const Action = styled(Touchable)(({ spacing }) => ({
  justifyContent: 'center',
  padding: spacing.medium,
}));

interface NumberRowProps {
  phone: string;
  action: string;
  onPress: () => void;
}

const NumberRow = ({ phone, action, onPress }: NumberRowProps) => (
  <View style={{ flexDirection: 'row', alignItems: 'center' }}>
    <Copy
      accessibilityLabel={Localized.strings.stores.contact.copy(phone)}
      onPress={() => void handleCopy(phone)}
    >
      <InfoText>{phone}</InfoText>
      <AssetImage value="icon.custom.storeDetail.copy" size="xxsmall" />
    </Copy>
    <Action accessibilityLabel={`${action} ${phone}`} onPress={onPress}>
      <InfoText weight="medium" contact>
        {action}
      </InfoText>
    </Action>
  </View>
);

interface StoreContactProps {
  phones: Store['phones'];
  mobilePhones: Store['mobilePhone'];
}

/** Every number of the store, to copy, to call and to write to. */
export function StoreContact({ phones, mobilePhones }: StoreContactProps) {
  const landlines = phones ?? [];
  const mobiles = mobilePhones ?? [];
  if (landlines.length + mobiles.length === 0) return <VSeparator />;
  return (
    <>
      <VSeparator />
      <DividerGray />
      <VSeparator />
      <HStoreDetails role="heading" customFontSize={theme => theme.redesignTheme.fontSize.xlarge}>
        {Localized.strings.stores.contact.title}
      </HStoreDetails>
      {landlines.map(phone => (
        <Fragment key={phone}>
          <NumberRow
            phone={phone}
            action={Localized.strings.stores.contact.call}
            onPress={() => void callStore(phone)}
          />
          {mobiles.length > 0 && <DividerGray />}
        </Fragment>
      ))}
      {mobiles.map(phone => (
        <NumberRow key={phone} phone={phone} action="WhatsApp" onPress={() => void writeToNumber(phone)} />
      ))}
    </>
  );
}
