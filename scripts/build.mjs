// Builds the release bundles: all of them, or those of the platforms named.
import { buildRelease } from './lib/build.mjs';
import { installWhatIsMissing } from './lib/install.mjs';

const named = process.argv.slice(2);
const platforms = named.length > 0 ? named : ['web', 'android', 'ios'];
installWhatIsMissing();

for (const platform of platforms) {
  if (!(await buildRelease(platform))) process.exit(1);
  console.log(`Release bundles for ${platform}: dist/${platform}`);
}
if (process.env.ENVIRONMENT !== 'production')
  console.log(
    'They are no builds for customers: settings that the shell lacks are the local ones of environment.ts.',
  );
