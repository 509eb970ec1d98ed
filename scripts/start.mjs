import { createSocket } from 'node:dgram';
import { createRequire } from 'node:module';
import { ensurePackages, stop } from './packages.mjs';
import { buildPage } from './page.mjs';
import { freePort, start } from './processes.mjs';

await ensurePackages();
const network = await networkAddress();
const cloudPort = await freePort(4810);
const appPort = await freePort(8081);
const address = `http://localhost:${appPort}`;

console.log('Starting the local cloud and the app…');
show(start('cloud', ['--port', cloudPort]), 'local cloud', () => true);
show(
  start('expo', ['start', '--offline', '--port', appPort], {
    // A phone finds the cloud by this address, too.
    EXPO_PUBLIC_CLOUD: `${network ?? 'localhost'}:${cloudPort}`,
    EXPO_NO_TYPESCRIPT_SETUP: '1',
  }),
  'development server',
  (text) => /failed|error/i.test(text) && !text.includes('WARN'),
);

const fault = await buildPage(address);
if (fault) console.error(`\n${fault}\n\nThe app can't be built yet. Mend this, then load the page anew.`);
console.log(`\nOpen ${address} in a browser. Sign in as mum@plumgrove.test with the password plum1234.`);
if (network) {
  const { default: code } = await import('qrcode-terminal');
  const expo = createRequire(import.meta.url)('expo/package.json');
  const [sdk] = expo.version.split('.');
  console.log('On a phone in the same network, point the camera at this:\n');
  code.generate(`http://${network}:${appPort}`, { small: true }, console.log);
  console.log(`The Expo Go app for SDK ${sdk} opens exp://${network}:${appPort}`);
}
console.log('Ctrl-C ends everything.');

/** Passes on what matters of a server's output, and the rest when the server ends by itself. */
function show(server, name, matters) {
  let unsaid = '';
  for (const stream of [server.stdout, server.stderr]) {
    stream.setEncoding('utf8').on('data', (text) => {
      if (matters(text)) process.stdout.write(text);
      else unsaid += text;
    });
  }
  server.once('close', () => stop(`${unsaid}\nThe ${name} has ended: the reason stands above.`));
}

/** This machine's address in the local network. Connecting a datagram socket sends nothing. */
function networkAddress() {
  return new Promise((found) => {
    const socket = createSocket('udp4');
    const tell = (address) => {
      socket.close();
      found(address);
    };
    // A callback would be called without a network, too.
    socket.once('error', () => tell(undefined)).once('connect', () => tell(socket.address().address));
    socket.connect(9, '192.0.2.1');
  });
}
