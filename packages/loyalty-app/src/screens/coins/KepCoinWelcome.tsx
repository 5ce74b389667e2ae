import { useCallback, useEffect, useState } from 'react';
import { ScrollView, View } from 'react-native';
import { kepCoinAgreeTermsOfUseKey } from '../../core/keys';
import { goBack } from '../../core/navigation';
import { storage } from '../../core/storage';
import { Button } from '../../kit/Button';
import { IconButton } from '../../kit/IconButton';
import { type IconName, KitIcon } from '../../kit/KitIcon';
import { MessageBar } from '../../kit/MessageBar';
import { ScreenTitle } from '../../kit/ScreenTitle';
import { useStatusBarColor } from '../../kit/StatusBarProvider';
import { Text } from '../../kit/Text';
import { styled, useThemeContext } from '../../kit/theme';
import { useKepCoin } from '../../providers/KepCoinProvider';
import { useMain } from '../../providers/MainProvider';
import type { ScreenProps } from '../../routes/family';
import { Waiting } from '../../routes/Waiting';
import { useScreenReport } from './useScreenReport';

const facts: [IconName, string][] = [
  ['coins', 'Kepcoin é o token da Zolt. Você converte a partir de 1.000 zolt.'],
  ['sync', 'Quando quiser, converta seus Kepcoins de volta em zolt.'],
  ['percent', 'Cada conversão tem uma taxa. Ela aparece antes de você confirmar.'],
  ['clock', 'A cotação muda ao longo do dia, e o valor dos seus Kepcoins também.'],
  ['eye', 'Acompanhe seu saldo em Kepcoin e quanto ele vale em reais.'],
];

interface Params {
  agreeTermsOfUse?: boolean;
  /** The member has agreed, but that couldn't be noted. */
  hasFailed?: boolean;
}

/** Explains the token to whoever hasn't agreed to its terms yet; all others go on to their tokens. */
export function KepCoinWelcome({ route, navigation }: ScreenProps<Params | undefined>) {
  const { agreeTermsOfUse = false, hasFailed = false } = route.params ?? {};
  const { updateRefreshRequestOnPage } = useKepCoin();
  const { memberNumberContext } = useMain();
  const { brands } = useThemeContext().theme.colorsZolt;
  const [isNew, setIsNew] = useState(false);
  useStatusBarColor(brands.brown);
  useScreenReport('/kep_coin_welcome');

  const goOn = useCallback(() => {
    updateRefreshRequestOnPage('KepCoinHome');
    navigation.replace('KepCoinHome');
  }, [navigation, updateRefreshRequestOnPage]);

  useEffect(() => {
    const agreement = storage(kepCoinAgreeTermsOfUseKey + memberNumberContext);
    const findOut = async () => {
      if (agreeTermsOfUse) await agreement.setItem('true');
      if (agreeTermsOfUse || (await agreement.getItem())) goOn();
      else setIsNew(true);
    };
    findOut().catch(() => setIsNew(true));
  }, [agreeTermsOfUse, memberNumberContext, goOn]);

  if (!isNew || agreeTermsOfUse) return <Waiting />;
  return (
    <Ground>
      <View style={{ alignItems: 'flex-end', padding: 16 }}>
        <View style={{ width: 32 }}>
          <IconButton iconSource="times" onPress={goBack} />
        </View>
      </View>
      <Sheet>
        <ScrollView tabIndex={0} contentContainerStyle={{ gap: 16, padding: 16, paddingVertical: 32 }}>
          <ScreenTitle type="h2" bold align="center">
            Converta seus zolt em Kepcoin
          </ScreenTitle>
          {facts.map(([icon, text]) => (
            <Fact key={icon}>
              <Holder>
                <KitIcon source={icon} color={brands.purpleDark} />
              </Holder>
              <Text style={{ flex: 1 }}>{text}</Text>
            </Fact>
          ))}
        </ScrollView>
        {hasFailed && (
          <MessageBar status="alert" text="Não foi possível registrar seu aceite. Tente novamente." />
        )}
        <Foot>
          <Text align="center">Para começar, leia e aceite os termos de uso.</Text>
          <Button text="Ler os termos de uso" onPress={() => navigation.navigate('KepCoinTermsOfUse')} />
        </Foot>
      </Sheet>
    </Ground>
  );
}

const Ground = styled(View)(theme => ({ flex: 1, backgroundColor: theme.colorsZolt.brands.brown }));
const Sheet = styled(View)(theme => ({
  flex: 1,
  overflow: 'hidden',
  borderTopLeftRadius: 24,
  borderTopRightRadius: 24,
  backgroundColor: theme.colorsZolt.backgrounds.lightDefault,
}));
const Foot = styled(View)(theme => ({
  gap: 12,
  padding: 16,
  borderTopWidth: 1,
  borderColor: theme.colorsZolt.greys.grey2,
}));
const Fact = styled(View)(theme => ({
  flexDirection: 'row',
  alignItems: 'center',
  gap: 16,
  padding: 16,
  borderRadius: 8,
  backgroundColor: theme.colorsZolt.greys.grey1,
}));
const Holder = styled(View)(theme => ({
  width: 32,
  height: 32,
  alignItems: 'center',
  justifyContent: 'center',
  borderRadius: 16,
  backgroundColor: theme.colorsZolt.brands.purpleLight,
}));
