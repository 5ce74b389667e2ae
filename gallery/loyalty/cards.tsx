import {
  BrandCard,
  BrandCategory,
  EnumeratedCard,
  FilterCard,
  ImageCustom,
  ServiceCard,
  Text,
} from '@zq-bc/loyalty-app/src/kit';
import { View } from 'react-native';
import { inKit } from './inKit';

const column = { gap: 12 };
const row = { flexDirection: 'row', flexWrap: 'wrap', gap: 12 } as const;
const picture = `data:image/svg+xml,${encodeURIComponent(
  '<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 60 40"><rect width="60" height="40" rx="8" fill="#9341F1"/></svg>',
)}`;

export const cards = inKit({
  BrandCard: () => (
    <View style={column}>
      <BrandCard imageUrl={picture} zoltConversionValue={4} />
      <BrandCard imageUrl={picture} zoltConversionValue={1500} />
      <BrandCard imageUrl="" zoltConversionValue={2} />
    </View>
  ),
  BrandCategory: () => (
    <View style={row}>
      <BrandCategory SVG={picture} description="Moda" />
      <BrandCategory image={picture} description="Casa, cozinha e decoração" />
      <BrandCategory image={picture} description="" />
    </View>
  ),
  EnumeratedCard: () => (
    <View style={column}>
      <EnumeratedCard number={1} description="Escolha um parceiro e compre pela Zolt." />
      <EnumeratedCard number={2} isJsx description={() => <Text bold>Receba seus pontos</Text>} />
    </View>
  ),
  FilterCard: () => (
    <View style={row}>
      <FilterCard image={picture} text="Eletrônicos" />
      <FilterCard image="none" imageNotFound text="Sem imagem" />
      <FilterCard text="Até 5.000 zolt" />
      <FilterCard text="Sem fundo" removeBackground />
    </View>
  ),
  ImageCustom: () => (
    <View style={row}>
      <ImageCustom source={{ uri: picture }} style={{ width: 80, height: 80 }} contentFit="contain" />
      <ImageCustom source="" style={{ width: 80, height: 80 }} />
      <ImageCustom source="none" imagePartner style={{ width: 80, height: 80 }} />
      <ImageCustom source="none" sourceError={{ uri: picture }} style={{ width: 80, height: 80 }} />
    </View>
  ),
  ServiceCard: () => (
    <View style={row}>
      <ServiceCard visible icon="gift" text="Indique e ganhe" iconColor="#E20092" isNew />
      <ServiceCard visible icon="paper-plane" text={'Enviar\n zolt'} />
      <ServiceCard visible icon="coins" text="Converter em KEP" disabled />
      <ServiceCard icon="ban" text="Escondido" />
    </View>
  ),
});
