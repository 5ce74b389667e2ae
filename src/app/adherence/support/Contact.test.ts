import { Linking } from 'react-native';
import { Localized } from '~/app/core/texts';
import { ThemeFlavor } from '~/app/core/theme';
import { writeToSupport } from './Contact';

afterEach(() => Localized.setStrings());

test.each([
  [ThemeFlavor.CALMITOV, 'mailto:atendimento@calmitov.example'],
  [ThemeFlavor.CALMIQUOR, 'mailto:atendimento@calmiquor.example'],
])('customers of %s write to their own brand', (brand, link) => {
  const open = jest.spyOn(Linking, 'openURL').mockResolvedValue();
  Localized.setStrings(brand);
  writeToSupport();
  expect(open).toHaveBeenLastCalledWith(link);
});
