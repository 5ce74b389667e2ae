/** Only iPhones need it: Android is told in the app's manifest, and browsers make no backups. */
export async function keepOutOfBackups(_name?: string): Promise<void> {}
