import { Window } from '@zq-bc/design-system';
import { ScrollView, View } from 'react-native';
import { initialWindowMetrics } from 'react-native-safe-area-context';
import { formatToThousand } from '../../core/formats';
import { navigate } from '../../core/navigation';
import { Button } from '../../kit/Button';
import { Header } from '../../kit/Header';
import { Link } from '../../kit/Link';
import { scene } from '../../kit/picture';
import { ScreenTitle } from '../../kit/ScreenTitle';
import { Text } from '../../kit/Text';
import { Percentage, styled, ValuePx } from '../../kit/theme';

const Hourglass = scene('coins', 'clock');

interface ExpiredPointsModalProps {
  visible: boolean;
  zoltToExpire: number;
  onDismis: () => void;
  onDontShowAgain: () => void;
}

/** Warns of points that are about to end, over the whole screen. */
export function ExpiredPointsModal({
  visible,
  zoltToExpire,
  onDismis,
  onDontShowAgain,
}: ExpiredPointsModalProps) {
  const exchange = () => {
    navigate('Explore');
    onDismis();
  };
  return (
    <Window visible={visible} animationType="fade" aria-label="Pontos a expirar" onRequestClose={onDismis}>
      <Sheet accessibilityViewIsModal>
        <Header iconRight={{ iconSource: 'times', onPress: onDismis }} style={{ marginTop: 36 }} />
        <ScrollView contentContainerStyle={{ flexGrow: 1 }}>
          <Message>
            <Hourglass width={ValuePx(300)} height={ValuePx(225)} />
            <ScreenTitle
              type="h3"
              align="center"
              style={{ lineHeight: ValuePx(36), marginHorizontal: ValuePx(38) }}
            >
              {'Você possui '}
              <Text type="h2" bold colorName="secondary">
                {`${formatToThousand(zoltToExpire)} zolt`}
              </Text>
              {' que expiram este mês!'}
            </ScreenTitle>
            <Text type="h4" align="center" style={{ marginHorizontal: ValuePx(28) }}>
              Faça uma troca até 30/09 para não perdê-los
            </Text>
          </Message>
          <View style={{ minHeight: ValuePx(96), marginHorizontal: ValuePx(46), marginBottom: 16 }}>
            <Button text="Quero trocar agora" buttonBackgroundColor="primaryLight" onPress={exchange} />
            <Link
              text="Não visualizar novamente"
              buttonStyle={{ justifyContent: 'center' }}
              textStyle={{ textDecorationLine: 'underline' }}
              onPress={onDontShowAgain}
            />
          </View>
        </ScrollView>
      </Sheet>
    </Window>
  );
}

const Sheet = styled(View)(theme => ({
  flex: 1,
  paddingBottom: initialWindowMetrics?.insets.bottom ?? 0,
  backgroundColor: theme.colorsZolt.backgrounds.lightDefault,
}));

const Message = styled(View)({
  minHeight: Percentage(60),
  alignItems: 'center',
  justifyContent: 'space-around',
  marginBottom: ValuePx(38),
});
