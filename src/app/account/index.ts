export { LoginGuard } from './login/LoginGuard';
export { openLogin } from './login/openLogin';
export { ZivoUseCase } from './login/ZivoUseCase';
