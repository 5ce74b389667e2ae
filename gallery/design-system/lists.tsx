/*
 * Shows the design system's list rows, chips, links, selection controls, selects and messages.
 * Nothing here passes a handler or keeps state: controls start from props such as defaultChecked
 * or selected, and any change after that is the component's own doing. Labels vary from one word
 * to a full sentence, so that wrapping can be seen.
 */
import {
  Checkbox,
  Chip,
  Content,
  InputSelect,
  Link,
  ListItem,
  ProgressToast,
  Radio,
  Snackbar,
  Switch,
} from '@zq-bc/design-system';
import { View } from 'react-native';

const column = { gap: 12 };
const row = { flexDirection: 'row', flexWrap: 'wrap', gap: 8, alignItems: 'center' } as const;
/**
 * Each option pairs the text to show with a short code, and the three selects share this one
 * array.
 */
const states = [
  { label: 'Bahia', value: 'BA' },
  { label: 'Minas Gerais', value: 'MG' },
  { label: 'Rio Grande do Norte', value: 'RN' },
  { label: 'São Paulo', value: 'SP' },
];

export const lists = {
  // The rows add one kind of accessory at a time, by passing the props of the nested control:
  // checkboxProps, radioProps, linkProps and so on. Cartão combines a tag with a button, and the
  // last row checks that disabled works along with an icon and a tag.
  ListItem: () => (
    <View>
      <ListItem label="Só o texto" />
      <ListItem label="Endereços" iconName="zqicon-location" withActionIcon description="Casa, trabalho" />
      <ListItem label="Pedidos" secondaryText="3 abertos" />
      <ListItem label="Aceito receber ofertas" checkboxProps={{ defaultChecked: true }} />
      <ListItem label="Retirar na loja" radioProps={{ selected: true }} />
      <ListItem label="Cupons" linkProps={{ text: 'Ver' }} />
      <ListItem label="Notificações" switchProps={{ defaultEnabled: true }} />
      <ListItem
        label="Cartão"
        tagProps={{ label: 'Principal' }}
        buttonProps={{ accessibilityLabel: 'Mais' }}
      />
      <ListItem label="Indisponível" iconName="zqicon-box" tagProps={{ label: 'Em breve' }} disabled />
    </View>
  ),
  'Chip, Link, Content': () => (
    <View style={column}>
      <View style={row}>
        <Chip label="Genéricos" />
        <Chip label="Em oferta" selected iconName="zqicon-tag" />
        <Chip label="Dipirona" type="suggestion" iconName="zqicon-search" />
        <Chip label="Esgotados" disabled />
        <Chip label="Entrega hoje na sua casa, no trabalho ou em uma loja" type="field" selected />
      </View>
      <View style={row}>
        <Link text="Ver todos" />
        <Link text="Ver todos" size="small" variant="black" />
      </View>
      <Content text="Meus pedidos" iconName="zqicon-box" linkProps={{ text: 'Ver todos' }} />
      <Content
        type="subtitle"
        text="Endereço de entrega"
        iconName="zqicon-location"
        buttonProps={{ iconName: 'zqicon-edit', accessibilityLabel: 'Editar' }}
      />
    </View>
  ),
  'Checkbox, Radio, Switch': () => (
    <View style={row}>
      <Checkbox accessibilityLabel="Aceito" />
      <Checkbox accessibilityLabel="Aceito" defaultChecked />
      <Checkbox accessibilityLabel="Aceito" indeterminate />
      <Radio accessibilityLabel="Casa" />
      <Radio accessibilityLabel="Casa" selected />
      <Switch accessibilityLabel="Avisos" />
      <Switch accessibilityLabel="Avisos" defaultEnabled />
    </View>
  ),
  // The same options in three states: with a hint, in error and disabled. The message prop is the
  // same for hint and error, so the error flag alone tells them apart.
  InputSelect: () => (
    <View style={column}>
      <InputSelect label="Estado" options={states} messageHelperText="Onde fica a loja" />
      <InputSelect label="Estado" options={states} error messageHelperText="Escolha um estado" />
      <InputSelect label="Estado" options={states} disabled />
    </View>
  ),
  // The loop varies the type and keeps the text the same, so the snackbars can be compared. The
  // one after it passes no type or title and swaps the side button for a link and a labelled
  // button.
  Snackbar: () => (
    <View style={column}>
      {(['informative', 'positive', 'negative', 'negative-alternative', 'warning'] as const).map(type => (
        <Snackbar
          key={type}
          type={type}
          title="Desconto em folha"
          message="O valor será descontado do seu próximo salário."
          sideButtonProps={{ accessibilityLabel: 'Ver' }}
        />
      ))}
      <Snackbar
        message="Seu benefício foi ativado e já vale para esta compra."
        linkProps={{ text: 'Ver regras' }}
        buttonProps={{ label: 'Entendi' }}
      />
    </View>
  ),
  // The first toast is consistent with its own text: R$ 20,00 missing from R$ 50,00 means R$ 30,00
  // reached, which is 60%. The second goes past the goal with 130, so it names no missing value,
  // and it shows how a percentage above 100 is drawn.
  ProgressToast: () => (
    <View style={column}>
      <ProgressToast
        addedItems={2}
        percentage={60}
        missingValueToBenefit="R$ 20,00"
        benefit="frete grátis"
        promotionalMechanics="em compras acima de R$ 50,00"
      />
      <ProgressToast
        addedItems={1}
        percentage={130}
        benefit="frete grátis"
        promotionalMechanics="em compras acima de R$ 50,00"
      />
    </View>
  ),
};
