import type { Office } from '../office.ts';
import { openPackages } from './packages.ts';

export function openLeads(office: Pick<Office, 'account' | 'customers'>) {
  return { packages: openPackages(office) };
}
