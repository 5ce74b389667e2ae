import { View } from 'react-native';
import { Radio } from '../../kit/Radio';
import { Text } from '../../kit/Text';

interface DirectionRowProps {
  text: string;
  /** What there is to convert, once it is known */
  available: string | false;
  isChosen: boolean;
  isDisabled?: boolean;
  onChoose: () => void;
}

export const DirectionRow = ({ text, available, isChosen, isDisabled, onChoose }: DirectionRowProps) => (
  <Radio checked={isChosen} disabled={isDisabled} onPress={onChoose}>
    <View style={{ flex: 1, minHeight: 44, justifyContent: 'center', marginLeft: 12 }}>
      <Text colorName={isDisabled ? 'grey5' : 'grey8'}>{text}</Text>
      {available && (
        <Text type="body2" colorName="grey5">
          {available}
        </Text>
      )}
    </View>
  </Radio>
);
