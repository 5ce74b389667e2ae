import type { PackageMain } from '@zq-bc/ports';
import { Provider } from './Provider';

const main: PackageMain = container => new Provider(container).provide();

export default main;
