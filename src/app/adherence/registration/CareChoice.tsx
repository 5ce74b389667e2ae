import { Button, KeyboardArea, Radio, TextField } from '@zq-bc/design-system';
import { type ReactNode, useEffect, useState } from 'react';
import { FlatList, Keyboard, View } from 'react-native';
import { CellShimmer } from '~/app/components/cell';
import { keepFocus } from '~/app/components/header';
import { LoadingState } from '~/app/components/loading-state';
import { Spinner } from '~/app/components/spinner';
import { Touchable } from '~/app/components/touchable';
import { Body, H3 } from '~/app/components/typography';
import { Container } from '~/app/core/container';
import { useContainer } from '~/app/core/StateContainer';
import { Localized } from '~/app/core/texts';
import { hues, styled } from '~/app/core/theme';
import { AdherenceProvider } from '../state/AdherenceProvider';
import type { Care } from '../state/AdherenceState';
import { DebounceSearch } from './DebounceSearch';

interface CareChoiceProps {
  selected: Care | null;
  onSelect: (care: Care) => void;
  /** The button beside the field, while the customer types */
  onCancel: () => void;
  /** What can be done with the choice */
  children: ReactNode;
}

function More() {
  const programme = Container.get(AdherenceProvider);
  const hasMore = useContainer(programme, state => state.listCaresMetadata?.hasNextPage ?? false);
  const loading = useContainer(programme, state => state.loadingCares);
  const { showMore } = Localized.strings.adherence.medicationRegistration.steps.step2.buttons;
  if (!hasMore) return null;
  return (
    <View style={{ alignItems: 'center', paddingVertical: 30 }}>
      {loading ? (
        <Spinner />
      ) : (
        <Button styleType="ghost" label={showMore} onPress={() => void programme.fetchMoreTreatments()} />
      )}
    </View>
  );
}

/** Lets the customer find why they take a medicine. */
export function CareChoice({ selected, onSelect, onCancel, children }: CareChoiceProps) {
  const programme = Container.get(AdherenceProvider);
  const { cares, loadingCares, errorCares, listCareSearch } = useContainer(programme, state => state);
  const texts = Localized.strings.adherence.medicationRegistration.steps.step2;
  const [isTyping, setTyping] = useState(false);
  const [search] = useState(() => DebounceSearch((text: string) => programme.searchForTreatments(text)));
  const [text, setText] = useState('');
  useEffect(() => void programme.getMotives(), [programme]);

  const change = (typed: string) => {
    setText(typed);
    search(typed);
  };
  const searchAnew = () => {
    // What failed is asked for again, what found nothing begins anew.
    if (errorCares && listCareSearch) void programme.searchForTreatments(listCareSearch);
    else {
      setText('');
      void programme.getMotives();
    }
  };
  const select = (care: Care) => {
    programme.setState({ selectedCare: care.id });
    onSelect(care);
  };
  return (
    <KeyboardArea>
      <Raised>
        <H3>{texts.motiveOfPrescribed}</H3>
        <View style={{ flexDirection: 'row', alignItems: 'center', gap: 8 }}>
          <View style={{ flex: 1 }}>
            <TextField
              fullWidth
              leadingIcon="zqicon-search"
              label={texts.fieldLabelMotive}
              value={text}
              onChangeText={change}
              onFocus={() => setTyping(true)}
              onBlur={() => setTyping(false)}
            />
          </View>
          {isTyping && (
            <View {...keepFocus}>
              <Button
                styleType="ghost"
                label={texts.buttons.cancel}
                onPress={() => {
                  Keyboard.dismiss();
                  onCancel();
                }}
              />
            </View>
          )}
        </View>
      </Raised>
      <View style={{ flex: 1 }}>
        <LoadingState loading={loadingCares} data={cares.length > 0} error={errorCares}>
          <LoadingState.Shimmer>
            <CellShimmer />
            <CellShimmer />
            <CellShimmer />
          </LoadingState.Shimmer>
          <LoadingState.ErrorPlaceholder>
            <NotFound onTap={searchAnew} />
          </LoadingState.ErrorPlaceholder>
          <LoadingState.EmptyState>
            <NotFound onTap={searchAnew} />
          </LoadingState.EmptyState>
          <FlatList
            data={cares}
            role="radiogroup"
            accessibilityLabel={texts.motiveOfPrescribed}
            initialNumToRender={15}
            keyExtractor={({ id }) => String(id)}
            keyboardShouldPersistTaps="handled"
            bounces={false}
            ListFooterComponent={More}
            renderItem={({ item }) => (
              <Row accessible={false} tabIndex={-1} accessibilityRole="none" onPress={() => select(item)}>
                <Radio
                  value={item.name}
                  selected={item.name === selected?.name}
                  accessibilityLabel={item.name}
                  onPress={() => select(item)}
                />
                <Body style={{ flex: 1 }} aria-hidden>
                  {item.name}
                </Body>
              </Row>
            )}
          />
        </LoadingState>
      </View>
      <Raised>{children}</Raised>
    </KeyboardArea>
  );
}

function NotFound({ onTap }: { onTap: () => void }) {
  const { notFoundTitle, buttons } = Localized.strings.adherence.medicationRegistration.steps.step2;
  return (
    <View style={{ gap: 24, padding: 16, paddingTop: 40 }}>
      <Body center>{notFoundTitle}</Body>
      <Button fullWidth label={buttons.newSearch} iconName="zqicon-search" onPress={onTap} />
    </View>
  );
}

export const Raised = styled(View)(({ color }) => ({
  gap: 16,
  padding: 16,
  backgroundColor: color.white,
  boxShadow: `0px 0px 8px ${hues.shadow.card}`,
  zIndex: 1,
}));
const Row = styled(Touchable)(({ redesignTheme }) => ({
  flexDirection: 'row',
  alignItems: 'center',
  gap: 8,
  minHeight: 56,
  paddingHorizontal: 16,
  borderBottomWidth: 1,
  borderBottomColor: redesignTheme.color.content.shade300,
}));
