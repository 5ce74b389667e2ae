import { View } from 'react-native';
import { CheckboxField } from '~/app/components/checkbox-field';
import { Touchable } from '~/app/components/touchable';
import { Link } from '~/app/components/typography';
import { Navigation } from '~/app/core/navigation';
import { Localized } from '~/app/core/texts';

interface TermRowProps {
  text: string;
  term: { title: string; longDescription: string };
  isAccepted: boolean;
  onChange: (isAccepted: boolean) => void;
  analyticsScheduleType: string;
  mgVertical?: boolean;
}

/** A term to accept, with the way to read it. */
export function TermRow(props: TermRowProps) {
  const { text, term, isAccepted, onChange, analyticsScheduleType, mgVertical = false } = props;
  const read = () =>
    Navigation.showOverlay('ScheduleBottomSheetWithWarning', {
      ...term,
      fontSize: 'small',
      fromTerm: true,
      mgVertical,
      analyticsScheduleType,
    });
  return (
    <View style={{ flexDirection: 'row', alignItems: 'center' }}>
      <View style={{ flex: 1 }}>
        <CheckboxField radius="radiusXLarge" checked={isAccepted} onValueChange={() => onChange(!isAccepted)}>
          {text}
        </CheckboxField>
      </View>
      <Touchable
        accessibilityRole="link"
        accessibilityLabel={`${Localized.strings.terms.modalStrings.readTerms}: ${term.title}`}
        onPress={read}
        style={{ minWidth: 44, minHeight: 44, alignItems: 'flex-end', justifyContent: 'center' }}
      >
        <Link>{Localized.strings.terms.modalStrings.readTerms}</Link>
      </Touchable>
    </View>
  );
}
