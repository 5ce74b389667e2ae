import { BRAND_TOKENS } from '@zq-bc/design-system';
import { useEffect } from 'react';
import { type GestureResponderEvent, View } from 'react-native';
import { Button } from '~/app/components/button';
import { SmallLoading } from '~/app/components/loading';
import { LongList } from '~/app/components/long-list';
import { Touchable } from '~/app/components/touchable';
import { addTestId } from '~/app/core/format';
import { Localized } from '~/app/core/texts';
import { styled } from '~/app/core/theme';
import { StoreButtonCombo } from '../buttons/StoreButtonCombo';
import { FloatImageButton } from '../components/FloatImageButton';
import { StoreInfo } from '../info';
import type { Position, Store } from '../Store';
import { storeEvents } from '../storeEvents';

const LINE = BRAND_TOKENS.colorBackground200;

/** Each store has some 40 views, so cheap phones are to draw only the next one. */
const DRAWN_AHEAD = 100;

const Row = styled(View)(({ spacing }) => ({
  gap: spacing.regular,
  padding: spacing.medium,
  borderBottomWidth: 1,
  borderBottomColor: LINE,
}));

interface LoadingIndicatorProps {
  visible: boolean;
  divider: 'onTop' | 'onBottom';
}

const LoadingIndicator = ({ visible, divider }: LoadingIndicatorProps) => (
  <View
    style={{
      height: visible ? 50 : 0,
      justifyContent: 'center',
      [divider === 'onTop' ? 'borderTopWidth' : 'borderBottomWidth']: visible ? 1 : 0,
      borderColor: LINE,
    }}
  >
    <SmallLoading isVisible={visible} />
  </View>
);

interface ListStoresProps {
  stores: readonly Store[];
  onRequestNextStores: () => void;
  hasNextPage: boolean;
  /** The next page could not be loaded; the customer may ask for it again. */
  hasFailed?: boolean;
  onDetail: (store: Store) => void;
  userLocation?: Position;
  /** Called with the height on the screen at which the button was pressed. */
  toggleListMap: (pageY: number) => void;
  inTransition: boolean;
}

/** The stores one below the other. */
export function ListStores(props: ListStoresProps) {
  const { stores, onRequestNextStores, hasNextPage, hasFailed, onDetail, userLocation } = props;
  const { toggleListMap, inTransition } = props;
  const { placeholder, automationTestId } = Localized.strings;
  const { buttonShowStoresMap } = automationTestId.storeList;

  useEffect(() => storeEvents.listShown(), []);

  return (
    <View style={{ flex: 1 }}>
      <LongList
        data={stores}
        keyExtractor={({ id }) => String(id)}
        renderItem={({ item }) => (
          <Row>
            <Touchable onPress={() => onDetail(item)}>
              <StoreInfo store={item} userLocation={userLocation} />
            </Touchable>
            <StoreButtonCombo store={item} location={userLocation} />
          </Row>
        )}
        onEndReached={hasNextPage && !hasFailed ? onRequestNextStores : undefined}
        onEndReachedThreshold={0.05}
        drawDistance={DRAWN_AHEAD}
        ListFooterComponent={
          hasFailed ? (
            <View style={{ padding: 16 }}>
              <Button.Primary text={placeholder.error.button} onTap={onRequestNextStores} />
            </View>
          ) : (
            <LoadingIndicator visible={hasNextPage} divider="onTop" />
          )
        }
        contentContainerStyle={{ paddingBottom: 80 }}
      />
      {!inTransition && (
        <FloatImageButton
          value="icon.custom.store.map"
          accessibilityLabel={buttonShowStoresMap}
          {...addTestId(buttonShowStoresMap)}
          hasElevation
          style={{ position: 'absolute', right: 16, bottom: 24 }}
          onPress={({ nativeEvent }: GestureResponderEvent) => toggleListMap(nativeEvent.pageY)}
        />
      )}
    </View>
  );
}
