import { useTranslator } from '@/core/hooks/useTranslator';
import { withLogic } from '@/core/logic';
import { useAppSelector } from '@/core/state';
import { numbers, parsers } from '@/core/utils';
import { selectors, type Id } from '@/challenges/model';

/** The thousands of its numbers are parted; a word that begins with a tag or a letter stays. */
const prepare = (text: string): string =>
  numbers.numberWithCommasInText(parsers.htmlDecode(text).split(' '));

export const WithChallengeInstructionBase = withLogic(function useChallengeInstruction({
  challengeId,
}: {
  challengeId: Id;
}) {
  const i18n = useTranslator();
  const text = useAppSelector(
    (state) => selectors.getChallenge(state, challengeId)?.challengeInstruction,
  );
  return { i18n, instruction: text && text.length > 1 ? prepare(text) : '' };
});
