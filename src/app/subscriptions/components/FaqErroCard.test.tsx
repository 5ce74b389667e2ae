import { render, screen } from '@testing-library/react-native';
import { Localized } from '~/app/core/texts';
import { ThemeFlavor } from '~/app/core/theme';
import { FaqErroCard } from './FaqErroCard';

afterEach(() => Localized.setStrings());

test.each([
  [ThemeFlavor.CALMITOV, '0800 002-3030', 'assinatura@calmitov.example'],
  [ThemeFlavor.CALMIQUOR, '0800 001-2020', 'assinatura@calmiquor.example'],
])('customers of %s read their own brand’s contacts', async (brand, phone, email) => {
  Localized.setStrings(brand);
  await render(<FaqErroCard />);
  screen.getByText(phone);
  screen.getByText(email);
});
