// Takes a screenshot of a screen of the exported app, signed in or out:
//   npx tsx scripts/look.ts OUT.png [--in] [--path=/…] [--size=320x568] [--locale=fr-CA] [press …]
// Each further word is pressed in turn: a text, or a test id written "#signin:id/continue";
// "id=text" types into the field with that test id.
import { openPhone, openStage } from '../e2e/harness';
import { signIn } from '../e2e/steps';

const [out = 'look.png', ...words] = process.argv.slice(2);
const option = (name: string) =>
  words.find((word) => word.startsWith(`--${name}=`))?.slice(name.length + 3);

async function look(): Promise<void> {
  const stage = await openStage();
  const [width, height] = (option('size') ?? '390x844').split('x').map(Number);
  const { page, errors } = await openPhone(stage, {
    path: option('path') ?? '/',
    locale: option('locale') ?? 'en-CA',
    size: { width: width!, height: height! },
  });
  page.on('console', (message) => console.log(`[${message.type()}] ${message.text()}`));
  try {
    if (words.includes('--in')) await signIn(page);
    for (const word of words.filter((one) => !one.startsWith('--'))) {
      const [id, text] = word.split('=');
      if (text !== undefined) await page.getByTestId(id!).fill(text);
      else if (word.startsWith('#')) await page.getByTestId(word.slice(1)).click();
      else await page.getByText(word, { exact: true }).last().click();
      await page.waitForTimeout(500);
    }
    await page.waitForTimeout(700);
  } finally {
    await page.screenshot({ path: out });
    if (errors.length) console.log(errors.join('\n'));
    await stage.close();
  }
}

void look();
