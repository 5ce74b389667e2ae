/*
 * Looks up the Portuguese texts that the prescription controllers pass to their observers, by key,
 * in a fixed map.
 */
import type { PrescriptionMessagesRepository } from '../../contracts';

/**
 * The keys are plain strings in the controllers as well, so the compiler won't notice one renamed
 * on one side only.
 */
const messages = new Map([
  ['PHOTO_TAKEN', 'Foto tirada.'],
  ['IMAGE_CHOSEN', 'Imagem escolhida.'],
  ['IMAGE_TOO_LARGE', 'Imagem deve ter no máximo 5MB.'],
  ['REGISTRATION_UNKNOWN_ERROR', 'Não foi possível anexar sua receita.'],
  ['CAMERA_UNAVAILABLE', 'Não foi possível abrir a câmera.'],
  ['CAMERA_PERMISSION_UNSATISFIED', 'Verifique as permissões para utilizar a câmera.'],
  ['CAMERA_UNKNOWN_ERROR', 'Não foi possível obter o arquivo da receita.'],
  ['FILESYSTEM_PERMISSION_UNSATISFIED', 'Não foi possível abrir a galeria.'],
  ['GALLERY_UNKNOWN_ERROR', 'Não foi possível obter o arquivo da receita.'],
  ['GALLERY_WITHOUT_FILE_SELECTED', 'Nenhum arquivo selecionado.'],
  ['PATIENT_NAME_INVALID', 'Nome é obrigatório.'],
  ['PATIENT_SEX_INVALID', 'Informe um sexo biológico.'],
  ['PATIENT_BIRTHDATE_INVALID', 'Data do nascimento é obrigtória.'],
  ['PRESCRIPTION_DELETED', ''],
  ['DELETION_ERROR', 'Não foi possível deletar o arquivo.'],
  ['PRESCRIPTIONS_LOAD_ERROR', 'Não foi possível recuperar as receitas salvas.'],
]);

export class PrescriptionMessagesRepositoryImpl implements PrescriptionMessagesRepository {
  get(key: string): string {
    // An unknown key comes back as it is, so callers get a string in every case, but the customer
    // might then read the key.
    return messages.get(key) ?? key;
  }
}
