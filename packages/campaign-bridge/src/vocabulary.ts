/** The places of the app that campaigns are meant for. Several components share the first one. */
export const TargetTypes = {
  AppAirTraffic: 'airtraffic',
  AppBannerInApp: 'airtraffic',
  AppMinhaFarmaciaBannerTop: 'bmftop',
  AppInformacoesProdutoBotaoCompraProgramada: 'app_informacoesProduto_botaoCompraProgramada',
  AppBottomSheet: 'airtraffic',
} as const;

/** Where the campaigns of each event arrive. */
export const Event = {
  'ZqMcp/CampaignBannerInApp': TargetTypes.AppBannerInApp,
  'ZqMcp/CampaignMinhaFarmaciaBannerTop': TargetTypes.AppMinhaFarmaciaBannerTop,
  'ZqMcp/CampaignInformacoesProdutoBotaoCompraProgramada':
    TargetTypes.AppInformacoesProdutoBotaoCompraProgramada,
  'ZqMcp/CampaignAppBottomSheet': TargetTypes.AppBottomSheet,
  'ZqMcp/AppAirTraffic': TargetTypes.AppAirTraffic,
} as const;

export const TrackActionEventsPrefix = { Click: 'event_click_zq', PageView: 'app_page-view' } as const;

const { Click } = TrackActionEventsPrefix;

/** What the kit is told. Two of the names begin with a blank, by which the campaigns know them. */
export const TrackActionEvents = {
  RegisterUpdated: `${Click}_finalizou-alteracao-cadastro`,
  LgpdUpdated: `${Click}_finalizou-alteracao-lgpd`,
  ZivoAccepted: `${Click}_ofertas_descontos_aceitou`,
  ZivoRefused: `${Click}_ofertas_descontos_recusou`,
  SmsAccepted: `${Click}_sms_aceitou`,
  SmsRefused: `${Click}_sms_recusou`,
  EmailAccepted: `${Click}_email_aceitou`,
  EmailRefused: `${Click}_email_recusou`,
  CallAccepted: `${Click}_ligacao_aceitou`,
  CallRefused: `${Click}_ligacao_recusou`,
  NotificationsAccepted: `${Click}_notificacoes_aceitou`,
  NotificationsRefused: `${Click}_notificacoes_recusou`,
  LabAccepted: `${Click}_laboratorio_aceitou`,
  LabRefused: `${Click}_laboratorio_recusou`,
  AppPageViewHomePage: 'app_page-view_homepage',
  AppPageViewMinhaFarmacia: ' app_page-view_minha-farmacia',
  AppPageViewProduct: ' app_page-view_product',
  CartClicked: `${Click}_cart`,
  AppViewAirTrafficCampaign: 'app_view-air_traffic_campaign',
} as const;
