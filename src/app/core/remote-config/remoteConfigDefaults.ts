/** What each remote-config key holds as long as the remote configuration says nothing else. */
export const remoteConfigDefaults = {
  // Feature packages
  enable_boilerplate_micro4x: true,
  enable_micro_account: false,
  enable_micro_4x_login_b2c: false,
  enable_bc_account_pre_login: false,
  enable_bc_account_azure_ad_b2c: false,
  enable_micro_adherence: false,
  enable_micro_benefit: false,
  enable_micro_coupon: false,
  enable_micro_offer: false,
  enable_micro_prime: true,
  enable_micro_4x_store: false,
  enable_micro_4x_account_address: false,
  enable_micro_4x_account_credit_card: false,
  enable_micro_4x_account_lgpd: false,
  enable_micro_4x_account_password_reset: false,
  enable_micro_4x_account_profile: false,

  // Login
  enable_login_recaptcha: true,
  enable_sms_account_confirmation: true,
  trigger_account_auth_email_by_mscommunication: true,
  enable_recaptcha_forgot_password: true,
  enable_security_mode_forgot_password: false,
  enable_password_recovery_by_sms: true,
  enable_password_recovery_by_email: true,

  // Session and delivery address
  force_logout_v4_20_x: false,
  global_address_enable: true,

  // Stores
  store_whatsapp: true,

  // Personal offers
  zivo_not_user_logged: true,
  enable_activated_offers_banner: true,
  enable_black_friday_offers: false,
  enable_zivo_zolt_banner: true,
  enable_zivo_zolt_pop_up: true,

  // Search
  enable_product_suggestion: true,
  enable_search_voice: true,
  enable_search_code: true,
  enable_input_pdp: true,
  enable_search_redirect: true,
  enable_search_optimizer: false,
  enable_nss_bottomsheet_sort: true,
  enable_marketplace: true,

  // Events for the search service
  enable_linx_data: true,
  enable_linx_pdp: true,
  enable_linx_home: true,
  enable_linx_cart: true,
  enable_linx_checkout: true,
  enable_linx_search: true,
  enable_linx_transaction: true,
  enable_linx_account_edit: true,
  enable_linx_more_menu: true,
  enable_linx_zivo: true,
  enable_linx_category: true,
  enable_linx_subcategory: true,
  enable_linx_order: true,
  enable_linx_quickfilter: true,

  // Categories
  enable_category_pharmacy: false,
  enable_compounded_category: false,
  sub_category_manipulated_link: '',
  enable_frequently_buy_carousel: true,
  enable_frequently_buy_top_carousel: false,
  enable_frequently_buy_menu: true,
  enable_frequently_buy_new_menu: true,
  string_title_frequently_buy_carousel: '',
  enable_admanager_slot_story_brand: true,
  enable_mcp_banner: true,
  new_home_screen: '',

  // Products and prices
  enable_black_friday: false,
  enable_esquenta_black_friday: false,
  enable_ganhe_mais_zolt: true,
  enable_new_price_options: true,
  enable_carousel_product_vatro: true,
  pbm_show_min_price_product_card: true,
  pbm_buy_from_product_list: true,

  // Laboratories' programmes
  enable_card_pbm: true,
  pbm_display_points: true,
  pbm_enable_external_lgpd_terms: true,
  pbm_enable_get_doctor: true,
  pbm_show_receipt_pre_authorization: true,

  // Product page
  enabled_rating_progress: true,
  warn_me: true,
  enable_product_details_card_pdp: true,
  enable_more_info_card_pdp: true,
  enable_exchange_return_card_pdp: true,
  enable_help_card_pdp: true,
  enable_micro_4x_zolt: true,
  enable_benefitlistpdp_benvira: true,
  disable_benefitlistpdp_benvira_with_pbm: false,
  disable_zip_code_check_pdp: false,
  controlled_drug_sale: true,
  controlled_disable_new_upload_prescription: false,

  // Ads
  enable_admanager_slot_search_product: true,
  enable_admanager_sponsored_product_pdp: true,
  enable_admanager_featured_brand: true,
  enable_admanager_slot_buypage_hero: true,
  enable_admanager_banner_sqa: true,
  enable_banner_buy_page: true,
  enable_banner_fallback_buy_page: false,
  oferta_relampago: true,
  sqa_legal_text_enabled: true,
  sqa_legal_text_closed_by_default: true,

  // Cart and checkout
  enable_red_targe_drugs_message: true,
  red_targe_drugs_message:
    'Sua cesta tem medicamento controlado: a receita será conferida na entrega ou na retirada.',
  show_nearest_branchs_without_stock: true,
  bottomsheet_checkout_enable: true,
  new_apply_coupom_flux_on_checkout: true,
  enable_checkout_address_edit: true,
  enable_change_address_revalidate_coupon: true,
  prioritize_pix: true,
  enable_card_order_3p: true,
  access_availability: true,
  validate_weight_enable: true,
  disable_zip_code_check_shipping: false,
  disable_zip_code_check_store: false,
  enable_farmacias_estoque_parcial_feature: false,
  controlled_allow_bc: false,
  controlled_allow_multiple_files: true,
  controlled_allow_scanner_camera: false,

  // Checkout
  enable_scroll_checkout_feature: true,
  enabled_payment_pix_3p: false,
  enable_zolt_next_buy: false,

  // Subscriptions
  enable_credit_card_subscription: false,
  enable_cancel_subscription_nss: true,
  enable_edit_delivery_frequency_subscription: false,
  enable_edit_product_subscription: false,
  flag_enable_value_total_subscription: false,
  enable_cart_create_subscription: false,
  enable_subscription_onboarding_address: false,
  enable_subscription_pbm_checkout: false,
  enable_subscription_benvira_checkout: false,
  enable_search_edit_product_subscription: false,
  enable_my_subscription_need_help: false,
  enable_edit_subscription_personalization: false,
  enable_subscription_pdp: false,
  enable_pdp_subscription_discount: false,
  enable_subscription_buy_and_pick: false,
  enable_subscription_ado: false,
  enable_pdp_subscription_price: false,
  enable_micro_subscription: false,
  enable_new_subscription_card_layout: false,

  // Orders and help
  enable_new_cancel_message: true,
  enable_cancel_order: true,
  enable_flow_cancel_messages: true,
  disable_cancel_reasons: false,
  appsq5_220_deliveryv3: true,
  enable_new_timeline: true,
  enable_payment_link: true,
  show_track_order_button: true,
  enable_chatbot: true,
  contact_available_hours_text: 'Atendimento todos os dias, das 7h às 23h.',

  // Benefit cards
  enable_benvira: true,
  enable_benvira_benefit_discount_card: true,
  enable_benvira_checkout_activation: true,
  enable_flag_new_benvira_debit: true,
  enable_screen_disable_benefit: true,
  enable_screen_onboarding_benefit: true,

  // The More menu
  coupon_enabled: true,
  enable_lgpd: true,
  lgpd_mandatory_flow: false,
  enable_more_offer_menu: true,
  hide_save_card_checkbox: false,
  enable_tag_new_menu_adherence: false,
  enable_tag_new_menu_zolt: true,
};
