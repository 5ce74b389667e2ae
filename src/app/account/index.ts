export { LoginGuard } from './login/LoginGuard';
export { openLogin } from './login/openLogin';
export { AzureAdB2cNavigation, loginPage } from './login/pages';
export { ZivoUseCase } from './login/ZivoUseCase';
export { AccountNavigation, moreMenuTab } from './pages';
