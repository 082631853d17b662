import type { TargetPosition, TourView } from '../types';

/** A view that has gone never answers. */
const LONGEST_ANSWER = 500;
const PAUSE = 100;
const LONGEST_SCROLL = 15;

const wait = (milliseconds: number) =>
  new Promise<void>((resolve) => setTimeout(resolve, milliseconds));

/** Where a view stands in the window; nothing when it is not there. */
export async function measureView(view?: TourView | null): Promise<TargetPosition | undefined> {
  if (!view?.measure) return undefined;
  const measured = new Promise<TargetPosition | undefined>((resolve) => {
    view.measure?.((_x, _y, width, height, pageX, pageY) =>
      resolve(
        pageX === undefined || pageY === undefined ? undefined : { width, height, pageX, pageY },
      ),
    );
  });
  return Promise.race([measured, wait(LONGEST_ANSWER).then(() => undefined)]);
}

/** The same once the view has come to rest, after a list has begun to scroll. */
export async function measureAtRest(view: TourView): Promise<TargetPosition | undefined> {
  let last: TargetPosition | undefined;
  for (let tries = 0; tries < LONGEST_SCROLL; tries += 1) {
    await wait(PAUSE);
    const now = await measureView(view);
    if (!now || now.pageY === last?.pageY) return now;
    last = now;
  }
  return last;
}
