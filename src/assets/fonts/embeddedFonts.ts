/** Fonts that phone builds carry, by family name: package, weight and style of each file. */
const files = {
  'Inter-Regular': ['inter', 400, 'Regular'],
  'Inter-Medium': ['inter', 500, 'Medium'],
  'Inter-Bold': ['inter', 700, 'Bold'],
  'Montserrat-SemiBold': ['montserrat', 600, 'SemiBold'],
  'NunitoSans-Regular': ['nunito-sans', 400, 'Regular'],
  'NunitoSans-Bold': ['nunito-sans', 700, 'Bold'],
  'OpenSans-Regular': ['open-sans', 400, 'Regular'],
  'OpenSans-SemiBold': ['open-sans', 600, 'SemiBold'],
  'OpenSans-Bold': ['open-sans', 700, 'Bold'],
  'RedHatDisplay-Regular': ['red-hat-display', 400, 'Regular'],
  'RedHatDisplay-Medium': ['red-hat-display', 500, 'Medium'],
  'RedHatDisplay-Bold': ['red-hat-display', 700, 'Bold'],
} as const;

/** Families that styles ask for with a `fontWeight`. */
const families = { Inter: 'Inter', 'Open Sans': 'OpenSans', 'Red Hat Display': 'RedHatDisplay' };

const fonts = Object.entries(files).map(([name, [folder, weight, style]]) => {
  const file = `${name.split('-')[0]}_${weight}${style}.ttf`;
  return { name, weight, path: `node_modules/@expo-google-fonts/${folder}/${weight}${style}/${file}` };
});

const definitions = (prefix: string) =>
  fonts.filter(({ name }) => name.startsWith(prefix)).map(({ path, weight }) => ({ path, weight }));

/** Settings of the font plugin. iOS finds the same names in the files themselves. */
export const embeddedFonts = {
  ios: { fonts: fonts.map(({ path }) => path) },
  android: {
    fonts: [
      ...fonts.map(({ name }) => ({ fontFamily: name, fontDefinitions: definitions(name) })),
      ...Object.entries(families).map(([name, prefix]) => ({
        fontFamily: name,
        fontDefinitions: definitions(`${prefix}-`),
      })),
    ],
  },
};
