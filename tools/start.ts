/**
 * `npm start`: the local stage and the app beside it, in one terminal.
 * `npm start -- --network` opens the stage to phones in the same network, for an app built for the "workstation".
 */
import { spawn } from 'node:child_process';
import { listen, type Stage, startStage } from '../local-stage/stage.ts';

const address = 'http://localhost:4200';
let stage: Stage;

try {
  // Angular's server would ask for another port, here where it gets no answer.
  (await listen(4200, 'localhost', async () => {})).close();
  stage = await startStage({ network: process.argv.includes('--network') });
} catch (error) {
  console.error((error as Error).message);
  process.exit(1);
}

const app = spawn(process.execPath, ['node_modules/@angular/cli/bin/ng.js', 'serve'], {
  stdio: ['ignore', 'inherit', 'inherit'],
});
app.on('exit', (code) => process.exit(code ?? 0));
for (const signal of ['SIGINT', 'SIGTERM'] as const) {
  process.on(signal, () => app.kill(signal));
}

const waiting = setInterval(async () => {
  if (await fetch(address).catch(() => null)) {
    clearInterval(waiting);
    console.log(
      `\n  The app: ${address}\n  Sign in: press "Anmelden" and choose one of the users, there is no password.\n  Certificates to scan: ${stage.url}/stage/zertifikate\n`,
    );
  }
}, 500);
