import { formatOptional } from '../formatOptional';
import { PASSOWRD_MAX_LENGTH, PASSOWRD_MIN_LENGTH } from '../limits';
import { addressFields } from './address';
import { creditCardFields } from './payment';
import { reminderFields } from './reminders';

const passwordLength = {
  min: `Use pelo menos ${PASSOWRD_MIN_LENGTH} caracteres`,
  max: `Use no máximo ${PASSOWRD_MAX_LENGTH} caracteres`,
};

/** The fields of forms. */
export const form = {
  date: 'DD/MM/AAAA',
  address: addressFields,
  creditCard: creditCardFields,
  reminder: reminderFields,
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
    repeatPassword: 'Digite a mesma senha nos dois campos',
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
