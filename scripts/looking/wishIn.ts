import { parseArgs } from 'node:util';
import type { Language } from '../../deployment/types';
import { deviceNames, type Os } from '../../e2e/devices';
import { ROUTES, type Route } from '../../src/app/routes';
import { ADDRESS } from '../devServer';
import { phoneNames } from './onPhones';
import type { Wish } from './wish';

const CHOICES = { os: ['ios', 'android'], language: ['zh', 'cn', 'english'] };
const DEFAULTS = { os: 'ios', language: 'english', letters: '100', out: '.cache/look' };

export const USAGE = `Takes pictures of the app, and names what doesn't fit:
  npm run look -- [Route] [--params '{"id":"7"}'] [--as mum@plumgrove.test] [--tap 'a text'] [--tap …]
  npm run look -- --script file.ts    whose default function is given (page, shot, app)
Without a route it takes the first screen, and without --as that is the sign-in.

Phones lay out and draw otherwise than browsers. This draws what they show:
  npm run look -- [Route] --phone ios|android    and the rest as above
  npm run look -- --phone ios --script file.ts    whose default function is given (phone, shot)

  --device      one or several, with commas between them; all when left out
                in a browser: ${deviceNames.join(',')}
                phones: ${phoneNames.join(',')}
  --os          ${CHOICES.os.join(', ')}: for which the browser says it is (${DEFAULTS.os})
  --language    ${CHOICES.language.join(', ')} (${DEFAULTS.language})
  --letters     how large it writes, in percent of the usual (${DEFAULTS.letters})
  --out         the folder for the pictures (${DEFAULTS.out})

The first time, the app takes a minute or more to make. The server that makes it stays at ${ADDRESS},
and makes anew only what has changed.`;

function oneOf<Word extends string>(all: readonly string[], word: string, what: string): Word {
  if (all.includes(word)) return word as Word;
  throw new Error(`There is no ${what} "${word}". It is one of ${all.join(', ')}.`);
}
function read(params: string): object {
  try {
    return JSON.parse(params);
  } catch {
    throw new Error(`--params takes JSON, like '{"id":"7"}', and got ${params}`);
  }
}

/** What the command line asks for; nothing when that is help. All of it is checked before anything starts. */
export function wishIn(args: string[]): Wish | undefined {
  const {
    values,
    positionals: [route],
  } = parseArgs({
    args,
    allowPositionals: true,
    options: {
      as: { type: 'string' },
      device: { type: 'string' },
      help: { type: 'boolean' },
      language: { type: 'string', default: DEFAULTS.language },
      letters: { type: 'string', default: DEFAULTS.letters },
      os: { type: 'string', default: DEFAULTS.os },
      out: { type: 'string', default: DEFAULTS.out },
      params: { type: 'string', default: '{}' },
      phone: { type: 'string' },
      script: { type: 'string' },
      tap: { type: 'string', multiple: true, default: [] },
    },
  });
  if (values.help) return undefined;
  const names: readonly string[] = values.phone ? phoneNames : deviceNames;
  const devices = values.device?.split(',') ?? names;
  return {
    devices: devices.map((name) => oneOf(names, name, 'device')),
    isOnPhone: values.phone !== undefined,
    os: oneOf<Os>(CHOICES.os, values.phone ?? values.os, 'system'),
    as: values.as,
    language: oneOf<Language>(CHOICES.language, values.language, 'language'),
    letters: Number(values.letters),
    route: route === undefined ? undefined : oneOf<Route>(Object.keys(ROUTES), route, 'route'),
    params: read(values.params),
    taps: values.tap,
    script: values.script,
    folder: values.out,
  };
}
