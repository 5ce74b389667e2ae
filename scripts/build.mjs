// Builds the release bundles: all of them, or those of the platforms named.
import { brands, buildRelease } from './lib/build.mjs';
import { installWhatIsMissing } from './lib/install.mjs';

const named = process.argv.slice(2);
const platforms = named.length > 0 ? named : ['web', 'android', 'ios'];
installWhatIsMissing();

for (const platform of platforms) {
  const built = await Promise.all(brands.map(brand => buildRelease(platform, brand)));
  if (built.includes(false)) process.exit(1);
  console.log(`Release bundles for ${platform}: dist/${platform}`);
}
