/** Hands the customer a PDF, which the browser opens or keeps. */
export async function openPdf(name: string, base64: string): Promise<void> {
  const bytes = Uint8Array.from(atob(base64), letter => letter.charCodeAt(0));
  const url = URL.createObjectURL(new Blob([bytes], { type: 'application/pdf' }));
  Object.assign(document.createElement('a'), { href: url, download: name }).click();
  setTimeout(() => URL.revokeObjectURL(url), 60_000);
}

/** The browser gave them to the customer. */
export function removeCustomersFiles(): void {}
