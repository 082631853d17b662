/*
 * Passes the policy and its title on to the screen, with an empty string for one left undefined.
 */
import { withLogic } from '@/core/logic';
import type { ScreenProps } from '@/core/navigationRef';

interface Props extends ScreenProps {
  /** The policy itself, as HTML. */
  policyType?: string;
  title?: string;
}

export const WithRenderPolicyBase = withLogic(function useRenderPolicy({
  policyType = '',
  title = '',
}: Props) {
  return { policyType, title };
});
