/** Keeps the app's stores out of the phone's backups, which would bring them back without the key that opens them. */
export async function keepOutOfBackups(): Promise<void> {
  const { fs, ios } = (await import('react-native-blob-util')).default;
  await ios.excludeFromBackupKey(`${fs.dirs.DocumentDir}/mmkv`);
}
