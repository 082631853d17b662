import { Component, type PropsWithChildren } from 'react';

import { getGlobalHandler } from '@/platform/uncaughtErrors';

/**
 * React reports an error of drawing to nobody but the nearest boundary. This outermost one hands it to
 * the app-wide handler, which records it and ends the app. (React has boundaries as classes only.)
 */
export class CrashBoundary extends Component<PropsWithChildren, { hasCrashed: boolean }> {
  state = { hasCrashed: false };

  static getDerivedStateFromError() {
    return { hasCrashed: true };
  }

  componentDidCatch(error: Error) {
    getGlobalHandler()(error, true);
  }

  render() {
    return this.state.hasCrashed ? null : this.props.children;
  }
}
