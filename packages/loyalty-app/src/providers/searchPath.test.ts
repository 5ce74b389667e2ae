import '../testing/programme';
import { toSearchPath } from './searchPath';

const QU = { partner: 'QU' };
const CT = { partner: 'CT', tier: 'x' };

test.each([
  [toSearchPath('search', 0, 12, undefined, undefined, QU), 'search?offset=0&limit=12&catalog=QUCatalog'],
  [
    toSearchPath('search?', 24, 12, undefined, ' Café & Cia! ', QU),
    'search?offset=24&limit=12&searchExpression=cafe%20e%20cia&catalog=QUCatalog',
  ],
  [
    toSearchPath('search?N=3300', 0, 12, '', 'fone', CT),
    'search?N=3300&offset=0&limit=12&Ntt=fone&catalog=CTCatalog&partnerCatalogByCpf=X&orderBy=',
  ],
])('%s', (path, expected) => expect(path).toBe(expected));
