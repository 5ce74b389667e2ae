import { removeCustomersFiles } from './files';

const mockGone: string[] = [];
jest.mock('expo-file-system', () => {
  class File {
    name = '';
  }
  const add = (entry: object, name: string) =>
    Object.assign(entry, { name, delete: () => mockGone.push(name) });
  const folder = (files: string[], folders: string[]) => ({
    list: () => [...files.map(name => add(new File(), name)), ...folders.map(name => add({}, name))],
  });
  return {
    File,
    Paths: {
      document: folder(['nota.pdf', 'mmkv.default'], ['mmkv']),
      cache: folder(
        ['boleto.pdf'],
        ['ImagePicker', 'ImageManipulator', 'mlkit_docscan_ui_client', 'http-cache'],
      ),
    },
  };
});

test("documents and photos go with their customer, the app's own files stay", () => {
  removeCustomersFiles();
  const photos = ['ImagePicker', 'ImageManipulator', 'mlkit_docscan_ui_client'];
  expect(mockGone).toEqual(['nota.pdf', 'boleto.pdf', ...photos]);
});
