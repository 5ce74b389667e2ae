import { useAnnouncement } from '@zq-bc/design-system';
import { type ComponentType, type ReactNode, useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Button } from '../../kit/Button';
import { DynamicSvg } from '../../kit/DynamicSvg';
import type { PictureProps } from '../../kit/picture';
import { Swiper, type SwiperHandle } from '../../kit/Swiper';
import { Text } from '../../kit/Text';
import { Touchable } from '../../kit/Touchable';
import { ValuePx } from '../../kit/theme';
import type { ScreenProps } from '../../routes/family';
import { pictures } from './pictures';

interface SlideProps {
  head?: ReactNode;
  picture: ComponentType<PictureProps>;
  pictureHeight?: number;
  text: string;
  /** On the last page, in place of the control that leads on */
  children?: ReactNode;
}

const Slide = ({ head, picture, pictureHeight = 260, text, children }: SlideProps) => (
  <ScrollView contentContainerStyle={[styles.slide, { paddingBottom: ValuePx(children ? 72 : 182) }]}>
    <View style={styles.head}>{head}</View>
    <View style={styles.body}>
      <DynamicSvg SVG={picture} width={260} height={pictureHeight} />
      <Text type="h3" align="center">
        {text}
      </Text>
    </View>
    {children}
  </ScrollView>
);

const TextButton = ({ text, onPress }: { text: string; onPress: () => void }) => (
  <Touchable onPress={onPress} style={styles.textButton}>
    <Text bold>{text}</Text>
  </Touchable>
);

const texts = [
  'Agora suas transações de PagZolt ficarão mais seguras',
  'Crie uma senha de 4 dígitos para realizar transações de PagZolt',
  'Aproveite seus zolt com tranquilidade nas lojas físicas e e-commerces de parceiros.',
] as const;

/** Tells what the PIN is for, to a member without one. */
export function PINOnboarding({ navigation }: ScreenProps) {
  const swiper = useRef<SwiperHandle>(null);
  const [index, setIndex] = useState(0);
  useAnnouncement(texts[index]);
  return (
    <Swiper
      ref={swiper}
      loop={false}
      onIndexChanged={setIndex}
      dotStyle={{ marginBottom: ValuePx(16) }}
      showsButtons
      buttonWrapperStyle={styles.controls}
      prevButton={<View />}
      nextButton={
        <Button
          text="Avançar"
          buttonBackgroundColor="primaryLight"
          style={{ width: ValuePx(150) }}
          onPress={() => swiper.current?.scrollTo(index + 1)}
        />
      }
    >
      <Slide
        head={<TextButton text="Pular" onPress={() => swiper.current?.scrollTo(2)} />}
        picture={pictures.Safer}
        text={texts[0]}
      />
      <Slide picture={pictures.Choose} pictureHeight={160} text={texts[1]} />
      <Slide picture={pictures.Enjoy} text={texts[2]}>
        <Button
          text="Criar senha de 4 dígitos"
          buttonBackgroundColor="green"
          style={{ width: ValuePx(252) }}
          onPress={() => navigation.navigate('PINCreate')}
        />
        <TextButton text="Farei isso depois" onPress={() => navigation.navigate('Home')} />
      </Slide>
    </Swiper>
  );
}

const styles = StyleSheet.create({
  slide: { flexGrow: 1, alignItems: 'center', paddingHorizontal: ValuePx(16) },
  head: { minHeight: ValuePx(64), alignSelf: 'flex-end', justifyContent: 'center' },
  body: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: ValuePx(24) },
  textButton: { minHeight: ValuePx(48), justifyContent: 'center', paddingHorizontal: ValuePx(8) },
  controls: { top: 'auto', bottom: ValuePx(118), justifyContent: 'center' },
});
