import { Refusal } from '../../http';
import type { Platform } from '../../platform';

/** What a company has switched on for its members. */
export function registerCompany({ route }: Platform): void {
  const checkOwn = (companyId: number | null, id?: string) => {
    if (String(companyId) !== id) throw new Refusal(403, 'forbidden', '', 'company');
  };
  route('GET', 'companies/:id/features', ({ world, member }, { params }) => {
    checkOwn(member.companyId, params.id);
    const enabled = world.companyOf(member).hasPreferredNames !== false;
    return [{ slug: 'preferred_name_enable', enabled }];
  });
  route('GET', 'tasks/company_tasks/:id', ({ member }, { params }) => {
    checkOwn(member.companyId, params.id);
    return [];
  });
}
