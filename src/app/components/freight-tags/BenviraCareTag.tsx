import { Text, View } from 'react-native';
import { addTestId } from '~/app/core/format';
import { Localized } from '~/app/core/texts';
import { styled } from '~/app/core/theme';

/** Marks what belongs to the benefit programme's care plan. */
export const BenviraCareTag = ({ isBenviraCare }: { isBenviraCare: boolean }) =>
  isBenviraCare ? (
    <Chip {...addTestId('benvira-care')}>
      <Label>{Localized.strings.benvira.labels.tag}</Label>
    </Chip>
  ) : null;

const Chip = styled(View)(({ color }) => ({
  minWidth: 75,
  minHeight: 18,
  paddingHorizontal: 8,
  paddingVertical: 4,
  borderRadius: 5,
  backgroundColor: color.buyAndPickUp.textBrand,
}));
const Label = styled(Text)(({ color, fontFamily }) => ({
  textAlign: 'center',
  color: color.white,
  fontFamily: fontFamily.OpenSans.regular,
  fontSize: 9,
  lineHeight: 11,
}));
