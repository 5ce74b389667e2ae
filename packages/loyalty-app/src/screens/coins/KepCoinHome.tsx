import { useState } from 'react';
import { ActivityIndicator, View } from 'react-native';
import { formatToThousand } from '../../core/formats';
import { goBack } from '../../core/navigation';
import { Button } from '../../kit/Button';
import { formatNumber } from '../../kit/formatNumber';
import { Header } from '../../kit/Header';
import { IconButton } from '../../kit/IconButton';
import { scene } from '../../kit/picture';
import { useStatusBarColor } from '../../kit/StatusBarProvider';
import { Text } from '../../kit/Text';
import { styled, useThemeContext } from '../../kit/theme';
import { useKepCoin } from '../../providers/KepCoinProvider';
import { useBalance } from '../../providers/useBalance';
import type { ScreenProps } from '../../routes/family';
import { NoBalance } from '../../routes/NoBalance';
import { useBackButton } from '../../routes/useBackButton';
import { useCoinRefresh } from './useCoinRefresh';
import { useScreenReport } from './useScreenReport';

const TooFewPoints = scene('piggy-bank', 'coins');

/** "---" is no number and stays. */
const inReais = (value: string) => formatNumber(Number(value)) || value;

/** What the member has in Kepcoin, and the way to convert. */
export function KepCoinHome({ navigation }: ScreenProps) {
  const { kepCoinAmount, kepCoinCurrencyValue, finalBalance, buyDisabled, updateRefreshRequestOnPage } =
    useKepCoin();
  const { isHeld, hasFailed, load } = useBalance();
  const hasAnswer = useCoinRefresh();
  const [isShown, setIsShown] = useState(false);
  const { brands, greys } = useThemeContext().theme.colorsZolt;
  useStatusBarColor(brands.yellow);
  useScreenReport('/kep_coin_home');

  const leave = () => {
    updateRefreshRequestOnPage('NoRefresh');
    goBack();
  };
  useBackButton(leave);

  const convert = () => {
    updateRefreshRequestOnPage('KepCoinConversion');
    navigation.navigate('KepCoinConversion', {});
  };

  return (
    <Column>
      <Header
        titleCenter="Kepcoin"
        iconLeft={{ iconSource: 'chevron-left', onPress: leave }}
        style={{ backgroundColor: brands.yellow }}
      />
      <Body>
        <Card>
          <View style={{ flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' }}>
            <Text colorName="white">Saldo em Kepcoin</Text>
            <View style={{ width: 44 }}>
              <IconButton
                big
                iconSource={isShown ? 'eye-slash' : 'eye'}
                buttonBackgroundColor="transparent"
                iconStyle={{ color: greys.white }}
                accessibilityLabel={isShown ? 'Ocultar valores' : 'Mostrar valores'}
                accessibilityHint="Visivel"
                onPress={() => setIsShown(!isShown)}
              />
            </View>
          </View>
          {isShown ? (
            <Text type="largeText" bold colorName="white">
              {formatToThousand(kepCoinAmount)}
            </Text>
          ) : (
            <Dots height={40} />
          )}
          <Divider />
          <Text colorName="white">Saldo equivalente em reais</Text>
          {isShown ? (
            <Text bold colorName="white">
              {inReais(kepCoinCurrencyValue)}
            </Text>
          ) : (
            <Dots height={24} />
          )}
        </Card>
        {isHeld && (
          <Text>
            {'Saldo zolt '}
            <Text bold>{`${formatToThousand(finalBalance)} pts`}</Text>
          </Text>
        )}
        {hasFailed ? (
          <NoBalance onRetry={load} />
        ) : !hasAnswer || !isHeld ? (
          <ActivityIndicator accessibilityLabel="Carregando" color={brands.primaryDark} />
        ) : buyDisabled ? (
          <View style={{ alignItems: 'center', gap: 16 }}>
            <TooFewPoints />
            <Text align="center">{'Que pena, você ainda não possui\nsaldo zolt o suficiente.'}</Text>
            <Text align="center" bold>
              {'Alcance 1.000 zolt e comece\na converter em Kepcoins.'}
            </Text>
          </View>
        ) : (
          <Button text="Converter" onPress={convert} />
        )}
      </Body>
    </Column>
  );
}

/** A value that isn't for everybody around */
const Dots = ({ height }: { height: number }) => (
  <View
    accessible
    accessibilityLabel="Valor oculto"
    role="img"
    style={{ height, flexDirection: 'row', alignItems: 'center', gap: 8 }}
  >
    {Array.from({ length: 6 }, (_, index) => (
      // biome-ignore lint/suspicious/noArrayIndexKey: they are all alike
      <Dot key={index} />
    ))}
  </View>
);

const Column = styled(View)(theme => ({
  flex: 1,
  backgroundColor: theme.colorsZolt.backgrounds.lightDefault,
}));
const Body = styled(View)({ gap: 24, padding: 16 });
const Card = styled(View)(theme => ({
  gap: 4,
  padding: 16,
  borderRadius: 12,
  backgroundColor: theme.colorsZolt.brands.purpleDark,
}));
const Divider = styled(View)(theme => ({
  height: 1,
  marginVertical: 12,
  backgroundColor: theme.colorsZolt.brands.purpleLight,
}));
const Dot = styled(View)(theme => ({
  width: 10,
  height: 10,
  borderRadius: 5,
  backgroundColor: theme.colorsZolt.greys.white,
}));
