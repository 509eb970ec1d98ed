/*
 * Runs the cloud as a program on the port given, or the next free one, printing its log.
 */
import { parseArgs } from 'node:util';
import { createCloud } from '.';

const { values } = parseArgs({
  options: { port: { type: 'string', default: '4810' }, address: { type: 'string' } },
});
const print = (line: string) => process.stdout.write(`${line}\n`);

const cloud = createCloud({ address: values.address, log: print });
cloud.listen(Number(values.port)).then(({ address }) => print(`Cloud on http://${address}`));

// Exits after close has resolved, so the port and the workshop are shut first.
for (const signal of ['SIGINT', 'SIGTERM'] as const)
  process.on(signal, () => cloud.close().then(() => process.exit(0)));
