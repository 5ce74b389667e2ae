import { screen } from '@testing-library/react-native';
import { renderComponent } from '~/testing/renderComponent';
import { AddressCard } from './AddressCard';

const place = { zipCode: '01310100', city: 'São Paulo', state: 'SP', uf: 'SP' };
const home = { ...place, name: 'Casa', street: 'Avenida Paulista', number: '1578', district: 'Bela Vista' };

it.each([
  ['whole', home, false, ['São Paulo', 'Avenida Paulista, 1578', /^Bela Vista, 01310/, 'São Paulo - SP']],
  ['short', home, true, ['Casa', /^Bela Vista, 01310/, 'São Paulo - SP']],
  ['short, of a town', place, true, ['São Paulo', /^01310/, 'São Paulo - SP']],
])('an address’s card, %s', async (_, address, globalAddress, lines) => {
  await renderComponent(<AddressCard address={address} globalAddress={globalAddress} onTap={() => {}} />);
  expect(screen.getAllByText(/./).map(({ children }) => children.join(''))).toEqual(
    lines.map(line => (typeof line === 'string' ? line : expect.stringMatching(line))),
  );
});
