import { Platform } from 'react-native';

export const PRESS_HINT = Platform.select({
  ios: 'Botão. Toque duas vezes para ativar',
  default: 'Botão',
});
