import { lazyScreen, type PackageMain, ScreenInfo } from '@zq-bc/ports';
import {
  PatientRegistrationDataSectionComponentFactoryImpl,
  PrescriptionUploadComponentFactoryImpl,
} from './factories/sections';
import { DefaultUploadContentFactory, SimpleUploadContentFactory } from './factories/uploadContent';

const main: PackageMain = container => {
  console.log('MAIN: @zq-bc-controlled/mobile-screens');
  container
    .single('PatientDataSectionComponentFactory', () => {
      return new PatientRegistrationDataSectionComponentFactoryImpl(container.inject('PrescriptionStrategy'));
    })
    .single('PrescriptionUploadControlledFactory', () => {
      return new PrescriptionUploadComponentFactoryImpl(container.inject('PrescriptionStrategy'));
    })
    .single('PrescriptionUploadContentFactory', () => new DefaultUploadContentFactory())
    .single('SimpleUploadContentFactory', () => new SimpleUploadContentFactory())
    .single('DefaultUploadContentFactory', () => new DefaultUploadContentFactory());

  const usage = 'PatientRegistrationDataSectionComponentUsageScreen';
  const loadUsage = () =>
    import('./screens/PatientRegistrationDataSectionComponentUsageScreen').then(module => module[usage]);
  const loadRegistration = () =>
    import('./screens/PrescriptionRegistrationScreen').then(module => module.PrescriptionRegistrationScreen);
  container
    .inject('NavigationMapWriter')
    .addScreen(new ScreenInfo(usage, lazyScreen(loadUsage), 'Receitas', 'default', true))
    .addScreen(
      new ScreenInfo(
        'PrescriptionRegistrationScreen',
        lazyScreen(loadRegistration),
        'Enviar Receita',
        'default',
        true,
      ),
    );
};

export default main;
