import { View } from 'react-native';
import { AssetImage } from '~/app/components/asset-image';
import { Touchable, TouchableOpacityIcon } from '~/app/components/touchable';
import { Body2, Bold } from '~/app/components/typography';
import { Localized } from '~/app/core/texts';
import { styled } from '~/app/core/theme';
import { markTerm } from './markTerm';

const LONG = 40;
const shorten = (term: string) => (term.length < LONG ? term : `${term.slice(0, LONG - 3)} ...`);

interface RecentTermRowProps {
  term: string;
  onTap: () => void;
  onDelete: () => void;
}

export function RecentTermRow({ term, onTap, onDelete }: RecentTermRowProps) {
  return (
    <Row>
      <Term onPress={onTap}>
        <AssetImage value="image.custom.zolt.iconTimeMission" size="xxsmall" type="grayDark" />
        <Label numberOfLines={2}>{shorten(term)}</Label>
      </Term>
      <TouchableOpacityIcon
        accessibilityLabel={Localized.strings.searchResult.forget(term)}
        onPress={onDelete}
      >
        <AssetImage value="icon.atomic.close" size="xxsmall" type="grayDark" />
      </TouchableOpacityIcon>
    </Row>
  );
}

interface SuggestedTermRowProps {
  text: string;
  typed: string;
  onTap: () => void;
}

export function SuggestedTermRow({ text, typed, onTap }: SuggestedTermRowProps) {
  return (
    <Row>
      <Term onPress={onTap} accessibilityLabel={text}>
        <AssetImage value="icon.custom.search" size="xxsmall" type="grayDark" />
        <Label numberOfLines={2}>
          {markTerm(text, typed).map((piece, index) =>
            piece.isTyped ? (
              // biome-ignore lint/suspicious/noArrayIndexKey: the pieces of one text keep their order
              <Bold key={index}>{piece.text}</Bold>
            ) : (
              piece.text
            ),
          )}
        </Label>
      </Term>
    </Row>
  );
}

const Row = styled(View)(theme => ({
  flexDirection: 'row',
  alignItems: 'center',
  borderBottomWidth: 1,
  borderBottomColor: theme.color.grayLight,
}));
const Term = styled(Touchable)(theme => ({
  flex: 1,
  flexDirection: 'row',
  alignItems: 'center',
  minHeight: 48,
  gap: theme.spacing.regular,
  paddingVertical: theme.spacing.small,
  paddingHorizontal: theme.spacing.gutter,
}));
const Label = styled(Body2)({ flex: 1 });
