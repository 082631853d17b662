import { Component, type ContextType, type ErrorInfo, type ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { ReactReduxContext } from 'react-redux';

import { getCurrentUserId } from '@/core/selectors';
import { createCrashRecord, sendCrashRecord } from '@/core/crashRecord';
import type { AppState } from '@/core/state';
import { baseColors, spacing } from '@/theme';

import { Icon } from './Icon';
import { Text } from './Text';

// Not translated: members copy it to the support team, and the translator may be what failed.
const TITLE = 'Something Went Wrong. Please log it with the details below';

interface Props {
  children?: ReactNode;
  /** Reports the failure in place of the boundary. */
  onError?: (error: unknown) => void;
  /** Drawn under what the page says; `retry` draws the children anew. */
  renderFooter?: (retry: () => void) => ReactNode;
  /** Drawn in place of the page. */
  renderFailure?: (retry: () => void) => ReactNode;
}

interface State {
  hasError: boolean;
  errorMessage: string;
  errorDetails: string;
}

const WHOLE: State = { hasError: false, errorMessage: '', errorDetails: '' };

/** Shows what failed in place of the elements in which it did, and reports it. */
// React tells failures to classes alone.
export class ErrorBoundary extends Component<Props, State> {
  static contextType = ReactReduxContext;

  state = WHOLE;

  static getDerivedStateFromError(): Partial<State> {
    return { hasError: true };
  }

  componentDidCatch(error: Error | null, errorInfo: ErrorInfo): void {
    this.setState({
      errorMessage: error?.message ?? '',
      errorDetails: JSON.stringify({ errorInfo }) ?? '',
    });
    if (this.props.onError) this.props.onError(error);
    else this.report(error);
  }

  componentDidUpdate(before: Props, { hasError }: State): void {
    // Other elements, as when a list uses a row again, have not failed.
    if (hasError && this.state.hasError && before.children !== this.props.children) {
      this.setState(WHOLE);
    }
  }

  report(error: Error | null): void {
    const context = this.context as ContextType<typeof ReactReduxContext>;
    const state = context?.store.getState() as AppState | undefined;
    const userId = (state && Number(getCurrentUserId(state))) || 0;
    void createCrashRecord(error, { userId })
      .then(sendCrashRecord)
      .catch(() => {});
  }

  render(): ReactNode {
    const { hasError, errorMessage, errorDetails } = this.state;
    if (!hasError) return this.props.children;
    const retry = () => this.setState(WHOLE);
    if (this.props.renderFailure) return this.props.renderFailure(retry);
    const page = (
      <ScrollView contentContainerStyle={styles.content}>
        <Icon
          iconSet="Ionicons"
          name="information-circle-outline"
          size={spacing.s14}
          color={baseColors.danger}
          style={styles.icon}
        />
        <Text role="heading" size="xlBold" style={styles.title}>
          {TITLE}
        </Text>
        <Text color={baseColors.dangerDarker} selectable>
          {errorMessage}
        </Text>
        <Text size="smRegular" color={baseColors.grey40} selectable>
          {errorDetails}
        </Text>
      </ScrollView>
    );
    if (!this.props.renderFooter) return page;
    return (
      <View style={[styles.screen, { backgroundColor: baseColors.white }]}>
        {page}
        {this.props.renderFooter(retry)}
      </View>
    );
  }
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  content: { gap: spacing.s3, padding: spacing.s5 },
  icon: { alignSelf: 'center' },
  title: { textAlign: 'center' },
});
