import { calmiquorTheme, calmitovTheme } from '.';

/** Relative luminance of "#RRGGBB". */
function luminance(color: string): number {
  const [red = 0, green = 0, blue = 0] = [1, 3, 5]
    .map(at => Number.parseInt(color.slice(at, at + 2), 16) / 255)
    .map(part => (part <= 0.03928 ? part / 12.92 : ((part + 0.055) / 1.055) ** 2.4));
  return 0.2126 * red + 0.7152 * green + 0.0722 * blue;
}

function contrast(text: string, ground: string): number {
  const [dark = 0, light = 0] = [luminance(text), luminance(ground)].sort((a, b) => a - b);
  return (light + 0.05) / (dark + 0.05);
}

test.each([calmiquorTheme, calmitovTheme])('texts of $theme can be read on their grounds', theme => {
  const { color, newHeader } = theme;
  const pairs = {
    primary: [color.white, color.primary],
    callToAction: [color.white, color.callToAction],
    success: [color.white, color.success],
    alert: [color.white, color.alert],
    subscription: [color.white, color.subscription],
    benvira: [color.white, color.benvira.main],
    badge: [color.zivo.badgeText, color.zivo.badgeColor],
    lightest: [color.brand.pure, color.brand.lightest],
    quiet: [color.gray, color.white],
    onGrey: [color.gray, color.grayXLight],
    toast: [color.white, color.toast.warning],
    header: [newHeader.iconColor, newHeader.backgroundColor],
    link: [color.accessory4, color.grayXLight],
    linkOfMessage: [color.accessory4, color.warning2],
    club: [color.prime.color, color.prime.background],
    chat: [color.white, color.chatBot.dark],
    openStore: [color.store.open, color.white],
    storeRoute: [color.newSecondary2, color.store.route],
    storeFlyer: [color.newSecondary2, color.store.brochure],
    storePhone: [color.newSecondary2, color.store.phone],
    storeChat: [color.newSecondary2, color.store.mobile],
    fastDelivery: [color.store.tagText, color.store.brochure],
    cancellation: [theme.bottomSheet.color, theme.bottomSheet.backgroundColor],
    offer: [color.white, color.zivo.highlight],
    activeOffer: [color.zivo.highlight, color.zivo.badgeColor],
  };
  const tooWeak = Object.entries(pairs).filter(
    ([, [text, ground]]) => contrast(text as string, ground as string) < 4.5,
  );
  expect(tooWeak).toEqual([]);
});
