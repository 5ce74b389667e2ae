/** The step, the tab or the like that an event tells of. */
export type Detail = string | number | boolean | undefined;

/** The event's name, the screen's and, where they differ from the event's name and the group's, label and category. */
type Event = readonly [name: Text, screen: Text, label?: string, category?: string, action?: string];
/**
 * Either a fixed text or one worked out from the detail when the event is sent. Whoever reads an
 * event has to tell the two apart and call the function. For TabBarClick, a detail of "home" gives
 * "rot_btn_home".
 */
export type Text = string | ((detail: Detail) => string);

/**
 * The events of one screen, with the values they have in common. Key is the union of the event
 * names, so asking for an event that the group lacks fails to compile.
 */
export interface Group<Key extends string> {
  category: string;
  action: string;
  /** Under which name the screen goes out; some reports know it by the misspelt one. */
  screenKey: 'screenName' | 'screeName';
  /**
   * An entry may still override the shared values by position. OptIn does so with its fourth and
   * fifth items: it goes out with category "adesao" and action "clicou", though its group says
   * "narotina" and "click".
   */
  events: Record<Key, Event>;
}

/**
 * Works in two calls: the first fixes the shared values, the second takes the events. The split
 * lets a half-filled group be kept and used for many screens, with Key inferred afresh from each
 * object's property names. Typing the events as Record<Key, Event> also makes each array a tuple
 * and gives inline functions such as TabBarClick's their parameter type. Group<never> is there
 * only to reach the type of screenKey, which doesn't depend on Key.
 */
const group =
  (category: string, action: string, screenKey: Group<never>['screenKey'] = 'screenName') =>
  <Key extends string>(events: Record<Key, Event>): Group<Key> => ({ category, action, screenKey, events });

const ofProgramme = group('adesao', 'clicou');
/**
 * Shares category and action with ofProgramme and differs only in the key that carries the screen.
 * Moving a screen from one to the other changes the field its reports read.
 */
const ofRegistration = group('adesao', 'clicou', 'screeName');
/**
 * The capital R matters: Onboarding and OtpSupport send "narotina", which is another category to
 * anything that compares exactly. Home has this category too, but with the action "click".
 */
const ofRoutine = group('naRotina', 'clicou');

/**
 * A detail of 2 gives "rot_scr_onb_2". The step has to be passed, since a missing one would be
 * written out as the word "undefined".
 */
const step = (detail: Detail) => `rot_scr_onb_${detail}`;
/**
 * Takes the screen's suffix now and the detail later, when the event is sent. With suffix
 * "1_conf", true gives "rot_scr_cui_wait_inv_edit_1_conf" and false gives
 * "rot_scr_cui_active_inv_edit_1_conf". A missing detail counts as false, while a non-empty
 * string, even "false", counts as true.
 */
const caregiver = (suffix: string) => (isPending: Detail) =>
  `rot_scr_cui_${isPending ? 'wait' : 'active'}_inv_edit_${suffix}`;

/** What the programme's screens tell of, by screen. Reports rely on each spelling. */
export const adherenceEvents = {
  Onboarding: group(
    'narotina',
    'click',
  )({
    BackOnboarding: ['rot_btn_back', step],
    CancelOnboarding: ['rot_btn_cancel', step],
    NextStep: ['rot_btn_continue', step],
    OptIn: ['concluir_onboarding_adesao', 'onboarding_adesao', 'concluir_onboarding', 'adesao', 'clicou'],
  }),
  Home: group(
    'naRotina',
    'click',
  )({
    ViewAllTreatments: ['rot_btn_all_trat', 'rot_scr_hom_pac'],
    AddNewMedication: ['rot_btn_add_trat', 'rot_src_hom_pac'],
    BackNavigate: ['rot_btn_back', 'rot_scr_hom_pac'],
    TabBarClick: [tab => `rot_btn_${tab}`, 'rot_scr_hom_pac'],
    GoToPharmaceuticalSupportScreen: ['rot_btn_apoio', 'rot_scr_hom_pac'],
    GoToOtpScreen: ['rot_btn_add_cod', 'rot_scr_hom_pac', 'rot_btn_apoio'],
    AddCaregiver: ['rot_btn_add_cui', 'rot_scr_hom_cui'],
    CaregiverDetail: ['rot_btn_wait_cui', 'rot_scr_hom_cui'],
    VielAllCaregivers: ['rot_btn_all_cui', 'rot_scr_hom_cui'],
    GoToAllPatients: ['rot_btn_all_pac', 'rot_scr_hom_pac'],
  }),
  RegisterTreatment: ofRegistration({
    CloseAddMedication: ['fechar_adicionar_med', 'adicionar_med_1'],
    SelectMedicationHistoric: ['selecionar_med_historico', 'adicionar_med_1'],
    SelectMedication: ['selecionar_med', 'adicionar_med_1'],
    CloseAddMedication2: ['fechar_adicionar_med', 'adicionar_med_2'],
    AddMedicationWithoutMotive: ['adicionar_med_sem_motivo', 'adicionar_med_2'],
    AddMedicationWithMotive: ['adicionar_med', 'adicionar_med_2'],
    BackStep: ['voltar_etapa_anterior', 'adicionar_med_2'],
    IgnoreReminder: ['ignorar_lembrete', 'home_adesao'],
    InitiateRegisterReminder: ['iniciar_cadastrar_lembrete', 'home_adesao'],
  }),
  DetailsTreatment: ofProgramme({
    DetailsReminder: ['excluir_lembretes', 'detalhes_tratamento'],
    DetailsTreatment: ['excluir_tratamento', 'detalhes_tratamento'],
  }),
  OptOut: ofProgramme({ OptOut: ['optout_adesao', 'descadastrar', 'descadastrar'] }),
  PharmaceuticalSupport: ofProgramme({ SupportAdherence: ['ligar_apoio_farma', 'apoio_farma'] }),
  RegisterReminder: ofRegistration({
    CloseAddMedication: ['fechar_cadastrar_lembrete', 'cadastrar_lembrete_1'],
    NextStep: ['continuar_proxima_etapa', 'cadastrar_lembrete_1'],
    CloseAddMedicationStep2: [
      'fechar_cadastrar_lembrete_2',
      'cadastrar_lembrete_1',
      'fechar_cadastrar_lembrete',
    ],
    AddReminderStep2: ['cadastrar_lembrete', 'cadastrar_lembrete_2'],
    GoBackStep: ['voltar_etapa_anterior', 'cadastrar_lembrete_2'],
    NotificationActivate: ['ativar_notificações', 'cadastrar_lembrete'],
  }),
  OtpSupport: group(
    'narotina',
    'click',
    'screeName',
  )({
    VerifyCode: ['rot_btn_chk', 'rot_scr_onb_cod'],
    FollowTreatment: ['rot_btn_follow', 'rot_scr_onb_cod_mod1'],
    CancelButton: ['rot_btn_cancel', 'rot_scr_onb_5'],
  }),
  OneClick: ofRoutine({
    Back: ['rot_btn_back', 'rot_scr_trat_add_0'],
    GoToTreatment: ['rot_btn_add_trat', 'rot_scr_trat_add_0'],
  }),
  RegulationTearms: ofRoutine({ Back: ['rot_btn_back', 'rot_scr_trat_add_0_mod1'] }),
  TreatmentList: ofRoutine({
    BackNavigate: ['rot_btn_back', 'rot_scr_trat_lst'],
    TreatmentDetail: ['rot_btn_see_trat', 'rot_scr_trat_lst'],
    AddMedication: ['rot_btn_add_med', 'rot_scr_trat_lst'],
  }),
  PatientList: ofRoutine({
    BackNavigate: ['rot_btn_back', 'rot_scr_pac_lst'],
    Info: ['rot_btn_info', 'rot_scr_pac_lst'],
  }),
  RegisterCaregiver: ofRoutine({
    BackNavigate: ['rot_btn_back', 'rot_scr_cui_wait_inv_edit_1'],
    DefineCaregiver: ['rot_btn_set', 'rot_scr_cui_inv_1'],
    Cancel: ['rot_btn_back', 'rot_scr_cui_inv_1'],
    AddCheckBox: ['rot_chkbox_medi', 'rot_scr_cui_inv_1'],
    ConfigureRepurchase: ['rot_btn_config', 'rot_scr_cui_inv_1_mod1'],
    ModalRepurchaseCancel: ['rot_btn_cancel', 'rot_scr_cui_inv_1_mod1'],
    BackRepurchase: ['rot_btn_back', 'rot_scr_cui_inv_1_conf'],
    SaveRepurchase: ['rot_btn_save', 'rot_scr_cui_inv_1_conf'],
    CancelRepurchase: ['rot_btn_cancel', 'rot_scr_cui_inv_1_conf'],
    BackStepTwo: ['rot_btn_back', 'rot_scr_cui_inv_2'],
    Resume: ['rot_btn_resume', 'rot_scr_cui_inv_2'],
    CancelResume: ['rot_btn_cancel', 'rot_scr_cui_inv_2'],
    BackStepTree: ['rot_btn_back', 'rot_scr_cui_inv_3'],
    Invite: ['rot_btn_send', 'rot_scr_cui_inv_3'],
    InviteCancel: ['rot_btn_cancel', 'rot_scr_cui_inv_3'],
    Invited: ['rot_btn_cuidadores', 'rot_scr_cui_inv_3_mod1'],
  }),
  /** Whether the invitation is still open goes with each. */
  UpdateCaregiver: ofRoutine({
    BackNavigate: ['rot_btn_back', caregiver('1')],
    DefineCaregiver: ['rot_btn_set', caregiver('1')],
    Cancel: ['rot_btn_back', caregiver('1')],
    AddCheckBox: ['rot_chkbox_medi', caregiver('1')],
    ConfigureRepurchase: ['rot_btn_config', caregiver('1_mod1')],
    ModalRepurchaseCancel: ['rot_btn_cancel', caregiver('1_mod1')],
    BackRepurchase: ['rot_btn_back', caregiver('1_mod1')],
    SaveRepurchase: ['rot_btn_save', caregiver('1_conf')],
    CancelRepurchase: ['rot_btn_cancel', caregiver('1_conf')],
    BackStepTwo: ['rot_btn_back', caregiver('2')],
    Resume: ['rot_btn_resume', caregiver('2')],
    CancelResume: ['rot_btn_cancel', caregiver('2')],
    BackStepTree: ['rot_btn_back', caregiver('3')],
    Invite: ['rot_btn_send', caregiver('3')],
    InviteCancel: ['rot_btn_cancel', caregiver('3')],
    Invited: ['rot_btn_cuidadores', caregiver('3')],
  }),
  CaregiverDetails: ofRoutine({
    BackNavigate: ['rot_btn_back', 'rot_scr_cui_inf_wait'],
    EditInvite: ['rot_btn_edit', 'rot_scr_cui_inf_wait'],
    CancelInvite: ['rot_btn_cancel', 'rot_scr_cui_inf_wait'],
    ResendInvite: ['rot_btn_resend', 'rot_scr_cui_inf_wait'],
    MemberRemoveCaregiver: ['rot_btn_descadastro', 'rot_scr_cui_inf_wait_mod1'],
    CancelMemberRemoveCaregiver: ['rot_btn_cancel', 'rot_scr_cui_inf_wait_mod1'],
    GoToCaregivers: ['rot_btn_cuidadores', 'rot_scr_cui_inf_wait_mod2'],
    ActiveMemberBack: ['rot_btn_back', 'rot_scr_cui_inf_active'],
    ActiveMemberEditInvite: ['rot_btn_edit', 'rot_scr_cui_inf_active'],
    ActiveMemberCancelInvite: ['rot_btn_descadastro', 'rot_scr_cui_inf_active'],
    PatientDetailsBackNavigate: ['rot_btn_back', 'rot_scr_pac_inf'],
    PatientDetailsMemberRemoveCaregiver: ['rot_btn_descadastro', 'rot_scr_pac_inf'],
    PatientDetailsBtnCancel: ['rot_btn_close', 'rot_scr_pac_inf_mod1'],
    PatientDetailsMemberRemoveCaregiverModal: ['rot_btn_descadastro', 'rot_scr_pac_inf_mod1'],
  }),
  CaregiverListDetails: ofRoutine({
    BackNavigate: ['rot_btn_back', 'rot_scr_cui_lst'],
    Info: ['rot_btn_info', 'rot_scr_cui_lst'],
    SeeTreatment: ['rot_btn_see_trat', 'rot_scr_cui_lst'],
  }),
};

/**
 * Gives, for each screen, the names of its events: under OptOut just "OptOut", under
 * DetailsTreatment either "DetailsReminder" or "DetailsTreatment". It is derived from the table
 * above, so a new event needs no second entry, and a renamed one shows up as a compile error
 * wherever the old name is still used.
 */
export type AdherenceEvents = {
  /**
   * Relies on adherenceEvents having no type annotation: one with plain string keys would widen
   * these unions to string and end the check.
   */
  [Name in keyof typeof adherenceEvents]: keyof (typeof adherenceEvents)[Name]['events'];
};
