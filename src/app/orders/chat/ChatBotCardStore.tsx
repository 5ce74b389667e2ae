import { openOutside } from '@zq-bc/ports';
import { ScrollView, Text, View } from 'react-native';
import { AssetImage } from '~/app/components/asset-image';
import { styledText } from '~/app/components/typography';
import { showError } from '~/app/core/messages';
import { Localized } from '~/app/core/texts';
import { hues, styled } from '~/app/core/theme';
import { openMap } from '~/platform/mapApps';
import { ChatBotButton } from './ChatBotButton';
import type { ChatStoreCard } from './chatTypes';

function call({ phone }: ChatStoreCard): void {
  const { phoneError } = Localized.strings.chat.storeCard;
  if (phone) openOutside(`tel:${phone}`).catch(() => showError(phoneError));
  else showError(phoneError);
}

function showOnMap({ coordinates }: ChatStoreCard): void {
  const { findError } = Localized.strings.chat.storeCard;
  if (coordinates) openMap(coordinates).catch(() => showError(findError));
  else showError(findError);
}

/** Stores that the service found, side by side. */
export function ChatBotCardStore({ stores }: { stores: readonly ChatStoreCard[] }) {
  const { callToStore, seeAddress } = Localized.strings.chat.storeCard;
  return (
    <ScrollView
      horizontal
      keyboardShouldPersistTaps="handled"
      showsHorizontalScrollIndicator={false}
      contentContainerStyle={{ padding: 8 }}
    >
      {stores.map(store => (
        <Card key={`${store.nameStore} ${store.address}`}>
          <Distance>
            <AssetImage value="icon.custom.markerPin" height={16} />
            <Strong>{`${store.distance}km`}</Strong>
          </Distance>
          <View style={{ flexGrow: 1, gap: 4 }}>
            <Strong numberOfLines={1}>{store.nameStore}</Strong>
            <Line numberOfLines={2}>{store.address}</Line>
            <Line>
              <Hours isOpen={store.open === 'Aberta'}>{store.open}</Hours> {store.functioning}
            </Line>
          </View>
          <Actions>
            <ChatBotButton label={callToStore} onPress={() => call(store)} />
            <ChatBotButton label={seeAddress} onPress={() => showOnMap(store)} />
          </Actions>
        </Card>
      ))}
    </ScrollView>
  );
}

const Card = styled(View)(({ border, color, cssShadow }) => ({
  width: 290,
  gap: 8,
  marginRight: 8,
  padding: 12,
  borderRadius: border.radiusMedium,
  backgroundColor: color.white,
  boxShadow: cssShadow.default.both.boxShadow,
}));
const Distance = styled(View)({ flexDirection: 'row', alignItems: 'center', gap: 4 });
const Actions = styled(View)({ flexDirection: 'row', flexWrap: 'wrap', gap: 8, marginTop: 12 });
const Strong = styledText('small', 'bold', { color: hues.ink });
const Line = styledText('small', 'regular', { color: hues.ink });
const Hours = styled(Text)<{ isOpen: boolean }>(({ color }, { isOpen }) => ({
  color: isOpen ? color.chatBot.open : color.chatBot.close,
}));
