import { isStandAlone } from '../core/settings';
import { creatorOf, reducerOf } from './slice';

/** What each switch is until the programme has told, and its name there. */
const switches = {
  /** A bag for several rewards; without it there is one reward an exchange. */
  multItens: [true, 'multItens'],
  mgm: [false, 'mgm'],
  affiliates: [false, 'affiliates'],
  cripto: [false, 'cripto'],
  taxReceipt: [false, 'tax-receipt'],
  chatBot: [false, 'chatbot'],
  pin4digits: [false, 'pin4digits'],
  enabledVoiceOnMFA: [false, 'enabledVoiceOnMFA'],
  partnerVLO: [false, 'partnerVLO'],
  enabledQrbOnline: [false, 'enabledQrbOnline'],
  enabledLumiroZQ: [false, 'enabledLumiroZQ'],
  enabledLumiroOnline: [false, 'enabledLumiroOnline'],
  enabledLumiroCasteli: [false, 'enabledLumiroCasteli'],
} as const;

export type ConfigFeature = Record<keyof typeof switches, boolean>;

export interface Features {
  config: { key: string; value: boolean }[];
}

/** The programme may name a switch twice: the one that ends in "-embedded" is for the app inside a shop. */
function toFlags({ config }: Features): ConfigFeature {
  const find = (key: string) => config.find(entry => entry.key === key);
  const flags = Object.entries(switches).map(([flag, [initially, key]]) => {
    const entry = (isStandAlone() ? undefined : find(`${key}-embedded`)) ?? find(key);
    return [flag, entry ? entry.value : initially];
  });
  return Object.fromEntries(flags);
}

const initial = {
  configFeature: Object.fromEntries(
    Object.entries(switches).map(([flag, [initially]]) => [flag, initially]),
  ) as ConfigFeature,
  error: false,
};

type ConfigFeatureState = typeof initial;

export const ConfigFeatureTypes = {
  LOAD_CONFIG_FEATURE: '@configFeature/LOAD_CONFIG_FEATURE',
  LOAD_CONFIG_FEATURE_SUCCESS: '@configFeature/LOAD_CONFIG_FEATURE_SUCCESS',
  LOAD_CONFIG_FEATURE_FAILURE: '@configFeature/LOAD_CONFIG_FEATURE_FAILURE',
} as const;

export interface ConfigFeaturePayloads {
  '@configFeature/LOAD_CONFIG_FEATURE': { memberNumber: string };
  '@configFeature/LOAD_CONFIG_FEATURE_SUCCESS': { data: Features };
  '@configFeature/LOAD_CONFIG_FEATURE_FAILURE': undefined;
}

export const configFeatureReducer = reducerOf<ConfigFeatureState, ConfigFeaturePayloads>({
  '@configFeature/LOAD_CONFIG_FEATURE': () => ({}),
  '@configFeature/LOAD_CONFIG_FEATURE_SUCCESS': ({ data }) => ({
    error: false,
    configFeature: toFlags(data),
  }),
  '@configFeature/LOAD_CONFIG_FEATURE_FAILURE': () => ({ error: true }),
});

export const initialFeatures: ConfigFeatureState = initial;

const create = creatorOf<ConfigFeaturePayloads>();

export const loadConfigFeature = (memberNumber: string) =>
  create(ConfigFeatureTypes.LOAD_CONFIG_FEATURE)({ memberNumber });
export const loadConfigFeatureSuccess = (data: Features) =>
  create(ConfigFeatureTypes.LOAD_CONFIG_FEATURE_SUCCESS)({ data });
export const loadConfigFeatureFailure = () =>
  create(ConfigFeatureTypes.LOAD_CONFIG_FEATURE_FAILURE)(undefined);
