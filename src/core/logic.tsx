import type { ComponentType } from 'react';

/**
 * Joins a screen's logic, a hook that gives texts, flags and handlers, with the view that draws them:
 * `const WithHeaderBase = withLogic(function useHeader(props: Props) {…})` in a file of its own, then
 * `const Header = WithHeaderBase(function Header({ title, onJoin }) {…})`.
 * The view gets the caller's properties too; what the logic gives wins.
 */
export function withLogic<Props extends object, Logic extends object>(
  useLogic: (props: Props) => Logic,
) {
  return function join(View: ComponentType<Props & Logic>): ComponentType<Props> {
    function Joined(props: Props) {
      return <View {...props} {...useLogic(props)} />;
    }
    Joined.displayName = `WithLogic(${View.displayName ?? View.name})`;
    return Joined;
  };
}

/** What a view is given, for its own small pieces: `ViewProps<typeof WithHeaderBase>`. */
export type ViewProps<Join> = Join extends (View: ComponentType<infer Props>) => unknown
  ? Props
  : never;
