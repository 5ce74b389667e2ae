export { LoginGuard } from './login/LoginGuard';
export { ZivoUseCase } from './login/ZivoUseCase';
