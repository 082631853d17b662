import { Button } from '@/ui';

import { WithGoalCardBase } from './useGoalCardButton';

/** At this opacity a button is off. */
export const OFF = 0.5;

/** Sets a recommended goal, or takes it back. */
export const GoalCardButton = WithGoalCardBase(function GoalCardButton(props) {
  const { activeOpacity } = props;
  const isOff = activeOpacity === OFF;
  return (
    <Button
      size="medium"
      type={props.type}
      label={props.label}
      onPress={props.press}
      isLoading={props.isLoading}
      isFadeInText={props.isFadeInText}
      activeOpacity={activeOpacity}
      disabled={isOff}
      halfOpacityButton={isOff}
      style={props.style}
      textStyle={props.textStyle}
    />
  );
});
