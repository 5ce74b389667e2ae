import { View } from 'react-native';
import { formatToThousand } from '../core/formats';
import { Illustrations } from './Illustrations';
import { Text } from './Text';
import { styled } from './theme';

export interface ZoltMoneyStatusProps {
  /** Per cent of the way. */
  progress?: number;
  remainingZolt?: number;
}

/** How near a member is to paying with points and money together. */
export function ZoltMoneyStatus({ progress = 0, remainingZolt = 0 }: ZoltMoneyStatusProps) {
  const percent = Math.min(Math.max(progress, 0), 100);
  return (
    <Box>
      <Track role="progressbar" aria-valuenow={percent} aria-label="Progresso até zolt + dinheiro">
        <Bar style={{ width: `${percent}%` }} />
      </Track>
      <Row>
        {remainingZolt > 0 ? (
          <Text bold style={{ flex: 1 }}>
            Faltam {formatToThousand(remainingZolt)} zolt
            <Text> para você habilitar a opção zolt + dinheiro</Text>
          </Text>
        ) : (
          <>
            <Illustrations.SuccessWithdrawn style={{ marginRight: 10 }} />
            <Text bold style={{ flex: 1 }}>
              Oba!
              <Text> Você já pode finalizar a sua troca utilizando a opção zolt + dinheiro</Text>
            </Text>
          </>
        )}
      </Row>
    </Box>
  );
}

const Box = styled(View)(theme => ({
  width: '100%',
  alignItems: 'center',
  padding: 16,
  paddingTop: 20,
  borderRadius: 8,
  backgroundColor: theme.colorsZolt.brands.purpleLight,
}));
const Track = styled(View)(theme => ({
  width: '100%',
  height: 4,
  borderRadius: 4,
  backgroundColor: theme.colorsZolt.greys.grey2,
}));
const Bar = styled(View)(theme => ({
  height: 4,
  borderRadius: 4,
  backgroundColor: theme.colorsZolt.brands.secondary,
}));
const Row = styled(View)({ flexDirection: 'row', alignItems: 'center', marginTop: 12 });
