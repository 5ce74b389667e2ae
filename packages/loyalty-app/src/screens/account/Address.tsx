/*
 * Lets a member change their postal code: the text is checked while it is typed, looked up on the
 * server when saved, and only then written to the member's record. Three states steer the screen:
 * look holds the verdict on the code, isSaving locks the field and the way back, and isSaved shows
 * the closing card. After that card the member is taken to MyAccount. Since requests may end after
 * the member has moved on, messages and navigation first ask whether the screen is still in front.
 */
import { useIsFocused } from '@react-navigation/native';
import { Announced } from '@zq-bc/design-system';
import { useEffect, useEffectEvent, useState } from 'react';
import { Keyboard, View } from 'react-native';
import { apiClient } from '../../core/clients';
import { statusOf } from '../../core/failures';
import { goBack } from '../../core/navigation';
import { Button } from '../../kit/Button';
import { KitIcon } from '../../kit/KitIcon';
import { Text } from '../../kit/Text';
import { TextField } from '../../kit/TextField';
import { styled, useThemeContext, ValuePx } from '../../kit/theme';
import { useAnalytics } from '../../providers/AnalyticsProvider';
import { useUser } from '../../providers/UserProvider';
import type { ScreenProps } from '../../routes/family';
import { Page } from '../../routes/Page';
import { useWayBack } from '../../routes/useWayBack';
import { INVALID_CEP, isValidCep } from './isValidCep';
import { NOT_CHANGED, tellFailure } from './tellFailure';

const PAGE = 'minha-conta/enderecos';
/**
 * In milliseconds.
 */
const SAVED_TIME = 2000;

/** The programme keeps the postal code alone of a member's address. */
export function Address({ navigation }: ScreenProps) {
  const { user, updateUser } = useUser();
  const { trackScreenView, trackLogEvent } = useAnalytics();
  const [cep, setCep] = useState(user.PostalCode ?? '');
  // Spread into the text field as it is. An error also disables the save button, so a code that
  // the lookup didn't find can't be sent again until check gives a new verdict.
  const [look, setLook] = useState({ message: '', status: 'default' as 'default' | 'error' | 'success' });
  const [isSaving, setSaving] = useState(false);
  const [isSaved, setSaved] = useState(false);
  // Nine characters are eight digits and the hyphen, as in 12345-678. A value of eight bare digits
  // is displayed with a hyphen but is still eight long here, so the button waits for a change.
  const isComplete = cep.length >= 9;

  useEffect(() => void trackScreenView('page_view', PAGE), [trackScreenView]);

  const check = (text: string) =>
    isValidCep(text, (message, isWrong) => setLook({ message, status: isWrong ? 'error' : 'success' }));

  const change = (text: string) => {
    setCep(text);
    if (text.length >= 9) Keyboard.dismiss();
    check(text);
  };

  // Looks the code up first and updates the member only if it is known, so an unknown one never
  // reaches updateUser. An unknown code is told at the field; a result other than true from
  // updateUser is told as a general failure.
  async function store() {
    const digits = cep.replace('-', '');
    const isKnown = await apiClient.get<{ PostalCode?: string } | undefined>(`postalCode/${digits}`).then(
      ({ data }) => Boolean(data?.PostalCode),
      failure => {
        // A 404 is an answer, namely that there is no such code. Anything else says nothing about
        // the code and is thrown on to save.
        if (statusOf(failure) !== 404) throw failure;
        return false;
      },
    );
    if (!isKnown) setLook({ message: INVALID_CEP, status: 'error' });
    else if ((await updateUser(digits)) === true) setSaved(true);
    // Another screen may have come meanwhile, such as the one for a code.
    else if (navigation.isFocused()) tellFailure(NOT_CHANGED);
  }

  // What store throws is caught here, so that isSaving is reset after a failure too; otherwise the
  // field and the way back would stay locked.
  const save = async () => {
    void trackLogEvent(PAGE, 'clique:botao', 'salvar-alteracao');
    setSaving(true);
    check(cep);
    await store().catch(() => navigation.isFocused() && tellFailure(NOT_CHANGED));
    setSaving(false);
  };

  // useWayBack calls this only while nothing is being saved, so a press in between is neither
  // reported nor followed.
  const leave = useWayBack(isSaving, () => {
    void trackLogEvent(PAGE, 'clique:botao', 'voltar');
    goBack();
  });

  // The way back is open again while the card shows. Whoever has used it stays where they went,
  // and only the card is removed.
  const goOn = () => {
    setSaved(false);
    if (navigation.isFocused()) navigation.navigate('MyAccount');
  };

  // The field exists only while the screen is in front, so it is mounted anew on each return and
  // autoFocus works again. Its value gets a hyphen only when it is exactly eight digits: 12345678
  // becomes 12345-678.
  return (
    <View style={{ flex: 1 }}>
      <Page
        title="Endereços"
        onLeave={leave}
        foot={
          <Button
            text="Salvar alteração"
            testID="btn Salvar alteração"
            buttonBackgroundColor="green"
            iconLeft={isComplete}
            iconSource="check-circle"
            loading={isSaving}
            disabled={!isComplete || look.status === 'error'}
            onPress={save}
          />
        }
      >
        <View style={{ padding: 16, paddingTop: 24 }}>
          {useIsFocused() && (
            <TextField
              autoFocus
              type="zip-code"
              label="CEP"
              testID="inputCep"
              inputMode="numeric"
              value={cep.replace(/^(\d{5})(\d{3})$/, '$1-$2')}
              editable={!isSaving}
              onChangeText={change}
              {...look}
            />
          )}
        </View>
      </Page>
      {isSaved && <Saved onEnd={goOn} />}
    </View>
  );
}

/** Says for a moment that it is done. */
function Saved({ onEnd }: { onEnd: () => void }) {
  const { status } = useThemeContext().theme.colorsZolt;
  // Gives the timer the latest onEnd without making it a dependency, so a new render of Address
  // doesn't start the time over.
  const end = useEffectEvent(onEnd);
  useEffect(() => {
    const timer = setTimeout(() => end(), SAVED_TIME);
    // Stops the timer if the card goes early, so that onEnd isn't called for a screen that has
    // been left.
    return () => clearTimeout(timer);
  }, []);
  return (
    <Veil>
      <Announced>
        <Card>
          <KitIcon source="check-circle" size={ValuePx(50)} color={status.success} />
          <Text type="h3" bold>
            Salvo!
          </Text>
        </Card>
      </Announced>
    </Veil>
  );
}

/**
 * Lies over the page because it is positioned absolutely and drawn after it.
 */
const Veil = styled(View)(theme => ({
  position: 'absolute',
  top: 0,
  bottom: 0,
  left: 0,
  right: 0,
  alignItems: 'center',
  justifyContent: 'center',
  backgroundColor: theme.colorsZolt.overley.dark,
}));

const Card = styled(View)(theme => ({
  width: ValuePx(184),
  minHeight: ValuePx(184),
  alignItems: 'center',
  justifyContent: 'center',
  gap: ValuePx(16),
  borderRadius: ValuePx(8),
  backgroundColor: theme.colorsZolt.greys.white,
}));
