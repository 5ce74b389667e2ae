import { findProgramme } from '../data/programmes.ts';
import type { Call, Route } from '../http/Route.ts';
import { escapeHtml, htmlPage } from './htmlPage.ts';

const notFound = () => new Response('', { status: 404 });

/** The programme, and the member key of the CPF that came with the form. */
async function readForm({ parameters, request }: Call) {
  const programme = findProgramme(Number(parameters.id));
  const cpf = new URLSearchParams(await request.text()).get('cpf')?.replace(/\D/g, '');
  return programme && cpf ? { programme, key: `${programme.id} ${cpf}` } : undefined;
}

/** The laboratories' own sites, where customers sign up to a programme or accept its terms. */
export const programmeRoutes: Route[] = [
  {
    method: 'GET',
    path: '/programmes/:id/sign-up',
    answer({ parameters }) {
      const programme = findProgramme(Number(parameters.id));
      if (!programme) return notFound();
      return htmlPage(
        programme.name,
        `<h1>Cadastro no programa ${programme.name}</h1><form method="post"><label>CPF <input name="cpf" inputmode="numeric" required></label><button class="main">Cadastrar</button></form>`,
      );
    },
  },
  {
    method: 'POST',
    path: '/programmes/:id/sign-up',
    async answer(call) {
      const form = await readForm(call);
      if (!form) return notFound();
      call.state.programmeMembers.add(form.key);
      return htmlPage(
        form.programme.name,
        '<h1>Cadastro feito!</h1><p>Volte ao aplicativo e ative o desconto.</p>',
      );
    },
  },
  {
    method: 'GET',
    path: '/programmes/:id/terms',
    answer({ parameters, url }) {
      const programme = findProgramme(Number(parameters.id));
      if (!programme) return notFound();
      const cpf = escapeHtml(url.searchParams.get('cpf') ?? '');
      return htmlPage(
        programme.name,
        `<h1>Termos do programa ${programme.name}</h1><p>O laboratório usa seus dados só para conceder o desconto.</p><form method="post"><input type="hidden" name="cpf" value="${cpf}"><button class="main">Aceitar</button></form>`,
      );
    },
  },
  {
    method: 'POST',
    path: '/programmes/:id/terms',
    async answer(call) {
      const form = await readForm(call);
      if (!form) return notFound();
      call.state.programmeTerms.add(form.key);
      return htmlPage(
        form.programme.name,
        '<h1>Termos aceitos!</h1><p>Volte ao aplicativo e ative o desconto.</p>',
      );
    },
  },
];
