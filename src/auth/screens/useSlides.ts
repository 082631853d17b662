import { getBuildName } from '@/app/core/selectors';
import { BUILDS } from '@/app/editions';
import { useAppSelector } from '@/app/state';

/** The edition's welcome slides; editions without their own show the first one's. */
export const useSlides = () =>
  useAppSelector(
    (state) => state.auth.slides[getBuildName(state)] ?? state.auth.slides[BUILDS.tavlin]!,
  );
