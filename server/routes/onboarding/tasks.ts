import type { Caller } from '../../caller';
import { say, type Words } from '../../data/activities';
import { INSURED } from '../../data/companies';
import { TASK_GROUPS, type GroupPlan } from '../../data/tasks';
import { knownOnly, notFound, requireFields } from '../../http';
import type { Platform } from '../../platform';
import { findTask, progressOf, recordTask, reopenTasks } from '../../shared/tasks';

import { viewerOf } from '../challenges/viewer';
import { tellAwards } from '../rewards/awards';

import { hasAssistance } from './assistance';

function presentGroup({ world, member, program, language }: Caller, group: GroupPlan) {
  const text = (words: Words = '') => say(words, language);
  // They insist on some of the tasks.
  const isInsured = INSURED.includes(program);
  const { done } = progressOf(world, member);
  const { slug, icon, minutes, tasks } = group;
  const open = tasks.filter((task) => !done.has(task.slug));
  return {
    group_slug: slug,
    group_name: text(group.name),
    title: text(group.title),
    subtitle: text(group.subtitle),
    description: text(group.description),
    main_title: text(group.mainTitle),
    main_description: text(group.mainDescription),
    icon_name: icon,
    mins_to_complete: minutes,
    points: open.reduce((sum, { points }) => sum + points, 0),
    bonusPoints: 0,
    action_text: text(group.action),
    required: isInsured && open.some(({ isRequired }) => isRequired),
    tasks: open.map((task) => ({
      task_slug: task.slug,
      title: text(task.title),
      subtitle: text(task.subtitle),
      description: text(task.description),
      points: task.points,
      required: isInsured && task.isRequired ? '1' : '0',
      show_in_on_boarding: task.isForLater ? '0' : '1',
    })),
  };
}

/** The groups that a programme has. */
const groupsFor = ({ program }: Caller) =>
  TASK_GROUPS.filter(
    ({ slug }) =>
      (slug !== 'eap' || hasAssistance(program)) &&
      (slug !== 'set_goals' || !INSURED.includes(program)),
  );

export function registerTasks({ control, route }: Platform): void {
  route('GET', 'tasks/user_tasks', (caller, { query }) => {
    knownOnly(query, 'empty_groups');
    const groups = groupsFor(caller)
      .map((group) => presentGroup(caller, group))
      .filter(({ tasks }) => tasks.length || query.empty_groups === '1');
    return Object.fromEntries(groups.map((group) => [group.group_slug, group]));
  });
  route('POST', 'tasks/user_tasks', (caller, { body }) => {
    const task = findTask(requireFields(body, 'slug').slug);
    if (!task) throw notFound('task');
    tellAwards(viewerOf(caller), () => recordTask(caller.world, caller.member, task));
    return {};
  });

  control('POST', 'tasks', ({ world, member }, { body }) => {
    knownOnly(body, 'groups', 'isIncomplete');
    reopenTasks(world, member, body.groups as string[] | undefined);
    progressOf(world, member).isIncomplete = Boolean(body.isIncomplete);
    return {};
  });
  control('GET', 'tasks', ({ world, member }) => [...progressOf(world, member).done]);
}
