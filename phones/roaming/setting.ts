import type { Os } from '../../e2e/devices';
import { type Device, devices, type Way } from '../held';
import { Chance } from './Chance';

/** Who has the device, and who is signed in there: on a new one nobody. */
const COMPANIES = {
  'a child alone': ['mei', 'lok', 'kit', 'yan', 'mum@plumgrove.test', '13800000001'],
  'a parent': [
    ...['mum@plumgrove.test', 'dad@plumgrove.test', 'family@plumgrove.test', 'lin@plumgrove.test'],
    ...['mei', 'lok', 'kit', 'yan', 'firstday', '13800000001', 'verify@plumgrove.test', undefined],
  ],
  'a teacher': ['teacher@plumgrove.test'],
};
type Company = keyof typeof COMPANIES;
const companies = Object.keys(COMPANIES) as Company[];
const systems: Os[] = ['ios', 'android'];

export interface Setting {
  seed: number;
  os: Os;
  company: Company;
  as?: string;
  device: Device;
  way: Way;
}
/** What a seed stands for. Six in a row have everybody on both systems. */
export function settingOf(seed: number): Setting {
  const chance = new Chance(seed);
  const company = companies[Math.floor(seed / systems.length) % companies.length] as Company;
  return {
    seed,
    os: systems[seed % systems.length] as Os,
    company,
    as: chance.oneOf(COMPANIES[company]),
    device: chance.oneOf(devices),
    way: chance.oneOf(['upright', 'across']),
  };
}
export const written = ({ seed, os, company, as = 'nobody', device, way }: Setting): string =>
  `seed ${seed}: ${company} (${as}) on ${os}, ${device} ${way}`;
