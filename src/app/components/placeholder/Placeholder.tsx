import { Button, TitleFocus } from '@zq-bc/design-system';
import { View } from 'react-native';
import { Localized } from '~/app/core/texts';
import { styled } from '~/app/core/theme';
import { AssetImage } from '../asset-image';
import { VSeparator } from '../layout';
import { Body, H1 } from '../typography';
import { PlaceholderType } from './placeholderType';

export interface PlaceholderProps {
  type: PlaceholderType;
  /** It is all that the page shows. */
  isPage?: boolean;
  /** These stand in place of the kind's own. */
  title?: string;
  description?: string;
  titleFontSize?: number;
  /** Shows a button that calls it. */
  onTap?: () => void;
  buttonText?: string;
  testID?: string;
  accessibilityLabel?: string;
  onTapSecondary?: () => void;
  sencodaryButtonText?: string;
}

const Column = styled(View)(({ spacing }) => ({
  flexGrow: 1,
  justifyContent: 'space-around',
  paddingHorizontal: spacing.gutter,
  paddingVertical: spacing.large,
  gap: spacing.large,
}));

const Message = styled(View)({ alignItems: 'center' });

/** Fills a screen or list that has nothing to show, or failed to load it. */
export function PlaceholderBase({ type, onTap, onTapSecondary, ...props }: PlaceholderProps) {
  const texts: { title: string; description?: string; button?: string } = Localized.strings.placeholder[type];
  const description = props.description ?? texts.description;
  const picture = type === PlaceholderType.EmptyComboProduct ? PlaceholderType.EmptySearch : type;
  const title = (
    <H1 center paddingHorizontal={30} titleFontSize={props.titleFontSize}>
      {props.title ?? texts.title}
    </H1>
  );
  return (
    <Column>
      <Message>
        <AssetImage value={`image.placeholder.${picture}`} size="xlarge" />
        <VSeparator height={24} />
        {props.isPage ? <TitleFocus>{title}</TitleFocus> : title}
        {description && (
          <>
            <VSeparator small />
            <Body center>{description}</Body>
          </>
        )}
      </Message>
      <View>
        {onTap && (
          <Button
            styleType="primary"
            fullWidth
            label={props.buttonText ?? texts.button ?? ''}
            testID={props.testID}
            accessibilityLabel={props.accessibilityLabel}
            onPress={() => onTap()}
          />
        )}
        {onTapSecondary && (
          <>
            <VSeparator />
            <Button fullWidth label={props.sencodaryButtonText ?? ''} onPress={() => onTapSecondary()} />
          </>
        )}
      </View>
    </Column>
  );
}

/** Asks for the location; its button always stands there. */
const PlaceholderNoGps = ({ onTap, ...props }: Omit<PlaceholderProps, 'type'>) => (
  <PlaceholderBase {...props} type={PlaceholderType.NoGps} onTap={() => onTap?.()} />
);

export const Placeholder = Object.assign((props: PlaceholderProps) => <PlaceholderBase {...props} />, {
  Type: PlaceholderType,
  NoGps: PlaceholderNoGps,
});
