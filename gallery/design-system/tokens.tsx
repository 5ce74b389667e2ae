/*
 * Shows a few themed components once for each token set that the design system exports.
 */
import * as designSystem from '@zq-bc/design-system';
import { Button, Tag, ThemeProvider, type Tokens } from '@zq-bc/design-system';
import { Text, View } from 'react-native';

/**
 * Sets are found by the _TOKENS ending of their export name, so one named otherwise wouldn't
 * appear here.
 */
const sets = Object.entries(designSystem).filter(([name]) => name.endsWith('_TOKENS')) as [string, Tokens][];

/**
 * Each set gets its own provider. The heading is a plain React Native Text, which knows nothing of
 * that theme, so its font is read from the tokens directly.
 */
const TokenSet = ({ name, tokens }: { name: string; tokens: Tokens }) => (
  <ThemeProvider theme={tokens}>
    <View style={{ gap: 8 }}>
      <Text style={{ fontFamily: tokens.fontFamilyGlobal, fontWeight: tokens.fontWeightBold }}>{name}</Text>
      <View style={{ flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 8 }}>
        <Button size="small" label="Confirmar" />
        <Button size="small" styleType="secondary" label="Voltar" />
        <Button size="small" styleType="conversion" label="Comprar" />
        <Tag colorType="brand" label="Leve 3" value="Pague 2" />
      </View>
    </View>
  </ThemeProvider>
);

export const tokens = {
  'Token sets': () => (
    <View style={{ gap: 20 }}>
      {sets.map(([name, set]) => (
        <TokenSet key={name} name={name} tokens={set} />
      ))}
    </View>
  ),
};
