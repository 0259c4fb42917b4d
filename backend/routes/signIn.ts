import { randomUUID } from 'node:crypto';
import type { AccountCheck } from '../../app/core/records';
import { testTokenOf } from '../../app/platform/browser';
import { type Fields, type Routes, refuse, textOf, type Visit } from '../http';
import { acceptInvitation, comeBack, invitationOf, newMember } from '../rules/members';
import { find, type Member, type State } from '../state';

/** The code that every mail of the local back-end would carry. */
export const emailCode = () => process.env.EMAIL_CODE || '123456';

export const emailOf = (value: unknown) => textOf(value).trim().toLowerCase();
export const byEmail = ({ members }: State, email: unknown) =>
  members.find((member) => member.email && member.email === emailOf(email));
const byNetwork = ({ members }: State, network: unknown, id: unknown) =>
  members.find(({ networks }) =>
    networks.some((one) => one.network === network && one.id === textOf(id)),
  );

function check({ state, query }: Visit): AccountCheck {
  const { network, network_id: id, email } = query;
  const known = byEmail(state, email);
  const own = network === 'password' ? known : byNetwork(state, network, id);
  const hasPassword = Boolean(known?.password);
  const matches = network === 'password' ? hasPassword : Boolean(own);
  return {
    allowed: true,
    exists: Boolean(known ?? own),
    active: Boolean(known ?? own),
    matches,
    ...(known &&
      !matches && {
        hint: {
          title: 'Ya tienes una cuenta',
          body: hasPassword
            ? 'Entra con tu correo y tu contraseña.'
            : `Entra con tu cuenta de ${known.networks[0]?.network}.`,
          action: 'Entendido',
        },
      }),
  };
}

/** Refusals are a 400, as a 401 would sign the application out. */
function memberOfGrant(state: State, { grant_type, username, password, ...rest }: Fields): Member {
  if (grant_type === 'password') {
    const member = byEmail(state, username);
    if (member?.password && member.password === password) return member;
    return refuse(400, { error: 'invalid_grant', hint: 'El correo o la contraseña no coinciden.' });
  }
  if (rest.network === 'public') {
    return newMember(state, { fullname: 'Invitado', anonymous: true, emailConfirmed: true });
  }
  // Others may know a member's id at a network. Whose the token is, the network would tell.
  const isProven = rest.network_token === testTokenOf(textOf(rest.access_token));
  return (
    (isProven && byNetwork(state, rest.network, rest.access_token)) ||
    refuse(400, { error: 'invalid_grant', hint: 'No hay ninguna cuenta con estos datos.' })
  );
}

/** The fields that a form has to mend, each with its messages. */
function faultsOf(state: State, { name, email, password }: Fields) {
  const address = textOf(email).trim();
  const faults = {
    name: !textOf(name).trim() && 'El nombre es obligatorio.',
    email: !/^\S+@\S+\.\S+$/.test(address)
      ? 'El correo electrónico no es válido.'
      : byEmail(state, address) && 'Ya hay una cuenta con este correo electrónico.',
    password: textOf(password).length < 6 && 'La contraseña necesita al menos 6 caracteres.',
  };
  return Object.fromEntries(
    Object.entries(faults).flatMap(([field, fault]) => (fault ? [[field, [fault]]] : [])),
  );
}

function signUp(state: State, body: Fields, known: Partial<Member>) {
  const member = newMember(state, {
    fullname: textOf(body.name, 250).trim() || 'Nuevo miembro',
    email: emailOf(body.email),
    ...known,
  });
  const { host, group } = invitationOf(state, body.invite_code);
  if (host || group) acceptInvitation(state, member, body.invite_code);
}

const noSuchAccount = { email: ['No hay ninguna cuenta con este correo electrónico.'] };

export const signInRoutes: Routes<Visit> = {
  'GET /api/auth/account/check': check,
  'POST /oauth/token': ({ state, body }) => {
    const member = memberOfGrant(state, body);
    comeBack(state, member);
    const access_token = randomUUID();
    state.tokens.set(access_token, member.id);
    return { token_type: 'Bearer', expires_in: 31_536_000, access_token };
  },
  'POST /api/auth/signup': ({ state, body }) => {
    const { network, network_id, avatar } = body;
    if (!network || !network_id || byNetwork(state, network, network_id)) refuse(422);
    if (byEmail(state, body.email)) refuse(422);
    signUp(state, body, {
      emailConfirmed: true,
      networks: [{ network: textOf(network), id: textOf(network_id) }],
      picture: /^https:\/\//.test(textOf(avatar)) ? textOf(avatar) : undefined,
    });
  },
  'POST /api/auth/manual-signup': ({ state, body }) => {
    const faults = faultsOf(state, body);
    if (Object.keys(faults).length) refuse(422, faults);
    signUp(state, body, { password: textOf(body.password) });
  },
  'POST /api/auth/validate-password': ({ state, body }) => {
    if (!byEmail(state, body.email)?.password) refuse(422, noSuchAccount);
  },
  'POST /api/auth/confirm-password': ({ state, body }) => {
    const member = byEmail(state, body.email) ?? refuse(422, noSuchAccount);
    if (body.confirmationCode !== emailCode() || !textOf(body.fieldValue)) refuse(400);
    Object.assign(member, { password: textOf(body.fieldValue), emailConfirmed: true });
  },
  'GET /api/invite-code/:code/check': ({ state, params }) => {
    const { host, group } = invitationOf(state, params.code);
    if (!host && !group) refuse(404);
    return group && { group: { id: group.id, name: group.name } };
  },
};

/** Who the token of a call belongs to. */
export function memberOfToken(state: State, authorization = ''): Member {
  const id = state.tokens.get(authorization.replace(/^Bearer /, ''));
  return id ? find(state.members, id) : refuse(401, { error: 'unauthenticated' });
}
