/*
 * Shows the design system's text inputs at rest, filled, disabled and in error. Apart from one
 * search bar driven from outside, the fields are given at most an initial value, so typing in them
 * passes through no state here.
 */
import { FieldButton, InputToken, SearchBar, TextField } from '@zq-bc/design-system';
import { useState } from 'react';
import { View } from 'react-native';

const column = { gap: 12 };

/**
 * The controlled case: the text lives here and returns through value, so without setText the typed
 * letters wouldn't reach the bar.
 */
function DrivenSearch() {
  const [text, setText] = useState('');
  return <SearchBar label="Busque uma pergunta" value={text} onChangeText={setText} />;
}

export const fields = {
  // The CPF field is given an error message and a helper text at once, to show how the two share
  // the space under it.
  TextField: () => (
    <View style={column}>
      <TextField label="CEP" fullWidth keyboardType="numeric" maxLength={9} helperText="Só números" />
      <TextField label="Nome" initialValue="Maria Aparecida" leadingIcon="zqicon-search" fullWidth />
      <TextField
        label="CPF"
        initialValue="123"
        error
        errorMessage="Digite um CPF válido"
        helperText="Do titular do cartão"
        fullWidth
      />
      <TextField label="Senha" initialValue="segredo" secureTextEntry fullWidth />
      <TextField label="Complemento" initialValue="Apto 12" disabled fullWidth />
    </View>
  ),
  // The disabled button still gets an onPress, so it differs from the one above in the disabled
  // flag and its value alone.
  FieldButton: () => (
    <View style={column}>
      <FieldButton label="Repetição" onPress={() => {}} />
      <FieldButton label="Horário" value="08:00" leadingIcon="zqicon-clock" onPress={() => {}} />
      <FieldButton label="Horário" value="16:00" leadingIcon="zqicon-clock" disabled onPress={() => {}} />
    </View>
  ),
  SearchBar: () => (
    <View style={column}>
      <DrivenSearch />
      <SearchBar label="Busque por nome ou sintoma" withVoiceCommand />
      <SearchBar label="Busque uma pergunta" disabled />
    </View>
  ),
  // Code entry with two actions, neither of which has a handler; the error variant below drops
  // both.
  InputToken: () => (
    <InputToken
      helperText="Código enviado para o seu celular"
      primaryButtonProps={{ label: 'Confirmar' }}
      secondaryButtonProps={{ label: 'Abrir o aplicativo', icon: 'step', iconName: 'zqicon-open' }}
    />
  ),
  'InputToken with an error': () => <InputToken error helperText="Código inválido. Tente de novo." />,
};
