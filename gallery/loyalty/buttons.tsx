/*
 * Shows the loyalty kit's text styles, buttons and links in their variants. Two wrappers hold
 * state, for the amount and for the link that counts its presses; elsewhere handlers do nothing or
 * are left out. Colours and text styles are read from the kit's default theme, and the whole set
 * goes through inKit on export.
 */
import {
  Button,
  FilterButton,
  GoBackButton,
  IconButton,
  IncrementButton,
  Link,
  Text,
  type TypographyName,
  ZoltThemeDefault,
} from '@zq-bc/loyalty-app/src/kit';
import { useState } from 'react';
import { View } from 'react-native';
import { inKit } from './inKit';

const column = { gap: 12 };
const row = { flexDirection: 'row', alignItems: 'center', gap: 12 } as const;
/**
 * Taken from the theme rather than written out, so that the examples follow the kit's own white.
 */
const { white } = ZoltThemeDefault.colorsZolt.greys;
const noop = () => undefined;

/**
 * The amount is a number but the typed change arrives as text, hence the conversion: '12' becomes
 * 12. The two buttons move it by one from its starting value of 2, and this wrapper sets no
 * limits.
 */
function Amount() {
  const [value, setValue] = useState(2);
  return (
    <IncrementButton
      value={value}
      onDecrement={() => setValue(value - 1)}
      onIncrement={() => setValue(value + 1)}
      onChange={text => setValue(Number(text))}
    />
  );
}

/**
 * The count is part of the link's text, so each press is visible: 'Aberto 0 vezes' becomes 'Aberto
 * 1 vezes'.
 */
function CountingLink() {
  const [count, setCount] = useState(0);
  return (
    <Link text={`Aberto ${count} vezes`} icon="chevron-right" iconRight onPress={() => setCount(count + 1)} />
  );
}

export const buttons = inKit({
  // Object.keys is typed as string[], so the cast restores the style names. Styles whose name
  // starts with h are set in bold, and each line prints its own name.
  Text: () => (
    <View>
      {(Object.keys(ZoltThemeDefault.typography) as TypographyName[]).map(type => (
        <Text key={type} type={type} bold={type.startsWith('h')}>
          {type} 12.480 zolt
        </Text>
      ))}
    </View>
  ),
  FilterButton: () => (
    <View style={row}>
      <FilterButton text="Até 2.500 zolt" icon="times" accessibilityLabel="Remover filtro" onPress={noop} />
      <FilterButton text="Copiar" color={white} onPress={noop} />
    </View>
  ),
  // Varies one thing at a time: icon side, colour, loading, disabled, cancel. In the second button
  // the icon is positioned absolutely, 14 from the right, which takes it out of the layout so that
  // it doesn't push the text aside.
  Button: () => (
    <View style={column}>
      <Button text="Trocar agora" onPress={noop} />
      <Button
        text="Continuar"
        iconSource="chevron-right"
        iconRight
        iconRightStyle={{ position: 'absolute', right: 14 }}
      />
      <Button text="Li e estou de acordo" iconSource="check-circle" iconLeft buttonBackgroundColor="green" />
      <Button text="Carregar mais" buttonBackgroundColor="primaryLight" loading />
      <Button text="Trocar agora" disabled iconSource="gift" iconLeft iconRight />
      <Button text="Cancelar" cancelButton />
      <Button text="Uma ação com um nome que não cabe em uma linha só" />
    </View>
  ),
  'Button small': () => (
    <View style={column}>
      <Button small text="Copiar" iconSource="copy" iconLeft />
      <Button small text="Copiando" loading />
      <Button small text="Cancelar" cancelButton />
    </View>
  ),
  // Each set of props differs, so its JSON makes a unique key: '{}' for the plain button,
  // '{"small":true}' for the first. The coloured ground lets the white icon on the transparent
  // button be seen.
  IconButton: () => (
    <View style={[row, { padding: 12, backgroundColor: '#6B59A3' }]}>
      {[{ small: true }, {}, { big: true }, { disabled: true }, { loading: true }].map(props => (
        <View key={JSON.stringify(props)} style={{ width: 48 }}>
          <IconButton iconSource="search" {...props} />
        </View>
      ))}
      <View style={{ width: 48 }}>
        <IconButton iconSource="times" buttonBackgroundColor="transparent" iconStyle={{ color: white }} />
      </View>
    </View>
  ),
  // Only the first link reacts visibly to a press; the others show looks, including a style
  // override that centres the content on a grey ground.
  Link: () => (
    <View style={column}>
      <CountingLink />
      <Link text="Ver regulamento" />
      <Link text="Centralizado" buttonStyle={{ justifyContent: 'center', backgroundColor: '#E5E5EA' }} />
      <Link text="Cancelar" cancelButton />
      <Link text="Indisponível" disabled />
    </View>
  ),
  IncrementButton: Amount,
  GoBackButton: () => <GoBackButton />,
});
