/*
 * Fills the mapper with the programme's repositories and controllers, each under a string name and
 * behind a factory. Repositories go in first and share one Operations, built from the mapper and
 * the programme's documents. Most controllers receive the mapper itself instead of ready-made
 * repositories, so what they need is looked up by name. A name is therefore a contract: renaming
 * one here means renaming it wherever it is injected. EnvironmentConfig, CacheStore and Analytics
 * are injected but not registered in this class, so they have to be in the mapper before a factory
 * that asks for them runs.
 */
import { AbstractDIProvider, Operations, supportPhone } from '@zq-bc/ports';
import { onboardingPages } from './content/onboardingPages';
import { AdherenceControllerImpl } from './controllers/AdherenceControllerImpl';
import { AnalyticsAdherenceControllerImpl } from './controllers/AnalyticsAdherenceControllerImpl';
import { CaregiverAdherenceControllerImpl } from './controllers/CaregiverAdherenceControllerImpl';
import { HomeAdherenceControllerImpl } from './controllers/HomeAdherenceControllerImpl';
import {
  OnboardingInformationControllerImpl,
  PharmaceuticalSupportControllerImpl,
  RegulationControllerImpl,
} from './controllers/informationControllers';
import { OptinControllerImpl } from './controllers/OptinControllerImpl';
import { OptOutControllerImpl } from './controllers/OptOutControllerImpl';
import { OtpControllerImpl } from './controllers/OtpControllerImpl';
import { PatientListAdherenceControllerImpl } from './controllers/PatientListAdherenceControllerImpl';
import { RegisterMedicationControllerImpl } from './controllers/RegisterMedicationControllerImpl';
import { RegisterTreatmentControllerImpl } from './controllers/RegisterTreatmentControllerImpl';
import { ReminderControllerImpl } from './controllers/ReminderControllerImpl';
import {
  ChangeTreatmentReasonControllerImpl,
  TreatmentMotiveControllerImpl,
} from './controllers/reasonControllers';
import {
  EditReminderControllerImpl,
  RegisterReminderControllerImpl,
} from './controllers/reminderControllers';
import { TreatmentDetailControllerImpl } from './controllers/TreatmentDetailControllerImpl';
import { TreatmentListAdherenceControllerImpl } from './controllers/TreatmentListAdherenceControllerImpl';
import { documents } from './endpoints';
import { CaregiverRepositoryImpl } from './repositories/CaregiverRepositoryImpl';
import { ContactRepositoryImpl } from './repositories/ContactRepositoryImpl';
import { NotificationRepositoryImpl } from './repositories/NotificationRepositoryImpl';
import { OptinRepositoryImpl } from './repositories/OptinRepositoryImpl';
import { OptOutRepositoryImpl } from './repositories/OptOutRepositoryImpl';
import { OtpRepositoryImpl } from './repositories/OtpRepositoryImpl';
import { RegulationRepositoryImpl } from './repositories/RegulationRepositoryImpl';
import { ReminderRepositoryImpl } from './repositories/ReminderRepositoryImpl';
import { TreatmentRepositoryImpl } from './repositories/TreatmentRepositoryImpl';

/** Registers the adherence programme. */
export class Provider extends AbstractDIProvider {
  /**
   * Registers the data side before the controllers that draw on it. The order isn't critical for
   * the names inside the factories, as those are looked up when a factory runs, not when it is
   * registered.
   */
  provide(): void {
    this.provideInteractors();
    this.provideControllers();
  }

  /**
   * Builds the two shared objects at once and leaves the rest to factories. Two entries need no
   * class: the onboarding pages are a constant handed out as the same array each time, and the
   * support phone is wrapped in an async function so that callers can await it like any other
   * repository's answer.
   */
  provideInteractors(): void {
    const { mapper } = this;
    const operations = new Operations(mapper, documents);
    // Created here and not inside a factory because two names, PatientRepository and
    // CaregiverRepository, hand out this same object. Anything it might keep is thus common to
    // both.
    const caregivers = new CaregiverRepositoryImpl(operations);
    mapper
      .single('OnboardingInformationRepository', () => ({ getInformations: () => onboardingPages }))
      .single('TreatmentRepository', () => {
        // The configuration is injected within the factory, so it needs to be registered only by
        // the time this runs.
        return new TreatmentRepositoryImpl(operations, mapper.inject('EnvironmentConfig'));
      })
      .single('PatientRepository', () => caregivers)
      .single('OptinRepository', () => new OptinRepositoryImpl(operations, mapper.inject('CacheStore')))
      .single('RegulationRepository', () => new RegulationRepositoryImpl(operations))
      .single('PharmaceuticalSupportRepository', () => ({ getSupport: async () => supportPhone }))
      .single('AdherenceContactRepository', () => {
        return new ContactRepositoryImpl(mapper.inject('EnvironmentConfig'));
      })
      .single('ReminderRepository', () => {
        // Goes through the mapper for the treatments instead of constructing a second repository,
        // so a replacement registered under that name reaches the reminders too.
        return new ReminderRepositoryImpl(operations, mapper.inject('TreatmentRepository'));
      })
      .single('OptOutRepository', () => new OptOutRepositoryImpl(operations))
      .single('NotificationRepository', () => new NotificationRepositoryImpl(operations))
      .single('OtpRepository', () => new OtpRepositoryImpl(operations))
      .single('CaregiverRepository', () => caregivers);
  }

  /**
   * Registers one entry for each controller name. ContactController has no class of its own: it
   * resolves to the contact repository, which must therefore offer whatever the screens call. The
   * last three names share one class, but each factory constructs its own object, so state held in
   * one isn't seen through the other two.
   */
  provideControllers(): void {
    const { mapper } = this;
    mapper
      .single('AdherenceController', () => new AdherenceControllerImpl(mapper))
      .single('ContactController', () => mapper.inject('AdherenceContactRepository'))
      .single('OptinController', () => new OptinControllerImpl(mapper))
      .single('HomeAdherenceController', () => new HomeAdherenceControllerImpl(mapper))
      .single('RegulationController', () => new RegulationControllerImpl(mapper))
      .single('TreatmentMotiveController', () => new TreatmentMotiveControllerImpl(mapper))
      .single('RegisterTreatmentController', () => new RegisterTreatmentControllerImpl(mapper))
      .single('PharmaceuticalSupportController', () => new PharmaceuticalSupportControllerImpl(mapper))
      .single('ReminderController', () => new ReminderControllerImpl(mapper))
      .single('TreatmentDetailController', () => new TreatmentDetailControllerImpl(mapper))
      .single('RegisterMedicationController', () => new RegisterMedicationControllerImpl(mapper))
      .single('ChangeTreatmentReasonController', () => new ChangeTreatmentReasonControllerImpl(mapper))
      .single('EditReminderController', () => new EditReminderControllerImpl(mapper))
      .single('OptOutController', () => new OptOutControllerImpl(mapper))
      .single('OnboardingInformationController', () => new OnboardingInformationControllerImpl(mapper))
      .single('RegisterReminderController', () => new RegisterReminderControllerImpl(mapper))
      .single('AnalyticsAdherenceController', () => {
        // Receives Analytics alone, not the mapper, so it can't look up anything else.
        return new AnalyticsAdherenceControllerImpl(mapper.inject('Analytics'));
      })
      .single('OtpController', () => new OtpControllerImpl(mapper))
      .single('TreatmentListAdherenceController', () => new TreatmentListAdherenceControllerImpl(mapper))
      .single('PatientListAdherenceController', () => new PatientListAdherenceControllerImpl(mapper))
      .single('CaregiverAdherenceController', () => new CaregiverAdherenceControllerImpl(mapper))
      .single('MultipleRepurchaseAdherenceController', () => new CaregiverAdherenceControllerImpl(mapper))
      .single('ResendCaregiverTokenController', () => new CaregiverAdherenceControllerImpl(mapper));
  }
}
