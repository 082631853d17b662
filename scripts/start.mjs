// Starts the local platform and the app: npm start [-- --edition=quarn]
import { spawn } from 'node:child_process';
import { createServer } from 'node:net';

const EDITIONS = ['tavlin', 'vimbo', 'myfernwise', 'quarn'];
/**
 * The first matching argument beats the EDITION variable, and "tavlin" applies when neither is
 * set. "--edition=" gives an empty string, which ?? keeps, so the check below rejects it.
 */
const option = process.argv.find((word) => word.startsWith('--edition='));
const edition = option?.split('=')[1] ?? process.env.EDITION ?? 'tavlin';
if (!EDITIONS.includes(edition)) {
  console.error(`There is no edition "${edition}". Choose one of: ${EDITIONS.join(', ')}.`);
  process.exit(1);
}

/**
 * Tries the port by listening on it. The answer waits for the close, so the port is free again
 * before a child process needs it.
 */
const isFree = (port) =>
  new Promise((resolve) => {
    const server = createServer();
    server.once('error', () => resolve(false));
    server.listen(port, () => server.close(() => resolve(true)));
  });
/**
 * Counts upward from the preferred port: with 8081 and 8082 taken, it gives 8083.
 */
async function findPort(first) {
  let port = first;
  while (!(await isFree(port))) port += 1;
  return port;
}

const appPort = await findPort(8081);
const platformPort = await findPort(4010);
/**
 * Later keys override the inherited environment. The local domain carries the port just found, so
 * app and platform still meet when 4010 was taken.
 */
const env = {
  ...process.env,
  EDITION: edition,
  EXPO_PUBLIC_EDITION: edition,
  EXPO_PUBLIC_ENVIRONMENT: 'local',
  EXPO_PUBLIC_LOCAL_DOMAIN: process.env.EXPO_PUBLIC_LOCAL_DOMAIN ?? `localhost:${platformPort}`,
  PLATFORM_PORT: String(platformPort),
  EXPO_NO_TELEMETRY: '1',
  EXPO_OFFLINE: '1',
};

/**
 * Only the app's process gets the terminal's input, so the two don't compete for key presses.
 */
const children = [
  spawn('node_modules/.bin/tsx', ['watch', '--clear-screen=false', 'server/main.ts'], {
    env,
    stdio: ['ignore', 'inherit', 'inherit'],
  }),
  spawn('node_modules/.bin/expo', ['start', '--port', String(appPort)], { env, stdio: 'inherit' }),
];
const stop = () => children.forEach((child) => child.kill());
// Neither process is left running alone: when one exits, the other is told to stop.
children.forEach((child) =>
  child.on('exit', (code) => {
    stop();
    process.exitCode = code ?? 0;
  }),
);
process.on('SIGINT', stop);
process.on('SIGTERM', stop);

const address = `http://localhost:${appPort}`;
// Asks every half second until the app answers with a success status; a refused connection counts
// as not up yet. The addresses are printed only after that.
for (;;) {
  const isUp = await fetch(address).then(
    (answer) => answer.ok,
    () => false,
  );
  if (isUp) break;
  await new Promise((resolve) => setTimeout(resolve, 500));
}
console.log(`
  Open      ${address}
  Sign in   demo@northwind.example   walkwell
  Mails     http://localhost:${platformPort}/outbox
`);
