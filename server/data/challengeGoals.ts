import type { ChallengeFrequency } from '../../src/challenges/model/types';

import { unitNamed, type Unit, type Words } from './activities';

/** A goal that the programme recommends. */
export interface GoalPlan {
  id: number;
  name: Words;
  frequency: ChallengeFrequency;
  quantity: number;
  unit: Unit;
  picture: string;
  /** Its place among the goals that a new member is offered first; 0 for the others. */
  starter: number;
  bonusPoints: number;
  /** It starts anew every Monday, and its target follows the member's activity. */
  isRestarting: boolean;
}

// The app looks for the three names without a translation in every language.
const GOALS = `
Walk 8,000 steps = Marcher 8 000 pas | daily 8000 Walking | hills
Drink 6 glasses of water = Boire 6 verres d’eau | daily 6 Water | water
Sleep 7 hours = Dormir 7 heures | daily 7 Sleep | night
Five calm minutes = Cinq minutes de calme | daily 5 Meditation | lake
Four portions of vegetables = Quatre portions de légumes | daily 4 Vegetables | harvest
Just keep swimming! | weekly 60 Swimming | sea
Run, Forrest, Run! | weekly 90 Running | sunrise | bonus
Relax with some yoga | weekly 60 Yoga | lake | restarts
Cycle for two hours = Deux heures de vélo | weekly 120 Cycling | road | restarts
Get stronger = Gagner en force | weekly 90 Weight training | city
Take the stairs = Prendre l’escalier | daily 8 Stair climbing | city
Stretch in the morning = S’étirer le matin | daily 10 Stretching | sunrise
Two pieces of fruit = Deux portions de fruits | daily 2 Fruit | harvest
Cook at home = Cuisiner à la maison | weekly 4 Home-cooked meal | harvest | bonus
A week without soft drinks = Une semaine sans boisson gazeuse | weekly 7 No soft drinks | water
Outside before noon = Dehors avant midi | daily 20 Time in nature | hills
Three good things = Trois bonnes choses | daily 1 Three good things | sunrise
Read before bed = Lire avant de dormir | daily 15 Reading | night
No screens in the evening = Soirées sans écran | weekly 6 Screen-free time | night | restarts
`;
const STARTERS = 5;

export const RECOMMENDED_GOALS: GoalPlan[] = GOALS.trim()
  .split('\n')
  .map((line, index) => {
    const [names, aim, picture, mark] = line.split(' | ');
    const [en, fr] = names!.split(' = ');
    const [, frequency, quantity, activity] = /^(\w+) (\d+) (.+)$/.exec(aim!)!;
    return {
      id: index + 1,
      name: fr ? { en: en!, fr } : en!,
      frequency: frequency as ChallengeFrequency,
      quantity: Number(quantity),
      unit: unitNamed(activity!),
      picture: picture!,
      starter: index < STARTERS ? index + 1 : 0,
      bonusPoints: mark === 'bonus' ? 100 : 0,
      isRestarting: mark === 'restarts',
    };
  });
