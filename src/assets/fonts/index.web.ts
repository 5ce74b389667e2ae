/** In a browser a file is its address. */
type FontFile = string;

const inter = {
  400: require('@expo-google-fonts/inter/400Regular/Inter_400Regular.ttf') as FontFile,
  500: require('@expo-google-fonts/inter/500Medium/Inter_500Medium.ttf') as FontFile,
  700: require('@expo-google-fonts/inter/700Bold/Inter_700Bold.ttf') as FontFile,
};
const openSans = {
  400: require('@expo-google-fonts/open-sans/400Regular/OpenSans_400Regular.ttf') as FontFile,
  600: require('@expo-google-fonts/open-sans/600SemiBold/OpenSans_600SemiBold.ttf') as FontFile,
  700: require('@expo-google-fonts/open-sans/700Bold/OpenSans_700Bold.ttf') as FontFile,
};
const redHatDisplay = {
  400: require('@expo-google-fonts/red-hat-display/400Regular/RedHatDisplay_400Regular.ttf') as FontFile,
  500: require('@expo-google-fonts/red-hat-display/500Medium/RedHatDisplay_500Medium.ttf') as FontFile,
  700: require('@expo-google-fonts/red-hat-display/700Bold/RedHatDisplay_700Bold.ttf') as FontFile,
};

/** One file a name, whatever weight a style asks for beside it. */
const files: Record<string, FontFile> = {
  'Inter-Regular': inter[400],
  'Inter-Medium': inter[500],
  'Inter-Bold': inter[700],
  'Montserrat-SemiBold': require('@expo-google-fonts/montserrat/600SemiBold/Montserrat_600SemiBold.ttf'),
  'NunitoSans-Regular': require('@expo-google-fonts/nunito-sans/400Regular/NunitoSans_400Regular.ttf'),
  'NunitoSans-Bold': require('@expo-google-fonts/nunito-sans/700Bold/NunitoSans_700Bold.ttf'),
  'OpenSans-Regular': openSans[400],
  'OpenSans-SemiBold': openSans[600],
  'OpenSans-Bold': openSans[700],
  'RedHatDisplay-Regular': redHatDisplay[400],
  'RedHatDisplay-Medium': redHatDisplay[500],
  'RedHatDisplay-Bold': redHatDisplay[700],
};

const face = (family: string, weight: string, uri: FontFile) =>
  `@font-face{font-family:"${family}";font-weight:${weight};font-display:swap;src:url("${uri}")}`;

/** Tells the browser where the app's fonts are; it fetches one when a text first asks for it. */
export function registerFonts(): void {
  const style = document.createElement('style');
  style.textContent = [
    ...Object.entries(files).map(([family, file]) => face(family, '100 900', file)),
    ...Object.entries(inter).map(([weight, file]) => face('Inter', weight, file)),
    ...Object.entries(openSans).map(([weight, file]) => face('Open Sans', weight, file)),
    ...Object.entries(redHatDisplay).map(([weight, file]) => face('Red Hat Display', weight, file)),
  ].join('');
  document.head.append(style);
}
