// Scrolling down the home feed, from the cards on top past a hundred and fifty posts.
import { openPhone, openStage } from '../../e2e/harness';
import { createMember, signIn } from '../../e2e/steps';

import { printFrames, slowDown } from './frames';

const POSTS = 150;
const TEXT = 'A walk by the river before work, and the whole day feels lighter. Who comes along? ';

async function main(): Promise<void> {
  const stage = await openStage('dist/web');
  const author = await createMember(stage);
  for (let index = 1; index <= POSTS; index += 1) {
    // Post 7 gets the text four times and `comments: 2`. Both values together repeat only every 20
    // posts, so neighbouring posts differ in length.
    const post = { text: `${index}. ${TEXT.repeat(1 + (index % 4))}`, comments: index % 5 };
    await stage.control('POST', `members/${author.userId}/posts`, post);
  }
  const { page } = await openPhone(stage);
  let pages = 0;
  // Listening starts before the sign-in, so that pages requested during it count, too.
  page.on('request', (request) => {
    if (request.url().includes('/stream_items?')) pages += 1;
  });
  await signIn(page);
  const list = page.getByTestId('feed:id/list');
  await list.waitFor();
  await page.waitForTimeout(3000);
  // Slowed only now: signing in and the first load run at full speed.
  await slowDown(page);
  // 120 moves of 0.8 windows cover up to 96 window heights, in about 48 seconds.
  const moves = { axis: 'top', times: 120, share: 0.8, pause: 400 } as const;
  await printFrames(`Scrolling over the cards and ${POSTS} posts`, list, moves);
  console.log(`Pages of posts loaded on the way: ${pages}`);
  await stage.close();
}

void main();
