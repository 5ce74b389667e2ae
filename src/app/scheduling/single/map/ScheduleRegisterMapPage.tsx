import { useColumn } from '@zq-bc/design-system';
import { toMapPosition } from '@zq-bc/ports';
import { View } from 'react-native';
import { Root } from '~/app/components/layout';
import { LoadingView } from '~/app/components/loading';
import { Placeholder } from '~/app/components/placeholder';
import { useDevicePosition } from '~/app/core/location/useDevicePosition';
import type { PageParams, PageProps } from '~/app/core/page';
import { Localized } from '~/app/core/texts';
import { useTheme } from '~/app/core/theme';
import { CardMap, CurrentLocation } from '~/app/stores/shared';
import { LeaveFlow, useStepVisit } from '../../components';
import { MapCard } from './MapCard';

type MapParams = PageParams<'ScheduleRegisterMapPage'>;

/** How many degrees from north to south are shown around the customer */
const LATITUDE_SPAN = 0.025;

function screenNameOf({ fromConfirmationPage, currentScreenName, analyticsScheduleType }: MapParams): string {
  if (fromConfirmationPage) return `/${analyticsScheduleType}/confirmacao_agendamento/mapa`;
  if (currentScreenName) return `${currentScreenName}/mapa`;
  return `/${analyticsScheduleType}/escolha_loja/localizacao_mapa`;
}

/** Stores on a map: those among which one is chosen, or the one of a booking. */
export function ScheduleRegisterMapPage({ route: { params } }: PageProps<'ScheduleRegisterMapPage'>) {
  return params?.stores === undefined ? <LeaveFlow /> : <BookingMap {...params} />;
}

function BookingMap(params: MapParams) {
  const { stores, cardIndex, onStoreSelect } = params;
  const { position, ask } = useDevicePosition();
  const { width, height } = useColumn();
  const { spacing } = useTheme();
  useStepVisit({ screenName: screenNameOf(params) });
  const itemWidth = width - 2 * spacing.xxLarge;
  const here = toMapPosition(position);

  if (position === undefined) return <LoadingView />;
  if (!here)
    return (
      <Root>
        <Placeholder.NoGps title={Localized.strings.storesList.noGps} onTap={ask} />
      </Root>
    );
  return (
    <CardMap
      stores={stores}
      cardIndex={cardIndex}
      userLocation={position}
      step={itemWidth}
      sideInset={spacing.xxLarge}
      renderCard={store => (
        <MapCard
          store={store}
          userLocation={position}
          cardWidth={itemWidth - 2 * spacing.small}
          onPressSelect={onStoreSelect && (() => onStoreSelect(store))}
        />
      )}
    >
      {({ listHeight, moveToRegion }) =>
        listHeight > 0 && (
          <View style={{ position: 'absolute', left: 0, bottom: listHeight + spacing.xxLarge }}>
            <CurrentLocation
              goToUserLocation={() =>
                moveToRegion({
                  ...here,
                  latitudeDelta: LATITUDE_SPAN,
                  longitudeDelta: (LATITUDE_SPAN * width) / height,
                })
              }
            />
          </View>
        )
      }
    </CardMap>
  );
}
