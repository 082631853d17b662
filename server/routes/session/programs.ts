import type { FastifyRequest } from 'fastify';

import { EMPLOYEE_IDS } from '../../data/accounts';
import { PINS, type CompanyRecord } from '../../data/companies';
import { departmentsAt, departmentsOf, placesOf, withoutUnspecified } from '../../data/places';
import { notFound, Refusal } from '../../http';
import { sendPage } from '../../pages/html';
import type { Platform } from '../../platform';

type Params = Record<string, string>;

const AGREEMENTS: Record<string, (name: string) => string> = {
  terms: (name) =>
    `<h2>Terms of service</h2><p>${name} offers this programme to you at no cost.</p><p>Take part as much as you like, be kind to your colleagues, and keep your password to yourself.</p>`,
  privacy: (name) =>
    `<h2>Privacy policy</h2><p>${name} sees only figures about groups, never your own answers or activities.</p><p>You can leave, and take your data with you, whenever you like.</p>`,
  disclaimer: (name) =>
    `<p>The programme of ${name} does not replace a doctor's advice.</p><p>Talk to yours before you begin a new exercise or change what you eat.<br>Read more on the <a href="https://tavlinlabs.example/care">care page</a>.</p>`,
};

/** Where programmes live, how each is set up, and what their members choose from. */
export function registerPrograms({ api, directory, domainOf, login, page, world }: Platform): void {
  const environmentFor = (request: FastifyRequest) => ({
    TAVLIN_LOGIN_URL: `http://login.${domainOf(request)}/v1/`,
    TAVLIN_BASE_URL: `http://{subdomain}.${domainOf(request)}/v1/`,
  });
  directory('user/:environment/:hash', (request) => {
    if (!world.isFiled((request.params as Params).hash!)) throw notFound('user');
    return environmentFor(request);
  });
  directory('program/:environment/:name', (request) => {
    if (!world.findProgram((request.params as Params).name!)) throw notFound('program');
    return environmentFor(request);
  });
  // A corporate PIN is looked up without a programme's name.
  directory('program/:environment/', environmentFor);

  const find = (kind: string, id?: string): CompanyRecord => {
    const isPartner = kind === 'partners';
    const found = world.companies.find((program) =>
      isPartner
        ? !program.companyId && String(program.partnerId) === id
        : String(program.companyId) === id,
    );
    if (!found) throw notFound(kind);
    return found;
  };

  login('GET', 'companies', ({ query }) => {
    const { programName, pin } = query as { programName?: string; pin?: string };
    if (!programName && !pin) throw new Refusal(400, 'missing_field', '', 'programName or pin');
    const found = world.findProgram(pin ? (PINS[pin] ?? '') : programName!);
    if (!found) throw notFound('program');
    return world.present(found);
  });
  api('GET', 'companies/:id', ({ member, params }) => {
    const { id } = params as Params;
    if (String(member.companyId) !== id) throw new Refusal(403, 'forbidden', '', 'company');
    return world.present(find('companies', id));
  });
  api('GET', 'partner_retail/:id', ({ member, params }) => {
    const { id } = params as Params;
    if (String(member.partnerId) !== id) throw new Refusal(403, 'forbidden', '', 'partner');
    return world.present(find('partners', id));
  });

  for (const kind of ['companies', 'partners']) {
    login('GET', `${kind}/:id/locations`, ({ params, query }) => {
      const places = placesOf(find(kind, (params as Params).id));
      const { showUnspecified } = query as { showUnspecified?: string };
      return showUnspecified === '0' ? withoutUnspecified(places) : places;
    });
    login('GET', `${kind}/:id/agreements/:agreement`, ({ params }) => {
      const { id, agreement } = params as Params;
      const write = AGREEMENTS[agreement!];
      if (!write) throw notFound('agreement');
      return { content: write(find(kind, id).programName) };
    });
  }

  page('GET', 'legal/:agreement', ({ params }, reply) => {
    const write = AGREEMENTS[(params as Params).agreement!];
    if (!write) throw notFound('agreement');
    return sendPage(reply, 'The small print', write('Your employer'));
  });

  api('GET', 'companies/:id/departments', ({ params, query }) => {
    const companyId = Number(find('companies', (params as Params).id).companyId);
    const { location_id: locationId } = query as { location_id?: string };
    return locationId ? departmentsAt(companyId, Number(locationId)) : departmentsOf(companyId);
  });
  api('GET', 'companies/:id/regions', ({ params }) =>
    placesOf(find('companies', (params as Params).id))
      .countries.flatMap(({ regions }) => regions)
      .map(({ name }, index) => ({ id: index + 1, name })),
  );
  login('GET', 'companies/:id/employee_id/:employeeId', ({ params }) => {
    const { id, employeeId } = params as Params;
    const { configurations } = find('companies', id);
    const isKnown = configurations.isHRISEnabled && EMPLOYEE_IDS.includes(employeeId!);
    if (!isKnown) throw notFound('employee');
    return { employeeId };
  });
}
