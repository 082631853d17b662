/*
 * Expands a compact table, one challenge per line, into full challenge plans while the module
 * loads. Each line is cut into five fields, and the third decides what sort of challenge it
 * becomes: a number at its end makes a weekly goal, no number makes a competition over the whole
 * time.
 */
import type { ChallengePlan } from './challenges';

// Name | what it asks | an activity and, for a shared goal, how much of it a week | first day, length | picture
const LINES = `
Stairs, not lift | First to a thousand floors | Stair climbing | -9 40 | city
Weekend hikers | Two hours outside every week | Hiking 120 | -8 35 | hills
Vegetable week | Twenty portions, soup counts | Vegetables 20 | -5 21 | harvest
Course à pied du jeudi | Courir 40 minutes par semaine | Running 40 | -4 28 | sunrise
Sketch & stretch | Ten minutes of stretching before the stand-up | Stretching 50 | -3 21 | lake
The long way home | Most minutes on a bicycle | Cycling | -3 30 | road
Strong backs | Whoever lifts most often | Weight training | -2 28 | city
Plage ou piscine | Nager 60 minutes par semaine | Swimming 60 | -2 42 | sea
Early risers | Seven hours of sleep, seven nights | Sleep 49 | -1 28 | night
Yoga in room 4 | An hour a week, mats are there | Yoga 60 | 0 28 | lake
Fruit bowl | Fourteen pieces a week, and share the mango | Fruit 14 | 0 21 | harvest
Quiet quarter hour | Most minutes of meditation | Meditation | 1 21 | lake
Kitchen club | Cook at home four times a week | Home-cooked meal 4 | 1 28 | harvest
Book before bed | An hour and a half of reading every week | Reading 90 | 2 30 | night
Footballeurs du dimanche | Le plus de minutes sur le terrain | Soccer | 3 42 | hills
Water, please | Forty glasses a week | Water 40 | 3 21 | water
Screen-free evenings | Five evenings a week | Screen-free time 5 | 4 28 | night
Finance against Legal | Most tennis before the summer party | Tennis | 5 35 | hills
Morning lengths | Most minutes in the pool before nine | Swimming | 6 28 | sea
Three good things | Write them down, every day | Three good things 7 | 7 21 | sunrise
`;

/** What colleagues have started themselves. */
export const MEMBER_CHALLENGES: ChallengePlan[] = LINES.trim()
  .split('\n')
  .map((line, index) => {
    // The separator includes its spaces, so no text may contain a bar between two spaces. A line
    // with fewer than four fields throws at load, when the missing time is split.
    const [name, instruction, aim, time, picture] = line.split(' | ');
    // The lazy first group leaves a final number to the second: 'Home-cooked meal 4' gives
    // 'Home-cooked meal' and '4', while 'Weight training' matches whole and leaves quantity
    // undefined.
    const [, activity, quantity] = /^(.+?)(?: (\d+))?$/.exec(aim!)!;
    // '-9 40' becomes a start of -9 and a length of 40 days.
    const [start, days] = time!.split(' ').map(Number);
    // Share runs through 3 to 7 by position, so a line inserted in the middle changes it for those
    // below.
    return {
      isSolo: false,
      isPublic: true,
      type: quantity ? 'goal' : 'competition',
      frequency: quantity ? 'weekly' : 'total',
      name: name!,
      instruction,
      picture,
      start,
      days,
      share: 3 + (index % 5),
      isMember: false,
      counts: [{ activity: activity!, quantity: quantity ? Number(quantity) : undefined }],
    };
  });
