import { TASK_GROUPS, type TaskPlan } from '../data/tasks';
import type { Member, World } from '../world';

import { grantPoints } from './points';

export interface Progress {
  /** Slugs of the tasks that the member has done. */
  done: Set<string>;
  /** Keeps the app asking for the first walk, whatever has been done. */
  isIncomplete: boolean;
}

const ALL_TASKS = TASK_GROUPS.flatMap(({ tasks }) => tasks);
const DEMO_MEMBER = 1;
/** What the demo member has left for later. */
const LEFT_BY_DEMO = ['personalize', 'health_survey', 'eap'];

const slugsBut = (groups: string[]) =>
  TASK_GROUPS.filter(({ slug }) => !groups.includes(slug)).flatMap(({ tasks }) =>
    tasks.map(({ slug }) => slug),
  );

/** The first question comes while whoever has just registered is still new; others know the app. */
function begin({ userId, isNew }: Member): Progress {
  const left = userId === DEMO_MEMBER ? LEFT_BY_DEMO : [];
  return { done: new Set(isNew ? [] : slugsBut(left)), isIncomplete: false };
}

/** How far a member is with the tasks, to read and to change. */
export function progressOf(world: World, member: Member): Progress {
  const all = world.store('tasks', () => new Map<number, Progress>());
  if (!all.has(member.userId)) all.set(member.userId, begin(member));
  return all.get(member.userId)!;
}

/** Opens the tasks of some groups again, or of all. */
export function reopenTasks(world: World, member: Member, groups?: string[]): void {
  progressOf(world, member).done = new Set(groups ? slugsBut(groups) : []);
}

/** The app leads the member through its first steps. */
export function isOnboardingIncomplete(world: World, member: Member): boolean {
  const { done, isIncomplete } = progressOf(world, member);
  return isIncomplete || !done.has('welcome_user');
}

export const findTask = (slug: string): TaskPlan | undefined =>
  ALL_TASKS.find((task) => task.slug === slug);

/** A task pays once, however often it is recorded. */
export function recordTask(world: World, member: Member, task: TaskPlan): void {
  const { slug, points } = task;
  const { done } = progressOf(world, member);
  if (done.has(slug)) return;
  done.add(slug);
  // A page that the first walk leaves out only leads to the task after it.
  const before = ALL_TASKS[ALL_TASKS.indexOf(task) - 1];
  if (before?.isForLater) done.add(before.slug);
  if (points) grantPoints(world, member, points, slug);
}
