import { memo } from 'react';
import { styled } from '~/app/core/theme';
import { VBox } from '../layout';
import { styledText } from '../typography';

const InfoBox = styled(VBox)(({ color }) => ({
  paddingVertical: 16,
  paddingHorizontal: 16,
  borderRadius: 4,
  backgroundColor: color.warning2,
}));

const InfoText = styledText('xSmall', 'regular', ({ color }) => ({
  letterSpacing: 0.5,
  color: color.store.black,
  lineHeight: 19.6,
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
