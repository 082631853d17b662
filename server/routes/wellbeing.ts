import type { Platform } from '../platform';

/** The wellbeing survey and its scores. */
export function registerWellbeing({ route }: Platform): void {
  route('GET', 'health_survey/hra_questions_refactor', () => ({ pages: [] }));
}
