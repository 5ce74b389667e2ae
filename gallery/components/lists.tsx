import { Text, View } from 'react-native';
import { Accordion, AccordionGroup, AccordionTitle } from '~/app/components/accordion';
import { Cell, HDisplayCell } from '~/app/components/cell';
import { DefinitionList, DL } from '~/app/components/definition-list';
import { Disclaimer } from '~/app/components/disclaimer';
import { Gallery } from '~/app/components/gallery';
import { ProductHeader } from '~/app/components/product-header';
import { Body } from '~/app/components/typography';

const nothing = () => undefined;
const picture = (color: string) => ({
  uri: `data:image/svg+xml,${encodeURIComponent(
    `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 40 40"><rect width="40" height="40" rx="8" fill="${color}"/></svg>`,
  )}`,
});

export const lists = {
  'Cell, HDisplayCell': () => (
    <View>
      <HDisplayCell>Minha conta</HDisplayCell>
      <Cell onTap={nothing} leftThumb="icon.atomic.camera">
        <Body>Dipirona</Body>
      </Cell>
      <Cell onTap={nothing} badge rightThumb="icon.atomic.close" accessibilityLabel="Remover">
        <Body>Vitamina C</Body>
      </Cell>
      <Cell small noGutter hideDivider>
        <Body>Sem margens e sem ação</Body>
      </Cell>
    </View>
  ),
  DefinitionList: () => (
    <DefinitionList
      items={[
        { title: 'Subtotal', description: 'R$ 120,00' },
        { title: 'Descontos', description: '- R$ 12,00', isPositive: true },
        { title: 'Frete', isLoading: true },
        { title: 'Bula', description: 'Ver bula', onTap: () => {} },
        { title: 'Total', price: 'R$ 108,00' },
      ]}
    />
  ),
  DL: () => (
    <View>
      <DL>
        <DL.DT>Subtotal</DL.DT>
        <DL.DD>R$ 120,00</DL.DD>
      </DL>
      <DL>
        <DL.DT title="Cupom">Cupom de desconto da primeira compra</DL.DT>
        <DL.DD>BEMVINDO10 aplicado em todos os produtos</DL.DD>
      </DL>
      <DL stacked>
        <DL.DT>Endereço</DL.DT>
        <DL.DD>Rua das Flores, 120</DL.DD>
      </DL>
    </View>
  ),
  Accordion: () => (
    <AccordionGroup hasDivisor>
      <Accordion hasDivisor isExpanded header={() => <AccordionTitle>Descrição</AccordionTitle>}>
        <Text style={{ padding: 16 }}>Comprimidos efervescentes de vitamina C com sabor de laranja.</Text>
      </Accordion>
      <Accordion hasDivisor header={() => <AccordionTitle>Mais informações</AccordionTitle>}>
        <Text style={{ padding: 16 }}>Conservar em temperatura ambiente.</Text>
      </Accordion>
      <Accordion chevron header={() => <AccordionTitle>Trocas e devoluções</AccordionTitle>} />
    </AccordionGroup>
  ),
  'ProductHeader and Disclaimer': () => (
    <View style={{ gap: 16 }}>
      <ProductHeader
        title="Dipirona 500 mg"
        brandName="Miolenza"
        description="10 comprimidos"
        isSignedProduct
      />
      <Disclaimer string="Imagens ilustrativas. Ofertas válidas enquanto durarem os estoques." />
    </View>
  ),
  Gallery: () => <Gallery images={['#D8315A', '#008094', '#8D3FF9'].map(picture)} />,
};
