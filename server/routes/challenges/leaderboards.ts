import type { LeaderboardEntry, LeaderboardRecord } from '../../../src/challenges/model/types';
import type { Route } from '../../caller';
import { say } from '../../data/activities';
import { activitiesOf } from '../../data/filters';
import { knownOnly, Refusal } from '../../http';
import { isHidden, membersOf, personOf } from '../../shared/people';
import { pictureOf } from '../../shared/pictures';

import { periodStart } from './logs';
import { isEnded, sum, type ChallengeRecord } from './records';
import { isOfTeams, rank, standingsOf, type Standing } from './standings';
import { challengeFor, type Viewer } from './viewer';

const MAX_ROWS = 100;

interface Board extends LeaderboardRecord {
  leaderboardNameDisplay: string;
  slug: string;
}

function row(
  { rank: place, score }: Standing,
  unit: string,
  contestant: { id: number | string; name: string; picture?: string; text?: string },
  isViewer: boolean,
): LeaderboardEntry {
  return {
    rank: place,
    name: contestant.name,
    score: Math.round(score).toLocaleString('en') + unit,
    avatarURL: contestant.picture ?? '',
    isViewer: isViewer ? 1 : 0,
    itemEntityId: String(contestant.id),
    detailsDisplay: { template: '{text}', values: { text: contestant.text ?? '' } },
  };
}

function personRow({ world, userId }: Viewer, standing: Standing, unit: string) {
  const person = personOf(world, world.memberOf(standing.id));
  const { id, displayName: name, avatarURL: picture, department, location } = person;
  const text = [department, location].filter(Boolean).join(', ');
  return row(standing, unit, { id, name, picture, text }, id === userId);
}

/** The app opens the pages of rows whose label reads like this. */
const labelOf = ({ language }: Viewer, isOfGroups: boolean) =>
  isOfGroups ? 'Group' : language === 'fr' ? 'Nom' : 'Name';

function boardOfChallenge(viewer: Viewer, challenge: ChallengeRecord): Board {
  const { world, book, userId, today, language } = viewer;
  const unit = challenge.goal ? '%' : ' pts';
  const isOfGroups = isOfTeams(challenge);
  // At the end those are left out who did nothing.
  const standings =
    challenge.start > today
      ? []
      : standingsOf(book, challenge, today).filter(
          ({ score }) => score > 0 || !isEnded(challenge, today),
        );
  const items = isOfGroups
    ? standings.map((standing) => {
        const { id, name, picture, members } = challenge.teams.find(
          (one) => one.id === standing.id,
        )!;
        const team = { id, name, picture: pictureOf(world, picture) };
        return row(standing, unit, team, members.has(userId));
      })
    : standings
        .filter(({ id }) => id === userId || !isHidden(world, id, 'challenge_leaderboard'))
        .slice(0, MAX_ROWS)
        .map((standing) => personRow(viewer, standing, unit));
  return {
    items,
    displayUnit: challenge.goal ? 'Percentage' : isOfGroups ? 'Average score' : 'Score',
    contestantLabelDisplay: labelOf(viewer, isOfGroups),
    leaderboardNameDisplay: say(challenge.name, language),
    slug: `challenge-${challenge.entity}`,
  };
}

/** The people of the programme, then its departments, by what they did in a period. */
function boardsOfProgram(viewer: Viewer, timePeriodId: string, filterId: string): Board[] {
  const { world, book, program, today, language, userId } = viewer;
  const activities = activitiesOf(filterId);
  if (!activities) {
    throw new Refusal(400, 'invalid_parameter', '', `activityFilterId: ${filterId}`);
  }
  const unitIds = new Set(activities.units.map(({ id }) => id));
  const from = periodStart(timePeriodId, today);
  const departments = new Map<
    string,
    { id: string; name: string; scores: number[]; isOwn: boolean }
  >();
  const scores = membersOf(world, program).map((member) => {
    const { userId: id } = member;
    const score = book.points(id, unitIds, [from, today, today]);
    const { department: name } = personOf(world, member);
    const department = departments.get(name) ?? { id: name, name, scores: [], isOwn: false };
    department.scores.push(score);
    department.isOwn ||= id === userId;
    if (name) departments.set(name, department);
    return { id, score };
  });
  const groups = [...departments.values()];
  const averages = groups.map((group, id) => ({
    id,
    score: sum(group.scores) / group.scores.length,
  }));
  const name = say(activities.name, language);
  return [
    {
      // The app writes the unit behind these scores.
      items: rank(scores)
        .filter(
          ({ id, score }) =>
            score > 0 && (id === userId || !isHidden(world, id, 'main_leaderboard')),
        )
        .slice(0, MAX_ROWS)
        .map((standing) => personRow(viewer, standing, '')),
      displayUnit: 'Score',
      contestantLabelDisplay: labelOf(viewer, false),
      leaderboardNameDisplay: name,
      slug: `people-${filterId}`,
    },
    {
      items: rank(averages).map((standing) => {
        const group = groups[standing.id]!;
        return row(standing, '', group, group.isOwn);
      }),
      displayUnit: 'Average score',
      contestantLabelDisplay: language === 'fr' ? 'Service' : 'Department',
      leaderboardNameDisplay: `${name}: ${language === 'fr' ? 'services' : 'departments'}`,
      slug: `departments-${filterId}`,
    },
  ];
}

export function registerLeaderboards(route: Route<Viewer>): void {
  route('GET', 'leaderboards', (viewer, { query }) => {
    knownOnly(query, 'challengeId', 'timePeriodId', 'activityFilterId');
    const { challengeId, timePeriodId, activityFilterId = '8' } = query;
    if (challengeId) return [boardOfChallenge(viewer, challengeFor(viewer, challengeId))];
    if (!timePeriodId) throw new Refusal(400, 'missing_field', '', 'challengeId or timePeriodId');
    return boardsOfProgram(viewer, timePeriodId, activityFilterId);
  });
}
