import { platform } from '../platform';

/** The pages of the reader, by what a control asks for. The member's id ends their address. */
const pages = {
  readTaxReceitp: ['Ler cupom', ''],
  insertTaxReceitp: ['Inserir cupom', 'insert-code/'],
  historyTaxReceitp: ['Histórico de notas', 'history/'],
} as const;

interface Navigation {
  navigate(name: string, params: object): void;
}

/** Opens the site that reads the receipts of members' purchases. */
export async function callTaxReceipt(
  action: string,
  /** The build's `DIST` */
  _dist: string,
  memberId: number | string | undefined,
  navigation: Navigation,
): Promise<void> {
  if (!Object.hasOwn(pages, action)) return;
  const [titlePage, path] = pages[action as keyof typeof pages];
  navigation.navigate('WebView', {
    titlePage,
    uri: `${platform().settings.ZOLT_TAX_RECEIPT_URL}${path}${memberId ?? ''}`,
    requestPermissions: true,
    allowsInlineMediaPlayback: true,
  });
}
