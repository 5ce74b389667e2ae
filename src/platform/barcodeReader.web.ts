import { prepareZXingModule } from 'barcode-detector';

/** In a browser a file is its address. */
const reader = require('zxing-wasm/reader/zxing_reader.wasm') as string;

// Browsers that can't read barcodes take the reader from the app itself; without this they'd ask a foreign server.
prepareZXingModule({ overrides: { locateFile: () => reader } });
