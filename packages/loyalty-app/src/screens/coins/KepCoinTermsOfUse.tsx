import { useCallback, useEffect, useState } from 'react';
import { ScrollView, View } from 'react-native';
import { navigate } from '../../core/navigation';
import { Button } from '../../kit/Button';
import { ErrorApi } from '../../kit/ErrorApi';
import { Header } from '../../kit/Header';
import { HtmlContent } from '../../kit/HtmlContent';
import { LoadingSticks } from '../../kit/LoadingSticks';
import { Text } from '../../kit/Text';
import { styled } from '../../kit/theme';
import { type KepCoinTerms, useKepCoin } from '../../providers/KepCoinProvider';
import { useBackButton } from '../../routes/useBackButton';
import { useScreenReport } from './useScreenReport';

/** What members agree to before they convert. */
export function KepCoinTermsOfUse() {
  const { getTermsOfUse, agreeTermsOfUse, loading } = useKepCoin();
  const [terms, setTerms] = useState<KepCoinTerms>();
  useScreenReport('/kep_coin_terms_of_use');

  const load = useCallback(() => void getTermsOfUse().then(setTerms), [getTermsOfUse]);
  useEffect(() => load(), [load]);

  const leave = (result: object) => navigate('KepCoinWelcome', { agreeTermsOfUse: false, ...result });
  useBackButton(() => leave({}));

  const agree = async () => {
    const result = await agreeTermsOfUse(terms?.version);
    const agreed = Object(result).status === 201;
    leave({ agreeTermsOfUse: agreed, hasFailed: !agreed });
  };

  if (loading || !terms) {
    return (
      <Column>
        <LoadingSticks />
      </Column>
    );
  }
  return (
    <Column>
      <Header
        titleCenter="Termos e Condições de uso"
        iconLeft={{ iconSource: 'chevron-left', onPress: () => leave({}) }}
      />
      <ScrollView
        tabIndex={0}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={{ gap: 16, paddingHorizontal: 32, paddingVertical: 16 }}
      >
        <Text bold role="heading" aria-level={2}>
          TERMOS E CONDIÇŌES DE USO - KEPCOIN
        </Text>
        {terms.text ? (
          <HtmlContent html={terms.text} />
        ) : (
          <ErrorApi
            title="Não foi possível carregar os termos"
            subtitle={null}
            hasButton
            buttonAction={load}
          />
        )}
      </ScrollView>
      <View style={{ padding: 16, paddingHorizontal: 32 }}>
        <Button
          text="Li e estou de acordo"
          iconLeft
          iconSource="check-circle"
          buttonBackgroundColor="green"
          disabled={!terms.text}
          onPress={() => void agree()}
        />
      </View>
    </Column>
  );
}

const Column = styled(View)(theme => ({
  flex: 1,
  backgroundColor: theme.colorsZolt.backgrounds.lightDefault,
}));
