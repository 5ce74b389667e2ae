import { Container, Inject, Service, type Token } from './container';

const COLOUR: Token<string> = 'colour';

class Shared {
  static built = 0;
  colour = Inject(COLOUR);
  constructor() {
    Shared.built += 1;
  }
}

class Unmarked {
  shared = Container.get(Shared);
}

beforeEach(() => {
  Container.clear();
  Container.set(COLOUR, 'green');
});

test('a class is built once, with its values, also when another class asks for it', () => {
  const { shared } = Container.get(Unmarked);
  expect(Container.get(Shared)).toBe(shared);
  expect(Container.get(Unmarked).shared).toBe(shared);
  expect(Shared.built).toBe(1);
  expect(shared.colour).toBe('green');
});

test('everybody gets a transient of their own', () => {
  const Own = Service({ transient: true })(class {});
  expect(Container.get(Own)).not.toBe(Container.get(Own));
});

test('a replaced value reaches later callers only', () => {
  const early = Container.get(Shared);
  Container.set(COLOUR, 'blue');
  expect(early.colour).toBe('green');
  expect(Container.get(COLOUR)).toBe('blue');
});
