import type { PackageMain } from '@zq-bc/ports';

const main: PackageMain = () => {};

export default main;
