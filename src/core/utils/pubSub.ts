import { useEffect, useState, type ComponentType } from 'react';

import { createEventBus } from '../eventBus';
import { withLogic } from '../logic';
import { useEffectEvent } from '../hooks/useEffectEvent';

const TOPICS = { meTabSelected: 'meTabSelected' } as const;

type Topic = keyof typeof TOPICS;

const bus = createEventBus<Record<Topic, undefined>>();

const instance = {
  publish: (topic: Topic): void => bus.emit(topic, undefined),
  /** Answers the way to stop. */
  subscribe(topic: Topic, handler: () => void): () => void {
    bus.on(topic, handler);
    return () => bus.off(topic, handler);
  },
};

/** Runs the handler at each publication of a topic while the component is there. */
export function useTopic(topic: Topic, handler: () => void): void {
  const run = useEffectEvent(handler);
  useEffect(() => instance.subscribe(topic, () => run()), [topic]);
}

interface PubSub {
  subscribe(topic: Topic, handler: () => void): void;
  TOPICS: typeof TOPICS;
}

function usePubSub(): PubSub {
  const [stops] = useState<(() => void)[]>(() => []);
  useEffect(() => () => stops.splice(0).forEach((stop) => stop()), [stops]);
  return {
    subscribe: (topic, handler) => void stops.push(instance.subscribe(topic, handler)),
    TOPICS,
  };
}

/** Messages between parts of the app that don't know each other. */
export const pubSub = {
  TOPICS,
  instance,
  /** Gives a view the property `pubSub`, whose subscriptions end with it. */
  hoc: <P extends object>(View: ComponentType<P & { pubSub: PubSub }>) =>
    withLogic((_properties: P) => ({ pubSub: usePubSub() }))(View),
};
