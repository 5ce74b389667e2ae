import { ScrollView, View } from 'react-native';
import { reset } from '../../core/navigation';
import { isStandAlone } from '../../core/settings';
import { tourStorage } from '../../core/tourStorage';
import { Button } from '../../kit/Button';
import { disc } from '../../kit/picture';
import { ScreenTitle } from '../../kit/ScreenTitle';
import { Text } from '../../kit/Text';
import { styled, ValuePx, ZoltThemeDefault } from '../../kit/theme';
import type { ScreenProps } from '../../routes/family';

const { brands } = ZoltThemeDefault.colorsZolt;

const news = [
  {
    Picture: disc('mobile-alt', brands.purple),
    title: 'Mais fácil de usar',
    caption: 'O app Zolt está mais bonito, mais fácil de usar e mais rápido.',
  },
  {
    Picture: disc('search', brands.pink),
    title: 'Encontre prêmios mais rápido',
    caption:
      'Busque prêmios pelo nome, marca ou tipo, você também pode navegar pelas categorias ou pesquisar por preço.',
  },
  {
    Picture: disc('gift', brands.primaryDark),
    title: 'Nova experiência para trocar',
    caption: 'Tenha mais detalhes sobre os prêmios disponíveis e troque de um jeito mais rápido seus zolt.',
  },
];

/** Tells what is new, and offers to show it. */
export function MeetZolt({ navigation }: ScreenProps) {
  const handleNavigate = () => navigation.push(isStandAlone() ? 'HomeTour' : 'HomeTourEmbedded');

  async function handleSkipNavigation(): Promise<void> {
    try {
      await tourStorage().setItem('true');
      reset({ index: 0, routes: [{ name: 'Home' }] });
    } catch {
      // The button can be pressed again.
    }
  }

  return (
    <Sheet contentContainerStyle={{ flexGrow: 1, justifyContent: 'center', gap: ValuePx(40), padding: 16 }}>
      <ScreenTitle bold style={titleSize}>
        <Text bold colorName="grey5" style={titleSize}>
          {'Novidades\n'}
        </Text>
        <Text bold colorName="primaryDark" style={titleSize}>
          do app Zolt
        </Text>
      </ScreenTitle>
      <View style={{ gap: ValuePx(24) }}>
        {news.map(({ Picture, title, caption }) => (
          <View key={title} style={{ flexDirection: 'row', gap: ValuePx(8) }}>
            <Picture width={ValuePx(48)} height={ValuePx(48)} />
            <View style={{ flex: 1, maxWidth: ValuePx(245), gap: 4 }}>
              <Text type="h4">{title}</Text>
              <Text type="body2" colorName="grey5">
                {caption}
              </Text>
            </View>
          </View>
        ))}
      </View>
      <View style={{ gap: 8 }}>
        <Button text="Conhecer novidades" onPress={handleNavigate} />
        <Button text="Pular" style={{ backgroundColor: 'transparent' }} onPress={handleSkipNavigation} />
      </View>
    </Sheet>
  );
}

const titleSize = { fontSize: ValuePx(40), lineHeight: ValuePx(44) };
const Sheet = styled(ScrollView)(theme => ({ flex: 1, backgroundColor: theme.colorsZolt.greys.white }));
