/**
 * Keeps one of the app's own documents out of the phone's backups: the stores, which a backup would bring back without the
 * key that opens them, or a file.
 */
export async function keepOutOfBackups(name = 'mmkv'): Promise<void> {
  const { fs, ios } = (await import('react-native-blob-util')).default;
  await ios.excludeFromBackupKey(`${fs.dirs.DocumentDir}/${name}`);
}
