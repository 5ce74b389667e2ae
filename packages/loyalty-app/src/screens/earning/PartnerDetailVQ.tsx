import type { ReactNode } from 'react';
import { View } from 'react-native';
import { navigate } from '../../core/navigation';
import { Button } from '../../kit/Button';
import { HtmlContent } from '../../kit/HtmlContent';
import { Link } from '../../kit/Link';
import { PartnerCarousel } from '../../kit/PartnerCarousel';
import { PartnerImages } from '../../kit/PartnerImages';
import { StepList } from '../../kit/StepList';
import { Text, type TextProps } from '../../kit/Text';
import { styled, useThemeContext } from '../../kit/theme';
import { Page } from '../../routes/Page';
import { exchangeTutorialBoxes, joinZoltBoxes, pagZoltBoxes, participateProgramBoxes } from './partnerInfo';
import { partnersJoin } from './partners';

const shops = partnersJoin.filter(({ name }) => name !== 'bexo');

const documents = [
  { text: 'Regulamento', titlePage: 'Regulamento', name: 'app' },
  { text: 'Política de privacidade', titlePage: 'Aviso de Privacidade', name: 'privacidade' },
];

/** The page of the partner for fashion */
export function PartnerDetailVQ() {
  const { fontsZolt, colorsZolt } = useThemeContext().theme;
  return (
    <Page title="Vlo">
      <Banner>
        <PartnerImages.VLO width={120} height={72} />
        <PartnerImages.TShirt width={160} height={120} />
      </Banner>
      <Section>
        <Secondary type="h1" bold role="heading" aria-level={2}>
          Junte Zolt na Vlo
        </Secondary>
        <HtmlContent
          type="h3"
          style={{ color: colorsZolt.brands.secondary }}
          html="Ganhe <b>1 zolt</b> a cada <b>R$1</b>"
        />
        <Secondary type="body2">
          para trocar por prêmios ou economizar na Vlo e em mercados, farmácias e outras grandes marcas Zolt
        </Secondary>
        <Heading>Como funciona?</Heading>
        <Secondary type="h3" bold>
          Ganhe zolt em todas as lojas físicas Vlo
        </Secondary>
        <Text>
          Para ganhar zolt, antes de passar suas compras no caixa da loja, você precisa informar o CPF. Caso
          não seja cadastrado na Zolt, dê o aceite no programa e crie a senha de 4 dígitos.
        </Text>
      </Section>
      <StepList steps={joinZoltBoxes} />
      <Section>
        <Secondary type="h3" bold>
          E você também pode juntar zolt comprando nas outras marcas
        </Secondary>
      </Section>
      <PartnerCarousel partners={shops} style={{ marginVertical: 16, marginLeft: 8 }} />
      <Section>
        <Secondary type="h3" bold>
          Use PagZolt e economize na loja ou troque zolt por prêmios incríveis
        </Secondary>
        <Text type="body2" colorName="grey5">
          Você troca zolt por desconto direto no caixa da loja ou por prêmios no app ou site Zolt
        </Text>
        <Secondary type="h3">É fácil fazer um PagZolt</Secondary>
      </Section>
      <StepList bordered steps={pagZoltBoxes} />
      <Section>
        <Button text="Saiba mais sobre o PagZolt" onPress={() => navigate('PDV')} />
        <Secondary type="h3">É simples trocar zolt por prêmios:</Secondary>
      </Section>
      <StepList bordered steps={exchangeTutorialBoxes} />
      <Section>
        <Heading>Por que participar do programa?</Heading>
      </Section>
      <StepList isSmall isEnumerated={false} steps={participateProgramBoxes} />
      <Section>
        <Heading>Confira nosso regulamento e política de privacidade</Heading>
        {documents.map(({ text, ...params }) => (
          <Button key={text} text={text} onPress={() => navigate('RegulationHtml', params)} />
        ))}
        <Text>Ficou com alguma dúvida?</Text>
        <View style={{ flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center' }}>
          <Text>{'Acesse a '}</Text>
          <Link
            text="Central de Ajuda Zolt"
            buttonStyle={{ width: 'auto' }}
            textStyle={{
              fontFamily: fontsZolt.regular,
              lineHeight: 24,
              color: colorsZolt.greys.grey8,
              textDecorationLine: 'underline',
            }}
            onPress={() => navigate('HelpZolt')}
          />
        </View>
      </Section>
    </Page>
  );
}

const Secondary = (props: TextProps) => <Text colorName="secondary" {...props} />;

const Heading = ({ children }: { children: ReactNode }) => (
  <Secondary type="h2" bold role="heading" aria-level={2}>
    {children}
  </Secondary>
);

const Section = styled(View)({ gap: 12, paddingVertical: 16, paddingHorizontal: 16 });
const Banner = styled(View)(theme => ({
  width: '100%',
  height: 134,
  flexDirection: 'row',
  alignItems: 'center',
  justifyContent: 'space-around',
  backgroundColor: theme.colorsZolt.brands.pinkLight,
}));
