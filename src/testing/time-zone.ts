import { runInThisContext } from 'node:vm';

/** The test's own `process.env` is a copy; only the real one changes the clock. */
const environment = runInThisContext('process.env') as NodeJS.ProcessEnv;
const home = environment.TZ;
afterEach(() => {
  if (home === undefined) delete environment.TZ;
  else environment.TZ = home;
});

/** Takes the phone to "Pacific/Auckland", say, until the test ends. */
export function travelTo(zone: string) {
  environment.TZ = zone;
}
