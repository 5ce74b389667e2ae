import { View } from 'react-native';
import { Button } from '../../kit/Button';
import { scene } from '../../kit/picture';
import { Text } from '../../kit/Text';
import { Percentage, styled, ValuePx } from '../../kit/theme';
import { layers } from './layers';
import { useFocusOnShow } from './useFocusOnShow';

interface ModalProps {
  visibility?: boolean;
  handlePress: () => void;
}

const End = scene('trophy', 'check');

/** Ends the tour. */
export const Modal = ({ visibility = false, handlePress }: ModalProps) =>
  visibility && <EndCard handlePress={handlePress} />;

function EndCard({ handlePress }: Pick<ModalProps, 'handlePress'>) {
  const card = useFocusOnShow();
  return (
    <Card
      ref={card}
      tabIndex={-1}
      role="dialog"
      aria-label="Tutorial concluído"
      style={{ top: Percentage(25) }}
    >
      <End width={ValuePx(93)} height={ValuePx(113)} />
      <Text type="h4" align="center">
        Tutorial concluído
      </Text>
      <Text align="center">Descubra a Zolt e comece a ganhar zolt nas suas compras do dia a dia.</Text>
      <Button text="Como ganhar pontos" onPress={handlePress} />
    </Card>
  );
}

const Card = styled(View)(theme => ({
  position: 'absolute',
  zIndex: layers.lit,
  alignSelf: 'center',
  width: ValuePx(300),
  minHeight: ValuePx(300),
  alignItems: 'center',
  justifyContent: 'center',
  gap: 16,
  padding: 16,
  borderRadius: 8,
  backgroundColor: theme.colorsZolt.greys.white,
}));
