import { StyleSheet, View } from 'react-native';

import type { ViewProps } from '@/core/logic';
import { baseColors } from '@/theme';
import { Button, InfoModal } from '@/ui';
import { isFunction, routeScreen } from '@/ui/routeScreen';

import { ToolTipModal } from '../ToolTipModal';
import { Backdrop } from '../tooltip/Backdrop';

import { SkipTourModal } from './SkipTourModal';
import { WithTourLayoutBase, type TourLayoutProps } from './useTourLayout';

type SlideProps = ViewProps<typeof WithTourLayoutBase>;

/** The welcome or the closing page. */
function Page({ navigation, i18n, tourData, currentStep, ...handlers }: SlideProps) {
  const { onNext, onClose, onFinishTour } = handlers;
  const isWelcome = Boolean(tourData.initialScreen) && currentStep === 0;
  return (
    <InfoModal
      {...(isWelcome ? tourData.initialScreen : tourData.finishScreen)}
      navigation={navigation}
      iconBackgroundColor={baseColors.primary}
      isTextCentered
      onButtonPress={isWelcome ? onNext : onFinishTour}
      footerComponent={
        isWelcome
          ? () => (
              <Button
                type="whiteOutline"
                label={i18n.t('skip')}
                onPress={onClose}
                style={styles.skip}
              />
            )
          : undefined
      }
    />
  );
}

/** What the layer shows of the tour at the moment. */
function Slide(props: SlideProps) {
  const { i18n, tourData, step, currentStep, position } = props;
  const { onNext, onBack, onClose, onFinishTour } = props;
  if (props.skipModalVisible) {
    return <SkipTourModal onCancel={props.onCancelSkipTour} onSkip={onFinishTour} />;
  }
  if (props.isCalculatingPosition) return null;
  if (!step) return <Page {...props} />;

  const { length } = tourData.steps;
  const { title, text, arrow, hasSubtitle, hasCloseButton } = step;
  return (
    <ToolTipModal
      // A new card for each step, which takes its place by its own height.
      key={currentStep}
      {...{ title, text, arrow, hasSubtitle, hasCloseButton, position }}
      subtitle={`${currentStep}/${length}`}
      nextButtonTitle={i18n.t(currentStep === length ? 'finish' : 'next')}
      {...(step.hasGotItButton ? { onGotIt: onFinishTour } : { onClose, onBack, onNext })}
    />
  );
}

/** Walks a tour over the live screen below. */
export const TourLayout = routeScreen(
  WithTourLayoutBase(function TourLayout(props) {
    const isTooltip = !props.skipModalVisible && Boolean(props.step);
    const slide = <Slide {...props} />;
    return (
      <View accessibilityViewIsModal style={styles.layer}>
        {/* A tooltip brings a backdrop of its own. */}
        {isTooltip && !props.isCalculatingPosition ? slide : <Backdrop>{slide}</Backdrop>}
      </View>
    );
  }),
  ({ tour }: TourLayoutProps) => isFunction(tour?.data),
);

const styles = StyleSheet.create({
  layer: { flex: 1 },
  skip: { borderColor: baseColors.white },
});
