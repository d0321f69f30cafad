import type { BarcodeDetector } from 'barcode-detector/ponyfill';
import file from 'zxing-wasm/reader/zxing_reader.wasm';

/** The browser's own detector, if there is one. In some browsers it exists, but supports no formats. */
const { BarcodeDetector: Own } = globalThis as { BarcodeDetector?: typeof BarcodeDetector };

const formats = ['qr_code', 'code_128', 'code_39', 'ean_13', 'ean_8', 'data_matrix', 'pdf417'] as const;

async function load() {
  const library = await import('barcode-detector/ponyfill');
  try {
    // By default, the library would fetch its code from a foreign server.
    const overrides = { locateFile: () => file };
    await library.prepareZXingModule({ overrides, fireImmediately: true });
  } catch (error) {
    // Otherwise the library would never try to fetch the file again.
    library.purgeZXingModule();
    throw error;
  }
  return library.BarcodeDetector;
}

export async function createDetector() {
  const supported = (await Own?.getSupportedFormats()) ?? [];
  const Detector = Own && supported.includes('qr_code') ? Own : await load();
  return new Detector({ formats: [...formats] });
}
