import type { PackageMain } from '@zq-bc/ports';
import { HelpProvider } from './HelpProvider';

const main: PackageMain = container => new HelpProvider(container).provide();

export default main;
