import { render, screen } from '@testing-library/react-native';
import { Text as PlatformText, StyleSheet } from 'react-native';
import { Text, type TextProps } from './Text';
import { renderInKit } from './testing/renderInKit';
import { useThemeContext, ValuePx } from './theme';

const regular = 'NunitoSans-Regular';

test.each<[TextProps, object]>([
  [{}, { fontFamily: regular, color: '#1B1B1C', fontSize: ValuePx(16), lineHeight: ValuePx(24) }],
  [{ type: 'buttonLine' }, { fontFamily: regular, fontSize: ValuePx(16), lineHeight: ValuePx(20) }],
  [
    { type: 'h3', bold: true },
    { fontFamily: 'NunitoSans-Bold', fontSize: ValuePx(20) },
  ],
  [{ colorName: 'primary' }, { color: '#20B4FE' }],
  [{ colorName: 'caution' }, { color: '#E97E00' }],
  [{ colorName: 'white', style: { color: 'red' } }, { color: 'red' }],
])('%j', async (props, style) => {
  await renderInKit(<Text {...props}>Saldo</Text>);
  expect(StyleSheet.flatten(screen.getByText('Saldo').props.style)).toMatchObject(style);
});

const Probe = () => <PlatformText>{useThemeContext().theme.colorsZolt.greys.white}</PlatformText>;

test('what is shown outside the theme says so', async () => {
  jest.spyOn(console, 'error').mockImplementation(() => undefined);
  await expect(render(<Probe />)).rejects.toThrow('useThemeContext should be used with an ThemeProvider');
});
