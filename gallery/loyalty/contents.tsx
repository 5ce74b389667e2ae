import {
  ErrorApi,
  ErrorPrize,
  HTMLRender,
  HtmlContent,
  Illustrations,
  InfoAboutZoltCardList,
  MoreProductsCard,
  PartnerImages,
  PriceResume,
  Swiper,
  Tag,
  Text,
  ZoltMoneyStatus,
} from '@zq-bc/loyalty-app/src/kit';
import { View } from 'react-native';
import { inKit } from './inKit';

const noop = () => undefined;
const regulation = `<p class="zolt-regulation">Versão de 2 de março</p><h1 style="font-size: 60px;">Regulamento</h1>
<p>O programa é <b>gratuito</b> e vale em todo o Brasil.</p><ol class="regulation-list-alpha"><li>Junte zolt</li>
<li>Troque por prêmios</li></ol>`;

const pictures = Object.entries({ ...PartnerImages, ...Illustrations });

export const contents = inKit({
  'ErrorApi, ErrorPrize': () => (
    <View>
      <ErrorApi hasButton buttonAction={noop} />
      <ErrorPrize label="Nenhum item encontrado para o filtro selecionado" />
    </View>
  ),
  InfoAboutZoltCardList: () => (
    <View style={{ gap: 24 }}>
      <InfoAboutZoltCardList />
      <InfoAboutZoltCardList direction="row" type="cap1" />
    </View>
  ),
  HtmlContent: () => (
    <HtmlContent html="<h2>Como trocar</h2><p>Escolha o <b>prêmio</b> e veja o <a href='https://zolt.example'>regulamento</a>.</p><ol><li>Toque em <strong>Trocar agora</strong> e confira os dados da entrega</li><li>Confirme</li></ol>" />
  ),
  HTMLRender: () => (
    <View style={{ height: 300, borderWidth: 1 }}>
      <HTMLRender html={regulation} />
    </View>
  ),
  Swiper: () => (
    <View style={{ height: 160 }}>
      <Swiper showsButtons>
        {['Um', 'Dois', 'Três'].map(text => (
          <View key={text} style={{ height: 160, justifyContent: 'center', backgroundColor: '#E5E5EA' }}>
            <Text type="h2" align="center">
              {text}
            </Text>
          </View>
        ))}
      </Swiper>
    </View>
  ),
  'Tag, prices': () => (
    <View style={{ gap: 8 }}>
      <Tag text="Calmitov" />
      <Tag text="Uma loja com um nome que não cabe na etiqueta" small />
      <Tag text="20% OFF" promotional />
      <ZoltMoneyStatus progress={60} remainingZolt={1500} />
      <ZoltMoneyStatus progress={100} />
      <PriceResume cart={12480} cash={12.5} />
      <MoreProductsCard icon="gifts" textButton="Ver mais prêmios" onPress={noop} />
    </View>
  ),
  Pictures: () => (
    <View style={{ flexDirection: 'row', flexWrap: 'wrap', gap: 12 }}>
      {pictures.map(([name, Picture]) => (
        <View key={name} style={{ width: 104 }}>
          <Picture width={104} height={78} />
          <Text type="promo" align="center">
            {name}
          </Text>
        </View>
      ))}
    </View>
  ),
});
