import { ScrollView, View } from 'react-native';
import { getImageUrl } from '../../../core/formats';
import { Carousel } from '../../../kit/Carousel';
import { FilterCard } from '../../../kit/FilterCard';
import { IconButton } from '../../../kit/IconButton';
import { Text } from '../../../kit/Text';
import { Touchable } from '../../../kit/Touchable';
import { useThemeContext } from '../../../kit/theme';
import { useApiConfig } from '../../../providers/ApiConfigProvider';
import {
  type ProductCategory,
  useproductCategories as useProductCategories,
} from '../../../providers/ProductCategoriesProvider';
import type { SearchedTerm } from './searchedTerms';

const MOST_TERMS = 10;

interface LandingProps {
  terms: readonly SearchedTerm[];
  onCategory: (category: ProductCategory) => void;
  onTerm: (text: string) => void;
  onRemoveTerm: (text: string) => void;
}

/** What to begin a search with: categories, and what was searched for before */
export function Landing({ terms, onCategory, onTerm, onRemoveTerm }: LandingProps) {
  const { childCategories = [] } = useProductCategories().productCategories ?? {};
  const { productsUrl } = useApiConfig().config;
  const last = childCategories.length - 1;
  /** The latest first */
  const inputsResearched = terms.slice(-MOST_TERMS).reverse();

  return (
    <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={{ paddingVertical: 24, gap: 32 }}>
      {childCategories.length > 0 && (
        <View style={{ gap: 16 }}>
          <Title>Categorias</Title>
          <Carousel
            data={childCategories}
            renderItem={(category, place) => (
              <FilterCard
                text={category.displayName}
                image={getImageUrl(productsUrl, category.ImageUrl) ?? 'notFound'}
                imageNotFound={!category.ImageUrl}
                style={{ marginLeft: 8, marginRight: place === last ? 24 : 0 }}
                onPress={() => onCategory(category)}
              />
            )}
          />
        </View>
      )}
      {inputsResearched.length === 0 ? (
        <Text align="center" colorName="grey5" style={{ padding: 24 }}>
          As buscas que você fizer aparecerão aqui
        </Text>
      ) : (
        <View>
          <Title>Buscas recentes</Title>
          {inputsResearched.map(({ text }) => (
            <TermRow key={text} text={text} onPress={onTerm} onRemove={onRemoveTerm} />
          ))}
        </View>
      )}
    </ScrollView>
  );
}

const Title = ({ children }: { children: string }) => (
  <Text type="h4" role="heading" aria-level={2} style={{ paddingHorizontal: 16 }}>
    {children}
  </Text>
);

interface TermRowProps {
  text: string;
  onPress: (text: string) => void;
  onRemove: (text: string) => void;
}

function TermRow({ text, onPress, onRemove }: TermRowProps) {
  const { greys } = useThemeContext().theme.colorsZolt;
  return (
    <View style={{ flexDirection: 'row', alignItems: 'center', paddingHorizontal: 16 }}>
      <View style={{ width: 32 }}>
        <IconButton
          iconSource="times"
          accessibilityLabel={`Remover ${text} das buscas recentes`}
          buttonBackgroundColor="transparent"
          iconStyle={{ color: greys.grey5 }}
          onPress={() => onRemove(text)}
        />
      </View>
      <Touchable
        onPress={() => onPress(text)}
        style={{ flex: 1, minHeight: 48, justifyContent: 'center', paddingLeft: 12 }}
      >
        <Text numberOfLines={1}>{text}</Text>
      </Touchable>
    </View>
  );
}
