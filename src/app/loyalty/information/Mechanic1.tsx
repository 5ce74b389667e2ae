/*
 * Shows a fixed sample page: a rule that stays at the top while a grid of example products scrolls
 * beneath it. Products, prices and discounts are written in the code, and the buy buttons have no
 * handler, so nothing is loaded or bought here. The four variants are repeated to fill the grid.
 */
import { ScrollView, View } from 'react-native';
import { AssetImage } from '~/app/components/asset-image';
import { Button } from '~/app/components/button';
import { Bold, styledText } from '~/app/components/typography';
import { Localized } from '~/app/core/texts';
import { hues, styled } from '~/app/core/theme';

/**
 * `isDiscounted` decides only whether the old price and the badge appear. The final price is the
 * same text in each cell.
 */
const variants = [
  { variant: '15g', isDiscounted: true },
  { variant: '1 unidade', isDiscounted: false },
  { variant: '100ml', isDiscounted: true },
  { variant: '200ml', isDiscounted: true },
];
/**
 * Two rounds of four make eight products with ids 0 to 7. The id serves as the React key because
 * the variants repeat: index 4 is "15g" again, like index 0.
 */
const products = [...variants, ...variants].map((product, index) => ({ ...product, id: index }));

/** A sample of how a promotion with points looks. */
export const Mechanic1 = () => (
  <Page stickyHeaderIndices={[0]}>
    <Header>
      <Bar />
      <Rule>{Localized.strings.zolt.mechanic_01.rule}</Rule>
    </Header>
    <Grid>
      {products.map(({ id, variant, isDiscounted }) => (
        <Cell key={id}>
          <AssetImage value="image.custom.zolt.carrousselDermo" style={{ width: '100%' }} />
          <Words>{Localized.strings.zolt.mechanic_01.product}</Words>
          <Words>{variant}</Words>
          <Offer>
            {isDiscounted && (
              <>
                <OldPrice>R$ 129,99</OldPrice>
                <Badge>-15%</Badge>
              </>
            )}
          </Offer>
          <Price>
            <Bold>R$ 122,39</Bold>
          </Price>
          <Button.Primary expanded text={Localized.strings.zolt.mechanic_01.buy} style={blue} />
        </Cell>
      ))}
    </Grid>
  </Page>
);

/**
 * Fills the border and the background alike, so the button shows one colour.
 */
const blue = { borderColor: hues.accelerator, backgroundColor: hues.accelerator };
const Page = styled(ScrollView)(({ color }) => ({ flex: 1, backgroundColor: color.white }));
/**
 * The first child of the page, which `stickyHeaderIndices` pins by its index 0. The white ground
 * keeps the products from showing through as they pass under it.
 */
const Header = styled(View)(({ color, cssShadow }) => ({
  minHeight: 90,
  flexDirection: 'row',
  alignItems: 'center',
  backgroundColor: color.white,
  ...cssShadow.default.both,
}));
/**
 * The coloured mark at the left edge of the header, rounded only on the side that faces the text.
 */
const Bar = styled(View)({
  width: 5,
  height: 60,
  borderTopRightRadius: 3,
  borderBottomRightRadius: 3,
  backgroundColor: hues.alarm,
});
/**
 * The base of `Rule`, `OldPrice` and `Price`. They are built from it as the module loads, so it
 * has to stand above them.
 */
const Words = styledText('small', 'regular', ({ color }) => ({ color: color.zolt.neutral.dark }));
const Rule = styled(Words)({ flex: 1, paddingHorizontal: 16, textAlign: 'center' });
const Grid = styled(View)({ flexDirection: 'row', flexWrap: 'wrap' });
/**
 * Half the width makes two columns, and so four rows for eight products. Padding and border count
 * within the 50%, so two cells still fit side by side.
 */
const Cell = styled(View)({
  width: '50%',
  gap: 8,
  padding: 16,
  borderWidth: 0.5,
  borderColor: hues.line,
});
/**
 * The minimum height holds the line open when there is no discount, so the price of "1 unidade"
 * doesn't move up beside its discounted neighbour.
 */
const Offer = styled(View)({ minHeight: 20, flexDirection: 'row', alignItems: 'center', gap: 8 });
const OldPrice = styled(Words)(({ fontSize }) => ({
  fontSize: fontSize.zolt.small,
  textDecorationLine: 'line-through',
}));
const Badge = styledText('xSmall', 'bold', ({ color }) => ({
  paddingHorizontal: 4,
  borderRadius: 4,
  color: color.white,
  backgroundColor: hues.alarmDark,
}));
const Price = styled(Words)(({ fontSize }) => ({ fontSize: fontSize.zolt.large }));
