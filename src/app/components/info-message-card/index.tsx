import { memo } from 'react';
import { Text } from 'react-native';
import { styled } from '~/app/core/theme';
import { VBox } from '../layout';

const InfoBox = styled(VBox)(({ color }) => ({
  paddingVertical: 16,
  paddingHorizontal: 16,
  borderRadius: 4,
  backgroundColor: color.warning2,
}));

const InfoText = styled(Text)(({ color, fontFamily, fontSize }) => ({
  letterSpacing: 0.5,
  lineHeight: 19.6,
  color: color.store.black,
  fontSize: fontSize.xSmall,
  fontFamily: fontFamily.store.accessory.regular,
}));

interface InfoMessageCardProps {
  text: string;
  noGutter?: boolean;
}

/** A tinted box with one informative text. */
export const InfoMessageCard = memo(function InfoMessageCard({
  text,
  noGutter = true,
}: InfoMessageCardProps) {
  return (
    <InfoBox noGutter={noGutter}>
      <InfoText>{text}</InfoText>
    </InfoBox>
  );
});
