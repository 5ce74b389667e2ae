import { render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { DIContainerImpl, DIProvider, packageService, useRefInject } from '..';

declare module '..' {
  interface Registrations {
    First: { name: string };
    Second: { name: string };
  }
}

const named = (name: string) => ({ name });

function FirstName() {
  return <Text>{useRefInject('First').name}</Text>;
}

it('makes a service when it is first asked for, and keeps it', () => {
  const factory = jest.fn(() => named('first'));
  const container = new DIContainerImpl().single('First', factory);
  expect(factory).not.toHaveBeenCalled();
  expect(container.inject('First')).toBe(container.inject('First'));
  expect(factory).toHaveBeenCalledTimes(1);
});

it('lets a factory ask for a name that is registered after it', () => {
  const container = new DIContainerImpl();
  container.single('First', () => container.inject('Second')).single('Second', () => named('second'));
  expect(container.inject('First')).toBe(container.inject('Second'));
});

it('answers with the latest registration, and an earlier one that was kept still makes its own service', () => {
  const container = new DIContainerImpl().single('First', () => named('package'));
  container.inject('First');
  const kept = container.get('First');
  container.single('First', () => named(`host around ${kept?.create().name}`));
  expect(container.inject('First').name).toBe('host around package');
});

it('gives nothing for an unknown name, and lets a failing factory be tried again', () => {
  expect(packageService('First')).toBeUndefined();
  expect(new DIContainerImpl().get('First')).toBeUndefined();

  let works = false;
  const container = new DIContainerImpl().single('First', () => {
    if (!works) throw new Error('not ready');
    return named('first');
  });
  expect(() => container.inject('First')).toThrow('not ready');
  works = true;
  expect(container.inject('First').name).toBe('first');
});

it('gives a component the same service at every drawing', async () => {
  const container = new DIContainerImpl().single('First', () => named('first'));
  const tree = () => (
    <DIProvider container={container}>
      <FirstName />
    </DIProvider>
  );
  await render(tree());
  container.single('First', () => named('other'));
  await screen.rerender(tree());
  expect(screen.getByText('first')).toBeTruthy();
});
