import type { Caller } from '../caller';
import { say, type Language, type Words } from '../data/activities';
import {
  ADVICE,
  BANDS,
  FOLLOW_UPS,
  NO_SCORE,
  SURVEY,
  type QuestionPlan,
  type SurveyArea,
} from '../data/survey';
import { knownOnly, notFound, Refusal, requireFields } from '../http';
import type { Platform } from '../platform';
import { personalOf, type PersonalRecord } from '../shared/personal';

import { hasAssistance } from './onboarding/assistance';

type Answers = Record<string, number>;
type Scores = Partial<Record<SurveyArea | 'overall', number>>;

interface Run {
  id: number;
  userId: number;
  /** Unix seconds; a run that is being scored lies ahead. */
  at: number;
  /** None where the answers give no score. */
  scores: Scores;
}

/** How the platform scores a member's runs. */
interface Scoring {
  /** In milliseconds. */
  delay: number;
  isFailing: boolean;
}

const DAY = 86400;
const AREAS: SurveyArea[] = ['move', 'eat', 'feel'];
const SCORING: Scoring = { delay: 3000, isFailing: false };
/** What people of forty come to, and by how much women and men differ from that. */
const AVERAGES = { overall: 64, move: 61, eat: 58, feel: 70 };
const GENDERS: Record<string, number> = { f: 1.5, m: -1.5 };
const QUESTIONS = [...SURVEY, ...FOLLOW_UPS];
const VITAL_STATS = ['gender', 'dateOfBirth', 'heightInches', 'weightLbs'] as const;
const UNITS = ['userPreferredHeightUnit', 'userPreferredWeightUnit'] as const;

const mean = (values: number[]) => values.reduce((sum, value) => sum + value, 0) / values.length;
/** What people of the member's age and gender come to: half a point less with each year. */
function averageOf(slug: keyof typeof AVERAGES, { gender, dateOfBirth }: PersonalRecord): number {
  const age = dateOfBirth ? new Date().getFullYear() - parseInt(dateOfBirth, 10) : 40;
  return AVERAGES[slug] + (GENDERS[gender ?? ''] ?? 0) - (age - 40) / 2;
}
const now = () => Math.floor(Date.now() / 1000);

/** What an answer is worth, of 100: an option's own value, or how near a number comes to the best one. */
const worthOf = ({ options, best = 1 }: QuestionPlan, answer: number): number =>
  options ? (options[answer - 1]?.score ?? 0) : Math.min(100, (answer / best) * 100);

function score(answers: Answers): Scores {
  const scores: Scores = {};
  for (const area of AREAS) {
    const answered = QUESTIONS.filter(
      (question) => question.area === area && question.slug in answers,
    );
    if (answered.length) {
      scores[area] = mean(answered.map((question) => worthOf(question, answers[question.slug]!)));
    }
  }
  const values = Object.values(scores);
  return values.length ? { overall: mean(values), ...scores } : {};
}

function presentQuestion(language: Language, question: QuestionPlan): object {
  const { slug, type, title, text = '', icon = '', options, min, max } = question;
  const brought = (options ?? []).flatMap(({ followUp }, index) => {
    const found = FOLLOW_UPS.find((one) => one.slug === followUp);
    return found ? [{ ...presentQuestion(language, found), option_value: index + 1 }] : [];
  });
  return {
    id: slug,
    type,
    label: slug,
    title: say(title, language),
    text: say(text, language),
    icon,
    ...(type === 'intro' && { body: say(text, language) }),
    ...(type === 'numeric' && { validation: { min, max } }),
    ...(options && {
      options: options.map((option, index) => ({
        id: index + 1,
        text: say(option.text, language),
        action_text: say(option.advice ?? '', language),
      })),
    }),
    ...(brought.length && { followup_question: brought }),
  };
}

/** The wellbeing survey and its scores. */
export function registerWellbeing({ control, route, world }: Platform): void {
  const answersOf = world.store('surveyAnswers', () => new Map<number, Answers>());
  const runs = world.store('surveyRuns', (): Run[] => {
    const demo = { userId: 1 };
    const past = { ...demo, id: world.nextId(), at: now() - 130 * DAY };
    const last = { ...demo, id: world.nextId(), at: now() - 20 * DAY };
    return [
      { ...last, scores: { overall: 71.4, move: 78, eat: 62.5, feel: 73.7 } },
      { ...past, scores: { overall: 66.2, move: 64, eat: 60.1, feel: 74.5 } },
    ];
  });
  const scorings = world.store('scorings', () => new Map<number, Scoring>());
  const scoringOf = (userId: number) => scorings.get(userId) ?? SCORING;
  const runsOf = (userId: number) => runs.filter((run) => run.userId === userId && run.at <= now());
  const addRun = (userId: number, scores: Scores, secondsAgo = 0) => {
    runs.unshift({ id: world.nextId(), userId, at: now() - secondsAgo, scores });
    runs.sort((one, other) => other.at - one.at || other.id - one.id);
  };

  const presentRun = ({ language, member }: Caller, { id, at, scores }: Run) => ({
    hra_log: { id, updated: at },
    data: Object.entries(scores).map(([name, value]) => {
      const slug = name as SurveyArea | 'overall';
      const { state } = BANDS.find(({ from }) => value >= from)!;
      return {
        slug,
        score: Math.round(value * 10) / 10,
        state,
        description: say(ADVICE[slug][state] as Words, language),
        age_gender_avg: averageOf(slug, personalOf(world, member)),
        created: at,
      };
    }),
  });

  route('GET', 'health_survey/hra_questions_refactor', ({ member, language }) => {
    const personal = personalOf(world, member);
    const fieldOf = (name: keyof typeof personal, required: boolean) => [
      name,
      { id: personal[name], enabled: true, required },
    ];
    return SURVEY.map((question) => ({
      ...presentQuestion(language, question),
      ...(question.type === 'custom' &&
        Object.fromEntries([
          ...VITAL_STATS.map((name) => fieldOf(name, name === 'heightInches')),
          ...UNITS.map((name) => fieldOf(name, false)),
        ])),
    }));
  });
  route('POST', 'health_survey/hra_answers_refactor', ({ userId }, { body }) => {
    knownOnly(body, 'answers', 'completed');
    requireFields(body, 'answers', 'completed');
    const answers = body.answers as Answers;
    for (const [slug, answer] of Object.entries(answers)) {
      const question = QUESTIONS.find((one) => one.slug === slug);
      const { options, min = 1, max = options?.length ?? 0 } = question ?? {};
      if (!question || !(answer >= min && answer <= max)) {
        throw new Refusal(400, 'invalid_answer', '', slug);
      }
    }
    answersOf.set(userId, answers);
    return {};
  });
  route('POST', 'health_survey/hra', ({ userId }, { body }) => {
    requireFields(body, 'data');
    const { delay, isFailing } = scoringOf(userId);
    addRun(userId, isFailing ? {} : score(answersOf.get(userId) ?? {}), -Math.ceil(delay / 1000));
    return {};
  });

  const latest = (caller: Caller) => {
    const [run] = runsOf(caller.userId);
    if (!run) throw notFound('run');
    if (run.scores.overall === undefined) {
      const description = say(NO_SCORE, caller.language);
      throw new Refusal(422, 'no_score', '', 'no score', { description });
    }
    return presentRun(caller, run);
  };
  route('GET', 'health_survey/hra_results', latest);
  route('GET', 'health_survey/hra_results/:id', (caller, { params }) => {
    if (!params.id) return latest(caller);
    const run = runsOf(caller.userId).find(({ id }) => String(id) === params.id);
    if (!run) throw notFound('run');
    return presentRun(caller, run);
  });
  route('GET', 'health_survey/status_enabled/:userId', ({ userId, program }, { params }) => {
    if (params.userId !== String(userId)) throw new Refusal(403, 'forbidden', '', 'user');
    return {
      hra: runsOf(userId).flatMap(({ id, at, scores: { overall } }) =>
        overall === undefined
          ? []
          : { id, score: Math.round(overall * 10) / 10, status: 'completed', created: at },
      ),
      eap_enabled: hasAssistance(program),
    };
  });

  control('POST', 'survey', ({ userId }, { body }) => {
    knownOnly(body, 'scores', 'daysAgo');
    addRun(
      userId,
      requireFields(body, 'scores').scores as unknown as Scores,
      Number(body.daysAgo ?? 0) * DAY,
    );
    return {};
  });
  control('POST', 'scoring', ({ userId }, { body }) => {
    knownOnly(body, 'delay', 'isFailing');
    scorings.set(userId, { ...scoringOf(userId), ...(body as Partial<Scoring>) });
    return {};
  });
}
