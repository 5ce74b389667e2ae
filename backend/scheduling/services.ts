/*
 * Defines the catalogue of health services that stores offer by appointment, and turns its entries
 * into what the schema promises. The rows of table carry the descriptive data; healthServices adds
 * an id and a code to each by position, once, when the module loads. findService looks an entry up
 * by id, for booking among others, and toScheduleService maps an entry to the client's
 * ScheduleService. categories describes the service types, apart from the single services.
 */
import type { ScheduleService } from '../schema.generated.ts';

/**
 * These texts go to clients unchanged as ScheduleService.type, so the spelling 'vacine' is part of
 * the contract and must match wherever a type is compared.
 */
export type ServiceType = 'covid_test' | 'vacine' | 'rapid_test' | 'service' | 'combo';

export interface HealthService {
  /**
   * Position in the table plus one, as text; appointments and requests refer to it.
   */
  id: string;
  type: ServiceType;
  name: string;
  short: string;
  long: string;
  tags: string[];
  /**
   * How long a visit takes. toScheduleService leaves it out, as it does the price.
   */
  minutes: number;
  price: number;
  /** The share of stores that offer it */
  share: number;
  /**
   * Separate from id: findService compares ids and doesn't accept a code.
   */
  code: number;
  /**
   * Marks a service that is listed but reported as 'inactive'. Absent means active, and the type
   * doesn't allow false.
   */
  isInactive?: true;
  alert?: string;
  message?: string;
  /** Nobody has described it yet. */
  isBare?: true;
}

/**
 * Record over ServiceType makes the compiler ask for an entry here as soon as a new type is added.
 */
export const categories: Record<ServiceType, { name: string; description: string; color: string }> = {
  vacine: {
    name: 'Vacinas',
    description: 'Gripe, febre amarela e outras, com hora marcada.',
    color: '#D6EFE1',
  },
  rapid_test: {
    name: 'Testes rápidos',
    description: 'Dengue, gravidez, colesterol: o resultado sai na hora.',
    color: '#FBE3D0',
  },
  service: {
    name: 'Serviços farmacêuticos',
    description: 'Pressão, glicemia e aplicação de injetáveis.',
    color: '#D9E8FA',
  },
  covid_test: {
    name: 'Testes para COVID-19',
    description: 'Rápidos e seguros, sem sair do seu bairro.',
    color: '#E8DFF5',
  },
  combo: {
    name: 'Pacotes de serviços',
    description: 'Vários cuidados em uma só visita, por um preço menor.',
    color: '#FBEFC5',
  },
};

/**
 * Row order is meaningful: ids come from it, and the seeded appointments name '1', '5' and '11'. A
 * row put in the middle shifts the ids after it, so new ones belong at the end.
 */
const table: Omit<HealthService, 'id' | 'code'>[] = [
  {
    type: 'vacine',
    name: 'Gripe tetravalente',
    short: 'Protege contra quatro tipos do vírus da gripe.',
    long: 'Uma dose por ano, a partir dos 6 meses de idade. A proteção começa cerca de duas semanas depois. Quem está com febre deve esperar melhorar.',
    tags: ['Todo ano', 'A partir de 6 meses'],
    minutes: 20,
    price: 89.9,
    share: 0.9,
  },
  {
    type: 'vacine',
    name: 'Febre amarela',
    short: 'Dose única para quem vive em área de risco ou vai viajar.',
    long: 'Tome a vacina ao menos dez dias antes da viagem. Gestantes e pessoas com mais de 60 anos precisam de orientação médica.',
    tags: ['Dose única', 'Viagem'],
    minutes: 20,
    price: 149.9,
    share: 0.6,
    alert: 'Leve sua carteira de vacinação.',
    message: 'Para pessoas com mais de 60 anos é preciso apresentar a receita médica.',
  },
  {
    type: 'vacine',
    name: 'HPV nonavalente',
    short: 'Protege contra nove tipos do vírus HPV.',
    long: 'Duas ou três doses, conforme a idade. Indicada dos 9 aos 45 anos.',
    tags: ['9 a 45 anos'],
    minutes: 20,
    price: 899,
    share: 0.35,
  },
  {
    type: 'vacine',
    name: 'Herpes-zóster',
    short: 'Duas doses para quem tem mais de 50 anos.',
    long: 'A segunda dose é aplicada de dois a seis meses depois da primeira.',
    tags: ['A partir de 50 anos'],
    minutes: 20,
    price: 849,
    share: 0.3,
    isInactive: true,
  },
  {
    type: 'covid_test',
    name: 'Antígeno para COVID-19',
    short: 'Mostra se o vírus está ativo. Resultado em 15 minutos.',
    long: 'Indicado entre o primeiro e o sétimo dia de sintomas. A coleta é feita pelo nariz.',
    tags: ['Resultado em 15 minutos', 'Coleta nasal'],
    minutes: 20,
    price: 69.9,
    share: 0.8,
    message: 'O resultado não substitui a avaliação de um médico.',
  },
  {
    type: 'covid_test',
    name: 'Anticorpos para COVID-19',
    short: 'Mostra se você já teve contato com o vírus.',
    long: 'Indicado a partir do décimo dia depois dos sintomas. A coleta é uma gota de sangue do dedo.',
    tags: ['Gota de sangue'],
    minutes: 20,
    price: 79.9,
    share: 0.5,
    message: 'Quem tomou a vacina também pode ter resultado positivo.',
  },
  {
    type: 'rapid_test',
    name: 'Dengue NS1',
    short: 'Detecta a dengue desde o primeiro dia de febre.',
    long: 'Uma gota de sangue do dedo basta. Beba água antes de vir.',
    tags: ['Resultado em 20 minutos'],
    minutes: 20,
    price: 74.9,
    share: 0.8,
  },
  {
    type: 'rapid_test',
    name: 'Gravidez (Beta-hCG)',
    short: 'Exame de sangue com resultado na hora.',
    long: 'Pode ser feito a partir do primeiro dia de atraso menstrual.',
    tags: ['Sem jejum'],
    minutes: 20,
    price: 49.9,
    share: 0.8,
  },
  {
    type: 'rapid_test',
    name: 'Perfil lipídico',
    short: 'Colesterol total, HDL, LDL e triglicérides.',
    long: 'Venha em jejum de 12 horas e evite bebida alcoólica nos três dias anteriores.',
    tags: ['Jejum de 12 horas', 'Gota de sangue'],
    minutes: 40,
    price: 89.9,
    share: 0.5,
    alert: 'Este exame pede jejum de 12 horas.',
  },
  {
    type: 'rapid_test',
    name: 'Vitamina D',
    short: '',
    long: '',
    tags: [],
    minutes: 20,
    price: 99.9,
    share: 0.4,
    isBare: true,
  },
  {
    type: 'service',
    name: 'Aferição de pressão',
    short: 'Medida por um farmacêutico, com orientação.',
    long: 'Descanse cinco minutos antes e evite café e cigarro na última meia hora.',
    tags: ['5 minutos'],
    minutes: 20,
    price: 9.9,
    share: 1,
  },
  {
    type: 'service',
    name: 'Teste de glicemia',
    short: 'Açúcar no sangue, com ou sem jejum.',
    long: 'Uma gota de sangue do dedo. Conte ao farmacêutico quando foi a sua última refeição.',
    tags: ['5 minutos'],
    minutes: 20,
    price: 14.9,
    share: 1,
  },
  {
    type: 'service',
    name: 'Aplicação de injetáveis',
    short: 'Traga o medicamento e a receita.',
    long: 'Aplicamos medicamentos comprados em qualquer farmácia, com receita médica dentro da validade.',
    tags: ['Com receita'],
    minutes: 20,
    price: 24.9,
    share: 0.8,
  },
  {
    type: 'combo',
    name: 'Check-up do coração',
    short: 'Pressão, glicemia e perfil lipídico em uma visita.',
    long: 'Venha em jejum de 12 horas. Ao final, o farmacêutico explica os resultados com você.',
    tags: ['40 minutos', 'Jejum de 12 horas'],
    minutes: 40,
    price: 99.9,
    share: 0.5,
  },
  {
    type: 'combo',
    name: 'Cuidado com o diabetes',
    short: 'Glicemia, hemoglobina glicada e avaliação dos pés.',
    long: 'Para quem vive com diabetes e quer acompanhar de perto. Não precisa de jejum.',
    tags: ['40 minutos'],
    minutes: 40,
    price: 119.9,
    share: 0.5,
  },
];

/** The tests for COVID-19 have codes of their own. */
const covidCodes = [9999984, 9999981];

/**
 * indexOf works on the very objects of table, before the spread copies them. The two COVID-19 rows
 * find index 0 and 1 and take 9999984 and 9999981; other rows find -1, where covidCodes holds
 * nothing, and fall back: row 1 gets 9900001, row 7 gets 9900007.
 */
export const healthServices: HealthService[] = table.map((service, index) => ({
  ...service,
  id: String(index + 1),
  code:
    covidCodes[table.filter(({ type }) => type === 'covid_test').indexOf(service)] ?? 9_900_000 + index + 1,
}));

/**
 * Accepts an id as text or as a number: 11 and '11' find the same entry. undefined turns into the
 * text 'undefined', which matches nothing.
 */
export const findService = (id: unknown): HealthService | undefined =>
  healthServices.find(service => service.id === String(id));

/**
 * A share under 0.4 sets disableForeign: 0.35 does, exactly 0.4 doesn't. An undescribed service
 * keeps its empty description but gets null for serviceDetails, so clients have one thing to test
 * before they show details.
 */
export const toScheduleService = (service: HealthService): ScheduleService => ({
  id: service.id,
  name: service.name,
  description: service.short,
  type: service.type,
  active: service.isInactive ? 'inactive' : 'active',
  disableForeign: service.share < 0.4,
  code: service.code,
  serviceDetails: service.isBare
    ? null
    : {
        code: String(service.code),
        name: service.name,
        shortDescription: service.short,
        longDescription: service.long,
        tags: service.tags,
        alert: service.alert,
        message: service.message,
      },
});
