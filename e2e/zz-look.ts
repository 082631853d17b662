// temporary
import { openPhone, openStage } from './harness';
import { signIn, deliver } from './steps';
async function run() {
  const [out, locale, os, ...words] = process.argv.slice(2);
  const stage = await openStage();
  const { page, errors } = await openPhone(stage, { locale: locale!, path: os === 'android' ? '/?os=android' : '/' });
  page.on('console', (m) => { if (m.type() === 'error' || m.type()==='warning') console.log(`[${m.type()}] ${m.text().slice(0, 400)}`); });
  let n = 0;
  const shot = async () => page.screenshot({ path: `${out}-${n++}.png` });
  try {
    if (locale !== 'en-CA') {
      const member = await stage.control<any>('POST', 'members', { language: locale!.replace('-', '_') });
      await stage.control('POST', `members/${member.userId}/challenges`, { name: 'Lunch & <b>walk</b> club of the whole company and its friends', instruction: 'Marcher tous les midis &amp; parler<br/>ensemble', type: 'competition', counts: [{ activity: 'Walking' }], share: 5, invitedBy: 1, isMember: false, bonusPoints: 50 });
      await stage.control('POST', `members/${member.userId}/challenges`, { name: 'Mon défi', type: 'goal', counts: [{ activity: 'Walking', unit: 'steps', quantity: 8000 }], share: 5 });
      await signIn(page, member);
    } else await signIn(page);
    await page.waitForTimeout(800);
    for (const word of words) {
      if (word.startsWith('link:')) await deliver(page, 'tavlinlabs://' + word.slice(5));
      else if (word.startsWith('#')) await page.getByTestId(word.slice(1)).last().click();
      else if (word.startsWith('scroll:')) { await page.mouse.move(190, 500); await page.mouse.wheel(0, Number(word.slice(7))); }
      else if (word.startsWith('fault:')) await stage.control('POST', 'faults', JSON.parse(word.slice(6)));
      else if (word.startsWith('type:')) await page.keyboard.type(word.slice(5));
      else if (word === 'back') await page.keyboard.press('Escape');
      else if (word === 'shot') { await shot(); continue; }
      else if (word.startsWith('wait:')) await page.waitForTimeout(Number(word.slice(5)));
      else if (word.startsWith('first:')) await page.getByText(word.slice(6), { exact: true }).first().click({ timeout: 5000, force: true });
      else await page.getByText(word, { exact: true }).last().click({ timeout: 5000 });
      await page.waitForTimeout(900);
    }
  } catch (e) { console.log(String(e).slice(0, 600)); }
  finally { await shot(); if (errors.length) console.log('ERRORS', errors.join('\n')); await stage.close(); }
}
void run();
