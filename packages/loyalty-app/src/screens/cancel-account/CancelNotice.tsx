import type { ComponentType } from 'react';
import { ScrollView, View } from 'react-native';
import { startOver } from '../../core/navigation';
import { Button } from '../../kit/Button';
import { Link } from '../../kit/Link';
import type { PictureProps } from '../../kit/picture';
import { ScreenTitle } from '../../kit/ScreenTitle';
import { Text } from '../../kit/Text';

interface CancelNoticeProps {
  picture: ComponentType<PictureProps>;
  title: string;
  text: string;
  onContinue: () => void;
}

/** Says what it means to end the account, and lets the member think again. */
export const CancelNotice = ({ picture: Picture, title, text, onContinue }: CancelNoticeProps) => (
  <ScrollView contentContainerStyle={{ flexGrow: 1, padding: 16, paddingBottom: 32 }}>
    <View style={{ flex: 1, alignItems: 'center', justifyContent: 'center', gap: 16, paddingBottom: 32 }}>
      <Picture />
      <ScreenTitle type="h3" bold align="center" colorName="secondary">
        {title}
      </ScreenTitle>
      <Text align="center" colorName="grey9">
        {text}
      </Text>
    </View>
    <Button text="Continuar" onPress={onContinue} />
    <Link
      text="Não quero cancelar agora"
      buttonStyle={{ justifyContent: 'center', marginTop: 16 }}
      onPress={() => startOver('Home')}
    />
  </ScrollView>
);
