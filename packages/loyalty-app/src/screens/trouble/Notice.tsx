import { Announced } from '@zq-bc/design-system';
import type { ComponentType, ReactNode } from 'react';
import { ScrollView, View } from 'react-native';
import { DynamicSvg } from '../../kit/DynamicSvg';
import type { PictureProps } from '../../kit/picture';
import { Text, type TypographyName } from '../../kit/Text';

interface NoticeProps {
  picture: ComponentType<PictureProps>;
  pictureHeight?: number;
  title: string;
  titleType?: TypographyName;
  text: string;
  /** What can be done about it, at the foot */
  children?: ReactNode;
}

/** A page that says one thing. */
export const Notice = ({
  picture,
  pictureHeight = 230,
  title,
  titleType = 'h3',
  text,
  children,
}: NoticeProps) => (
  <ScrollView contentContainerStyle={{ flexGrow: 1, gap: 32, padding: 16, paddingVertical: 32 }}>
    <Announced>
      <View style={{ flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: 16 }}>
        <DynamicSvg SVG={picture} width={230} height={pictureHeight} />
        <Text type={titleType} bold align="center" role="heading" aria-level={1}>
          {title}
        </Text>
        <Text align="center">{text}</Text>
      </View>
    </Announced>
    <View style={{ gap: 16 }}>{children}</View>
  </ScrollView>
);
