import '../testing/programme';
import { toSearchPath } from './searchPath';

const QU = { partner: 'QU' };
const CT = { partner: 'CT', tier: 'x' };
type Question = Parameters<typeof toSearchPath>;

test.each<[string, Question]>([
  ['search?offset=0&limit=12&catalog=QUCatalog', ['search', 0, 12, undefined, undefined, QU]],
  [
    'search?offset=24&limit=12&searchExpression=cafe%20e%20cia&catalog=QUCatalog',
    ['search?', 24, 12, undefined, ' Café & Cia! ', QU],
  ],
  [
    'search?N=3300&offset=0&limit=12&Ntt=fone&catalog=CTCatalog&partnerCatalogByCpf=X&orderBy=',
    ['search?N=3300', 0, 12, '', 'fone', CT],
  ],
])('%s', (path, question) => expect(toSearchPath(...question)).toBe(path));
