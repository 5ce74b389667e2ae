import { Announced } from '@zq-bc/design-system';
import { useState } from 'react';
import { Platform, ScrollView, View } from 'react-native';
import { formatedStringDate, formatedStringDateWithoutDay, formatToThousand } from '../../core/formats';
import { goBack, navigate } from '../../core/navigation';
import { ErrorApi } from '../../kit/ErrorApi';
import { Header } from '../../kit/Header';
import { ListWithIcon } from '../../kit/ListWithIcon';
import { LoadingSticks } from '../../kit/LoadingSticks';
import { MessageBar } from '../../kit/MessageBar';
import { scene } from '../../kit/picture';
import { useStatusBarColor } from '../../kit/StatusBarProvider';
import { TabBar } from '../../kit/TabBar';
import { Text } from '../../kit/Text';
import { useThemeContext, ValuePx } from '../../kit/theme';
import { useTransaction } from '../../providers/TransactionProvider';

const NothingExpired = scene('calendar-times', 'check');

/** When the member's points end, and which have. The statement has loaded them. */
export function PointsValidity() {
  const { backgrounds } = useThemeContext().theme.colorsZolt;
  const points = useTransaction();
  const { pointsToExpireData, expiredPointsData } = points;
  const [showsExpired, setShowsExpired] = useState(false);
  useStatusBarColor(backgrounds.lightDefault);

  const [next] = pointsToExpireData ?? [];
  const tab = showsExpired
    ? { entries: expiredPointsData, isLoading: points.isLoadingExpired, load: points.getPointsExpired }
    : { entries: pointsToExpireData, isLoading: points.isLoadingExpiry, load: points.getPointsToExpire };
  const toRow = (points: number, text: string, date: string, index: number) => (
    <ListWithIcon
      key={index}
      title={`${formatToThousand(points)} zolt`}
      label={`${text} ${formatedStringDate(date)}`}
      withSeparator
      disableTouch
    />
  );

  return (
    <View style={{ flex: 1, backgroundColor: backgrounds.lightDefault }}>
      <Header titleCenter="Validade dos pontos" iconLeft={{ iconSource: 'chevron-left', onPress: goBack }} />
      <ScrollView
        showsVerticalScrollIndicator={false}
        contentContainerStyle={{ flexGrow: 1, paddingBottom: ValuePx(72) }}
      >
        {pointsToExpireData && (
          <View style={{ alignItems: 'center', padding: 16 }}>
            <Text type="h4" colorName="grey5">
              Próxima expiração
            </Text>
            <Text type="h1" bold>{`${formatToThousand(next?.AccrualedTotal)} zolt`}</Text>
            {next && (
              <Text colorName="secondary">
                {`expiram em ${formatedStringDateWithoutDay(next.ExpirationDt)}`}
              </Text>
            )}
          </View>
        )}
        <MessageBar
          status="neutral"
          icon="info-circle"
          text="Seus zolt valem por 12 meses ou mais. Setembro é o mês de expiração."
        />
        <View
          role="tablist"
          style={{ width: '50%', minWidth: 200, flexDirection: 'row', alignSelf: 'center' }}
        >
          <TabBar
            text="Expirados"
            active={showsExpired}
            style={{ flex: 1 }}
            onPress={() => setShowsExpired(true)}
          />
          <TabBar
            text="A expirar"
            active={!showsExpired}
            style={{ flex: 1 }}
            onPress={() => setShowsExpired(false)}
          />
        </View>
        {!tab.entries &&
          (tab.isLoading ? <LoadingSticks /> : <ErrorApi hasButton buttonAction={() => void tab.load()} />)}
        {!showsExpired &&
          pointsToExpireData?.map(({ AccrualedTotal, ExpirationDt }, index) =>
            toRow(AccrualedTotal, 'Expiram em', ExpirationDt, index),
          )}
        {showsExpired &&
          expiredPointsData?.map(({ ExpiredValue, ExpirationDt }, index) =>
            toRow(ExpiredValue, 'Expirados em', ExpirationDt, index),
          )}
        {showsExpired && expiredPointsData?.length === 0 && (
          <View style={{ flex: 1, alignItems: 'center', justifyContent: 'center', padding: 16 }}>
            <NothingExpired />
            <Announced>
              <Text colorName="grey5">Você não possui pontos expirados!</Text>
            </Announced>
          </View>
        )}
      </ScrollView>
      <MessageBar
        status="neutral"
        icon="question-circle"
        showIconNavigation
        style={{ marginBottom: Platform.OS === 'ios' ? ValuePx(24) : 0 }}
        onPress={() => navigate('HelpZolt')}
      >
        <Text>{'Precisa de ajuda? \nAcesse perguntas e respostas'}</Text>
      </MessageBar>
    </View>
  );
}
