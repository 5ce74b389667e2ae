import { Button, TextField } from '@zq-bc/design-system';
import { useState } from 'react';
import { View } from 'react-native';
import { AssetImage } from '~/app/components/asset-image';
import { SafeRoom } from '~/app/components/foot-room';
import { Root, Scroll } from '~/app/components/layout';
import { Touchable } from '~/app/components/touchable';
import { Body } from '~/app/components/typography';
import { capitalizeText, removeAccents } from '~/app/core/format';
import { Navigation } from '~/app/core/navigation';
import type { PageProps } from '~/app/core/page';
import { useQuery } from '~/app/core/query';
import { Localized } from '~/app/core/texts';
import { styled } from '~/app/core/theme';
import { useSearchItems } from '../choice/ownProducts';
import { GenericErrorMessage } from '../list/GenericErrorMessage';
import { LabelByProps } from './BuyAndPickUpSearchByRegion';
import { stateBRArray } from './stateBRArray';

export interface RegionSearchParams {
  /** What the field is called that a value is looked for */
  label: string;
  /** Two letters */
  state: string;
  city: string;
  handleChangeInput: (value: string, label: string) => void;
  /** The page was left without a choice. */
  handleBlurInput: (label: string) => void;
}

const fold = (text: string) => removeAccents(text).toLowerCase();

const states = stateBRArray.map(({ name, abbreviation }) => ({ name, value: abbreviation }));

/** The states, or the cities or districts with stores that the typed text may stand for. */
function useOptions({ label, state, city }: RegionSearchParams, typed: string) {
  const field = LabelByProps[label];
  const products = useSearchItems();
  const isCity = field === 'city';
  const place = isCity ? { city: typed } : { city, neighborhood: typed };
  const isAsked = field !== 'state' && Boolean(typed);
  const { data, ...answer } = useQuery(
    'stores-by-neighborhood',
    isAsked ? { state, ...place, products } : null,
    { fetchPolicy: 'no-cache', keepsLast: true },
  );
  const names = data?.storesByNeighborhood.optionList ?? [];
  const options =
    field === 'state' ? states : names.map(name => ({ name: capitalizeText(name), value: name }));
  const found = typed ? options.filter(({ name }) => fold(name).includes(fold(typed))) : [];
  return { found, ...answer };
}

function RegionSearch({ params, pageKey }: { params: RegionSearchParams; pageKey: string }) {
  const [text, setText] = useState('');
  const typed = text.trim();
  const { found, loading, error, retry } = useOptions(params, typed);
  const { buyAndPickUp, general, placeholder } = Localized.strings;
  const { noRegionFound } = buyAndPickUp;
  const { label } = params;

  const choose = (value: string) => {
    if (Navigation.close(pageKey)) params.handleChangeInput(value, label);
  };
  const cancel = () => {
    if (Navigation.close(pageKey)) params.handleBlurInput(label);
  };
  return (
    <Root>
      <SafeRoom edges={['top']} />
      <Top>
        <View style={{ flex: 1 }}>
          <TextField
            fullWidth
            autoFocus
            label={label}
            leadingIcon="zqicon-location"
            value={text}
            onChangeText={setText}
          />
        </View>
        <Button styleType="ghost" label={general.cancel} onPress={cancel} />
      </Top>
      <Scroll>
        {found.map(({ name, value }) => (
          <Option key={value} onPress={() => choose(value)}>
            <AssetImage value="icon.custom.buyAndPickup.address" size="xsmall" />
            <Body style={{ flex: 1 }}>{name}</Body>
          </Option>
        ))}
        {error && (
          <GenericErrorMessage
            title={placeholder.error.title}
            descriptionAction={placeholder.error.button}
            onPress={() => void retry()}
          />
        )}
        {Boolean(typed) && !loading && !error && found.length === 0 && (
          <Body center style={{ padding: 24 }}>
            {noRegionFound}
          </Body>
        )}
      </Scroll>
    </Root>
  );
}

/** Finds a state, a city or a district by what the customer types. */
export function BuyAndPickUpSearchPage({ route: { params, key } }: PageProps<'BuyAndPickUpSearchPage'>) {
  return params ? <RegionSearch params={params} pageKey={key} /> : null;
}

const Top = styled(View)(({ spacing }) => ({
  flexDirection: 'row',
  alignItems: 'center',
  columnGap: spacing.small,
  padding: spacing.medium,
}));
const Option = styled(Touchable)(({ spacing }) => ({
  flexDirection: 'row',
  alignItems: 'center',
  columnGap: spacing.small,
  minHeight: 48,
  paddingHorizontal: spacing.large,
}));
