/*
 * Draws parts of the app's shell outside its navigation: headers, the onboarding page and the
 * notice that the app is unavailable. What a navigator would hand over, such as a route with
 * params or a page with options, is made by hand here.
 */
import { View } from 'react-native';
import { HeaderSimple } from '~/app/components/header-simple';
import { AppPageNavigationType, type PageOptions, type TopBarOptions } from '~/app/core/page';
import { Localized } from '~/app/core/texts';
import { AppOnboardSteps } from '~/app/navigation/onboarding/AppOnboardSteps';
import { OnboardPage } from '~/app/navigation/onboarding/OnboardPage';
import { AppUnavailable } from '~/app/navigation/update/AppUnavailable';

const options: PageOptions = { name: 'Example', navigation: AppPageNavigationType.Stack };
/**
 * A component that draws nothing but carries page options, which is what the header gets as its
 * pageComponent.
 */
const page = Object.assign(() => null, { options });

const headers: TopBarOptions[] = [
  { title: { text: 'Um título que não cabe em uma linha do cabeçalho' }, isVisibleCartButton: true },
  { title: { text: 'Filtrar' }, rightButtons: [{ id: 'clear' }] },
  { title: { text: 'Sucesso' }, leftButtons: [{ id: 'closeOrBack', icon: 'icon.atomic.close' }] },
  { showCenterLogo: true, rightButtons: [{ id: 'close', icon: 'icon.atomic.close' }] },
];

/**
 * Key and name stay the same for each route; only the params tell the examples apart.
 */
const route = (params: object) => ({ key: 'Example', name: 'Example', params });
const notice = {
  title: 'Voltamos já',
  body: 'Estamos melhorando o aplicativo.\nTente de novo em 1 hora.',
  footer: 'Obrigado pela paciência.',
};

export const pages = {
  HeaderSimple: () => (
    <View style={{ gap: 16 }}>
      {headers.map((headerOptions, index) => (
        <HeaderSimple
          key={String(index)}
          navigation={{ goBack() {} }}
          route={{ key: 'page' }}
          options={{}}
          headerOptions={headerOptions}
          pageComponent={page}
        />
      ))}
    </View>
  ),
  // The strings are read when this is drawn, not on import: gallery/start.tsx runs the gallery
  // only after loadStrings is through, whereas top-level code here would run before.
  OnboardPage: () => (
    <View style={{ height: 600 }}>
      <OnboardPage route={route({ onboardSteps: AppOnboardSteps(Localized.strings) })} />
    </View>
  ),
  AppUnavailable: () => (
    <View style={{ height: 600 }}>
      <AppUnavailable route={route(notice)} />
    </View>
  ),
};
