import type { Caller } from '../caller';
import { say, type Language, type Words } from '../data/activities';
import {
  ADVICE,
  BANDS,
  FOLLOW_UPS,
  SURVEY,
  type QuestionPlan,
  type SurveyArea,
} from '../data/survey';
import { knownOnly, notFound, Refusal, requireFields } from '../http';
import type { Platform } from '../platform';
import { personalOf } from '../shared/personal';

import { hasAssistance } from './onboarding/assistance';

type Answers = Record<string, number>;
type Scores = Partial<Record<SurveyArea | 'overall', number>>;

interface Run {
  id: number;
  userId: number;
  /** Unix seconds. */
  at: number;
  scores: Scores;
}

const DAY = 86400;
const AREAS: SurveyArea[] = ['move', 'eat', 'feel'];
/** What people of the member's age and gender come to. */
const AVERAGES = { overall: 64, move: 61, eat: 58, feel: 70 };
const QUESTIONS = [...SURVEY, ...FOLLOW_UPS];
const VITAL_STATS = ['gender', 'dateOfBirth', 'heightInches', 'weightLbs'] as const;
const UNITS = ['userPreferredHeightUnit', 'userPreferredWeightUnit'] as const;

const mean = (values: number[]) => values.reduce((sum, value) => sum + value, 0) / values.length;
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
  const runsOf = (userId: number) => runs.filter((run) => run.userId === userId);
  const addRun = (userId: number, scores: Scores, daysAgo = 0) => {
    runs.unshift({ id: world.nextId(), userId, at: now() - daysAgo * DAY, scores });
    runs.sort((one, other) => other.at - one.at || other.id - one.id);
  };

  const presentRun = ({ language }: Caller, { id, at, scores }: Run) => ({
    hra_log: { id, updated: at },
    data: Object.entries(scores).map(([name, value]) => {
      const slug = name as SurveyArea | 'overall';
      const { state } = BANDS.find(({ from }) => value >= from)!;
      return {
        slug,
        score: Math.round(value * 10) / 10,
        state,
        description: say(ADVICE[slug][state] as Words, language),
        age_gender_avg: AVERAGES[slug],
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
    addRun(userId, score(answersOf.get(userId) ?? {}));
    return {};
  });

  const latest = (caller: Caller) => {
    const [run] = runsOf(caller.userId);
    return run ? presentRun(caller, run) : { hra_log: null, data: [] };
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
      hra: runsOf(userId).map(({ id, at, scores }) => ({
        id,
        score: Math.round((scores.overall ?? 0) * 10) / 10,
        status: 'completed',
        created: at,
      })),
      eap_enabled: hasAssistance(program),
    };
  });

  control('POST', 'survey', ({ userId }, { body }) => {
    knownOnly(body, 'scores', 'daysAgo');
    addRun(
      userId,
      requireFields(body, 'scores').scores as unknown as Scores,
      Number(body.daysAgo ?? 0),
    );
    return {};
  });
}
