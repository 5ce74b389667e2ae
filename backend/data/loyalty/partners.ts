export interface Partner {
  name: string;
  code: string;
  /** Where this is no shop of one brand's, whose catalogue doesn't show it */
  onlyIn?: 'CT' | 'QU';
}

const codes: Record<string, string> = {
  'Pomar Doce': 'WQ',
  Ultri: 'KX',
  Calmitov: 'CT',
  'Calmi Quor': 'QU',
  Vlo: 'VLO',
};

export const partnerCode = (name: string): string => codes[name] ?? name.slice(0, 3).toUpperCase();

/** Shops on the web where members earn points; they come as the content service has them. */
export const onlineBrands = [
  'Vendro, 2, #ffffff',
  'Estante Azul, 3, #dfe9f7',
  'Passolé, 4, #fbe9dd',
  'Tellmark, 1, #e6f0e9',
  'Cinevela, 5, #efe4f4',
  'Sonorama, 5, #fdf1d6',
  'Mesa Farta, 2, #f9e2e2',
  'Telanova, 3, #e2eef9',
  'Corre Leve, 4, #e7f6ef',
  'Vai Junto, 3, #f3efe7',
  'Maciela, 2, #f7e8ef',
  'Cristalina, 2, #e8f3f7',
  'Bom Amigo, 4, #f6eedd',
  'Fofolândia, 3, #fde7f1',
  'Luzela, 2, #fdf6d9',
  'Serrado, 6, #eee3d8',
  'Florivela, 3, #f2e9fb',
  'Obra Boa, 1, #ececec',
  'Terra Viva, 3, #e3f2dc',
  'Belavento, 2, #e0f2f4',
  'Panelaria, 2, #f4e5dc',
  'Radiolar, 1, #e4e7f4',
  'Pedala Mais, 2, #e6f4d9',
  'Solena, 4, #fdf0d4',
  'Alvorada, 3, #fbe3e6',
  'Giramix, 1, #e7eaf0',
  'Hostra, 5, #dff0ee',
].map((line, index) => {
  const [text = '', zolt = '', colorBrand = ''] = line.split(', ');
  return { text, zolt, colorBrand, commissionGroup: 1 + (index % 3), id: 10_001 + index };
});
