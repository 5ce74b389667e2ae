/** The names by which tests and reports find what is on the offers' screens. */
export const testIds = {
  home: {
    header: { offer: { activatedOffers: 'offer_activated_card' } },
    offer: {
      tabBar: (title: string) => `offer_tab_${title}`,
      section: {
        title: (title: string) => `offer_section_${title}`,
        subtitle: (title: string) => `offer_section_subtitle_${title}`,
      },
      card: { percentageTag: 'offer_discount' },
      loginInvitationCard: 'offer_login_card',
      loginInvitationButton: 'offer_login_button',
      lgpd: { card: 'offer_lgpd_card', button: 'offer_lgpd_button' },
    },
  },
  activatedOffers: {
    screenTitle: 'activated_offers_title',
    backButton: 'activated_offers_back',
    section: { title: 'activated_offers_heading', subtitle: 'activated_offers_text' },
  },
};

/** What screen readers say there, where it isn't the text itself. */
export const accessibilityLabels = {
  home: {
    header: { offer: { activatedOffers: (count: number) => `Ofertas ativas: ${count}` } },
    offer: {
      tabBar: (title: string) => title,
      card: { percentageTag: (saving: string) => `Desconto de ${saving}` },
      lgpd: { button: 'Aceito o uso dos meus dados para receber ofertas' },
    },
  },
  activatedOffers: { backButton: 'Voltar' },
};
