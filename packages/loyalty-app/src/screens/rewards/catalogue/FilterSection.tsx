/*
 * Draws one group of filter choices under its heading. Categories become rows that lead to another
 * screen, and other groups become a list to choose from. Nothing is remembered here: the parent
 * knows which sections are expanded and gets the group back with each call, so the same handlers
 * serve all sections. The heading and the row are exported for the category screen, which builds
 * its list from them.
 */
import { View } from 'react-native';
import { Link } from '../../../kit/Link';
import { ListWithIcon } from '../../../kit/ListWithIcon';
import { SelectList } from '../../../kit/SelectList';
import { Separator } from '../../../kit/Separator';
import { Text } from '../../../kit/Text';
import { useThemeContext } from '../../../kit/theme';
import type { NavigationGroup, Refinement } from '../../../providers/CatalogProvider';

/**
 * A group of exactly 5 is shown whole. With 6, the first 5 are shown with a link to the rest.
 */
const SHOWN_AT_FIRST = 5;

/** The name above a list of choices */
export const SectionTitle = ({ children }: { children: string }) => (
  <View style={{ minHeight: 64, justifyContent: 'center', padding: 16 }}>
    <Text role="heading" type="h4">
      {children}
    </Text>
  </View>
);

interface CategoryRowProps {
  /**
   * Also becomes part of the testID, so tests that look a row up depend on this text.
   */
  label: string;
  onPress: () => void;
}

export const CategoryRow = ({ label, onPress }: CategoryRowProps) => (
  <ListWithIcon
    isIconRight
    withSeparator
    title={label}
    iconSourceRight={{ icon: 'chevron-right', size: 20 }}
    testID={`Filter Categoria ${label}`}
    onPress={onPress}
  />
);

interface FilterSectionProps {
  group: NavigationGroup;
  isExpanded: boolean;
  /**
   * isCategory is passed along because it is worked out here from the dimension, and the parent's
   * report differs for categories.
   */
  onExpand: (group: NavigationGroup, isCategory: boolean) => void;
  onChoose: (group: NavigationGroup, refinement: Refinement) => void;
  /**
   * Separate from onChoose because a category may have parts, and is opened before anything is
   * chosen.
   */
  onOpenCategory: (group: NavigationGroup, refinement: Refinement) => void;
}

/** One way to narrow the rewards: a few choices, and all of them when asked for. */
export function FilterSection({ group, isExpanded, onExpand, onChoose, onOpenCategory }: FilterSectionProps) {
  const { displayName, dimensionName, multiSelect, refinements } = group;
  const { colorsZolt, fontsZolt, typography } = useThemeContext().theme;
  // Goes by the dimension and not by displayName, which is the wording shown to the member.
  const isCategory = dimensionName === 'product.category';
  // Decides both the shortened list and the link below it. A group of 8 shows 5 entries and the
  // link; once expanded it shows all 8 and no link, so a section can't be folded again from here.
  const isCut = !isExpanded && refinements.length > SHOWN_AT_FIRST;
  const shown = isCut ? refinements.slice(0, SHOWN_AT_FIRST) : refinements;

  // Both kinds of list use a refinement's link as its identity, since labels are there to be read.
  // Whether several entries can be picked is up to the group's own multiSelect.
  return (
    <View style={{ marginBottom: 32 }}>
      <SectionTitle>{displayName}</SectionTitle>
      {isCategory ? (
        shown.map(refinement => (
          <CategoryRow
            key={refinement.link}
            label={refinement.label}
            onPress={() => onOpenCategory(group, refinement)}
          />
        ))
      ) : (
        <SelectList
          disableSelectAll
          items={shown}
          id="link"
          name="label"
          multiSelect={multiSelect}
          testIdOrigin={`Filter ${displayName}`}
          onChangeText={refinement => onChoose(group, refinement)}
          styleContainerEachItem={{
            width: '100%',
            minHeight: 56,
            paddingHorizontal: 16,
            borderBottomWidth: 1,
            borderColor: colorsZolt.greys.grey2,
          }}
          textStyle={{
            fontFamily: fontsZolt.regular,
            fontSize: typography.h4.size,
            lineHeight: 24,
            color: colorsZolt.greys.grey8,
          }}
        />
      )}
      {isCut && (
        <>
          <Link
            iconRight
            icon="chevron-right"
            size={20}
            iconStyle={{ marginRight: 0 }}
            text="Exibir tudo"
            testID={isCategory ? 'Filter Categoria Exibir tudo' : `Filter ${displayName} Exibir tudo`}
            accessibilityLabel={`Exibir tudo em ${displayName}`}
            buttonStyle={{ minHeight: 56, paddingHorizontal: 16, justifyContent: 'space-between' }}
            onPress={() => onExpand(group, isCategory)}
          />
          <Separator />
        </>
      )}
    </View>
  );
}
