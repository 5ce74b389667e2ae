// Phones read barcodes by themselves; only a browser needs help.
export {};
