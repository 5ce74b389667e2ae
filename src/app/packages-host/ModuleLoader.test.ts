import { DIContainerImpl } from '@zq-bc/ports';
import type { PackageLoader } from './ModuleLibFactory';
import { ModuleLoader } from './ModuleLoader';

it('registers the packages in their order, up to the first that fails', async () => {
  const lines = jest.spyOn(console, 'log').mockImplementation();
  const registered: string[] = [];
  const after = (delay: number, name: string): [string, PackageLoader] => [
    name,
    async () => {
      await new Promise(resolve => setTimeout(resolve, delay));
      return { default: () => registered.push(name) };
    },
  ];
  const broken = () => {
    throw new Error('no such module');
  };
  const loaders = [after(30, 'slow'), after(0, 'quick'), ['broken', broken] as const, after(0, 'later')];
  await new ModuleLoader(new DIContainerImpl()).loadModules(new Map(loaders));

  expect(registered).toEqual(['slow', 'quick']);
  expect(lines.mock.calls.flat()).toEqual([
    'loading slow',
    'loading quick',
    'loading broken',
    'Error => ModuleLoader.loadModules: Error: no such module\n\n',
  ]);
});
