import { mkdirSync, mkdtempSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { readProjectSettings } from './phoneProject';

const folder = process.cwd();
afterEach(() => process.chdir(folder));

test.each([
  ['Gradle’s call', ['expo-constants/scripts/getAppConfig.js', '/app', '/assets', 'android'], 'production'],
  ['Xcode’s bundling', ['expo/cli', 'export:embed', '--platform', 'ios'], 'staging'],
  ['another prebuild', ['expo', 'prebuild', '--platform', 'ios'], undefined],
  ['the development server', ['expo', 'start'], undefined],
])('%s goes by what the project was made with, or by its shell', (_, words, expected) => {
  process.chdir(mkdtempSync(`${tmpdir()}/project-`));
  for (const [platform, ENVIRONMENT] of [
    ['android', 'production'],
    ['ios', 'staging'],
  ] as const) {
    mkdirSync(platform);
    writeFileSync(`${platform}/build-settings.json`, JSON.stringify({ ENVIRONMENT }));
  }
  jest.replaceProperty(process, 'argv', ['node', ...words]);
  expect(readProjectSettings()?.ENVIRONMENT).toBe(expected);
});
