/*
 * Checks which language the app speaks at its first screen, after a sign-in and after a reload.
 * The script with the French texts is looked up in the exported folder when the module loads, so
 * the export has to exist by then. Blocking that script shows the fallback to English.
 */
import assert from 'node:assert/strict';
import { readdirSync, readFileSync } from 'node:fs';
import { after, before, test } from 'node:test';

import { APP_FOLDER, openPhone, openStage, type Stage } from './harness';
import { createMember, leaveApp, onScreen, openScreen, press, signIn, until } from './steps';

const SCRIPTS = `${APP_FOLDER}/_expo/static/js/web`;
/**
 * Found by a text it contains, so the lookup doesn't depend on the file's name.
 */
const FRENCH = readdirSync(SCRIPTS).find((name) =>
  readFileSync(`${SCRIPTS}/${name}`, 'utf8').includes('Se connecter'),
);

let stage: Stage;
before(async () => {
  stage = await openStage();
});
after(() => stage.close());

test('the first screen is in the language of the phone, or in English until that can be fetched', async () => {
  const { context, page, errors } = await openPhone(stage, { locale: 'fr-CA' });
  // What it says as it appears: it may not change afterwards.
  const says = async (text: RegExp) =>
    assert.match((await page.getByTestId('welcome:id/signin').textContent())!, text);
  await says(/^Se connecter/);

  await context.route(`**/${FRENCH}`, (route) => route.abort());
  await page.reload();
  await says(/^Log in/);
  // Takes the same pattern as the call to `route`, or the script would stay blocked.
  await context.unroute(`**/${FRENCH}`);
  await page.reload();
  await says(/^Se connecter/);
  assert.deepEqual(errors, []);
});

test("a member's own language comes with the sign-in, and is there at the next start", async () => {
  const member = await createMember(stage, { language: 'fr_CA' });
  const { page } = await openPhone(stage, { size: { width: 320, height: 568 } });
  await signIn(page, member);
  await page.getByTestId('tab:id/more').getByText('Plus').waitFor();
  await leaveApp(page);
  await page.reload();
  // Reads the tab as soon as it exists; a label that turned French later would fail here.
  assert.match((await page.getByTestId('tab:id/more').textContent())!, /Plus/);

  // Long words have room beside each other on a small phone, too.
  await openScreen(page, 'profileEditor');
  await press(page, 'profile:id/personal');
  await page.getByTestId('profile:id/weightLbs').waitFor();
  const titles = onScreen(page, 'Données physiques de base');
  await page.mouse.move(160, 300);
  // The title counts twice once the bar repeats the one in the page. The mouse has to be over the
  // page for the wheel to scroll it.
  await until('the title is in the bar', async () => {
    await page.mouse.wheel(0, 300);
    return (await titles.count()) === 2;
  });
  const title = (await titles.first().boundingBox())!;
  const save = (await onScreen(page, 'Enregistrer').boundingBox())!;
  assert.ok(title.x + title.width <= save.x, 'the title ends before the button');
});
