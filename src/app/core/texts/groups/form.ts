import { formatOptional } from '../formatOptional';
import { PASSOWRD_MAX_LENGTH, PASSOWRD_MIN_LENGTH } from '../limits';

const passwordLength = {
  min: `Use pelo menos ${PASSOWRD_MIN_LENGTH} caracteres`,
  max: `Use no máximo ${PASSOWRD_MAX_LENGTH} caracteres`,
};

const address = {
  name: {
    label: 'Nome do endereço',
    placeholder: 'Ex.: Casa',
    required: 'Dê um nome ao endereço',
  },
  zipCode: {
    title: 'Qual é o CEP da entrega?',
    label: 'CEP',
    tag: 'CEP',
    placeholder: '00000-000',
    description: 'Digite os 8 números do CEP',
    helper: 'Digite os 8 números do CEP',
    unknownZipCode: 'Não sei meu CEP',
    required: 'Digite o CEP',
    pattern: 'CEP incompleto',
    invalid: 'CEP inválido',
    error: {
      incomplete: 'CEP incompleto',
      verify: 'Este CEP não existe. Confira os números.',
      nowhere: 'Ainda não entregamos neste CEP.',
      failed: 'Não conseguimos consultar este CEP.',
    },
  },
  street: {
    label: 'Rua',
    placeholder: 'Ex.: Rua das Flores',
    required: 'Digite a rua',
    max: 'Use no máximo 80 caracteres',
  },
  number: { label: 'Número', placeholder: 'Ex.: 123', required: 'Digite o número' },
  complement: { label: formatOptional('Complemento'), placeholder: 'Ex.: apto 42' },
  district: {
    label: 'Bairro',
    placeholder: 'Ex.: Centro',
    required: 'Digite o bairro',
    max: 'Use no máximo 30 caracteres',
    hasDistrict: 'Bairro inválido',
  },
  city: {
    label: 'Cidade',
    placeholder: 'Ex.: São Paulo',
    required: 'Digite a cidade',
    max: 'Use no máximo 30 caracteres',
    hasNumber: 'A cidade não pode ter números',
  },
  state: { label: 'Estado', required: 'Escolha o estado' },
  phone: {
    label: 'Telefone para contato',
    placeholder: '(99) 99999-9999',
    required: 'Digite o telefone',
    pattern: 'Telefone inválido',
  },
  isDefault: { label: 'Usar como endereço principal' },
  isSubscription: { label: 'Usar nesta assinatura' },
  toolTip: {
    title: 'Edite seu endereço aqui',
    description: 'Para corrigir um endereço, toque em',
    close: 'Entendi',
  },
  bottomsheet: {
    exitWithoutSaving: 'Sair sem salvar?',
    exit: 'As alterações que você fez neste endereço serão perdidas.',
    continue: 'Continuar editando',
    doExitWithoutSaving: 'Sair sem salvar',
  },
};

const creditCard = {
  number: {
    label: 'Número do cartão',
    placeholder: '0000 0000 0000 0000',
    required: 'Digite o número do cartão',
    pattern: 'Número de cartão inválido',
  },
  ownerName: {
    label: 'Nome impresso no cartão',
    placeholder: 'Como está no cartão',
    required: 'Digite o nome impresso no cartão',
  },
  expiration: {
    label: 'Validade',
    placeholder: 'mm/aaaa',
    required: 'Digite a validade',
    pattern: 'Validade inválida',
    externalError: { message: 'Confira a validade do cartão e tente novamente.' },
  },
  code: {
    label: 'Código de segurança',
    placeholder: 'CVV',
    required: 'Digite o código de segurança',
    min: 'O código tem 3 números',
    max: 'O código tem 3 números',
    minInternational: 'O código tem 4 números',
    maxInternational: 'O código tem 4 números',
  },
  isDefault: { value: 'Usar como cartão principal' },
  save: {
    value: 'Salvar cartão para as próximas compras',
    required: 'A assinatura é paga com um cartão salvo',
  },
  installments: { label: 'Parcelas', required: 'Escolha o número de parcelas' },
};

const reminder = {
  requestPermission: 'Para receber seus lembretes, ative as notificações nos ajustes do aparelho.',
  startDate: { label: 'Início do tratamento', description: 'Em que dia você começa a tomar?' },
  dosage: {
    label: 'Quantidade',
    placeholder: 'Ex.: 1',
    required: 'Digite a quantidade',
  },
  aspect: { label: 'Unidade', placeholder: 'unidades', required: 'Escolha a unidade' },
  interval: { label: 'A cada', placeholder: 'Ex.: 8', required: 'Digite o intervalo' },
  intervalType: { label: 'Horas ou dias', required: 'Escolha horas ou dias' },
  startHour: { label: 'Hora da primeira dose', required: 'Escolha a hora' },
  remindMeToTake: {
    label: 'Lembrar de tomar',
    description: 'Avisamos na hora de cada dose.',
  },
  remindMeToBuy: {
    label: 'Lembrar de comprar',
    description: 'Avisamos antes de o medicamento acabar. ',
    link: 'Ver data da recompra',
  },
};

export const form = {
  address,
  creditCard,
  reminder,
  name: {
    label: 'Nome completo',
    placeholder: 'Digite seu nome e sobrenome',
    required: 'Digite o nome completo',
    pattern: 'Digite nome e sobrenome',
    forbiddenCharacters: 'Use apenas letras',
  },
  email: {
    label: 'E-mail',
    placeholder: 'nome@exemplo.com',
    required: 'Digite o e-mail',
    pattern: 'E-mail inválido',
  },
  cpf: {
    label: 'CPF',
    placeholder: '000.000.000-00',
    required: 'Digite o CPF',
    pattern: 'CPF inválido',
  },
  phoneMobile: {
    label: 'Celular',
    placeholder: '(99) 99999-9999',
    required: 'Digite o celular',
    pattern: 'Celular inválido',
    updated: 'Celular atualizado!',
  },
  phoneResidential: {
    label: formatOptional('Telefone fixo'),
    placeholder: '(99) 9999-9999',
    pattern: 'Telefone inválido',
  },
  birthdate: { label: formatOptional('Data de nascimento'), pattern: 'Data inválida' },
  gender: {
    label: formatOptional('Gênero'),
    female: 'Feminino',
    male: 'Masculino',
    required: 'Escolha uma opção',
  },
  password: { required: 'Digite a senha', repeatPassword: 'Repita a senha' },
  passwordOld: {
    ...passwordLength,
    label: 'Senha atual',
    placeholder: 'Digite sua senha atual',
    required: 'Digite sua senha atual',
  },
  passwordNew: {
    ...passwordLength,
    label: 'Nova senha',
    confirm: 'Repita a nova senha',
    placeholder: 'Digite a nova senha',
    required: 'Digite a nova senha',
    repeatPassword: 'As senhas não são iguais',
  },
  schedule: {
    date: { label: 'Data', required: 'Escolha a data' },
    hour: { label: 'Horário', required: 'Escolha o horário' },
  },
  doctorBoardType: { label: 'Conselho', required: 'Escolha o conselho' },
  doctorCrm: { label: 'CRM', placeholder: 'Número do CRM', required: 'Digite o CRM' },
  doctorCro: { label: 'CRO', placeholder: 'Número do CRO', required: 'Digite o CRO' },
  doctorState: { label: 'Estado do conselho', required: 'Escolha o estado' },
  doctorName: {
    label: 'Nome do profissional',
    placeholder: 'Nome completo',
    required: 'Digite o nome do profissional',
  },
  pbmTerms: {
    acceptPbmTerms: 'Quero participar do programa de descontos',
    required: 'Para continuar, aceite participar do programa',
    acceptPhoneContact: 'Aceito receber contato por telefone',
    acceptSmsContact: 'Aceito receber contato por SMS',
    requiredLgpdVMS: 'Aceite o contato por SMS para continuar',
    acceptEmailContact: 'Aceito receber contato por e-mail',
    acceptMailContact: 'Aceito receber contato por correspondência',
  },
};
