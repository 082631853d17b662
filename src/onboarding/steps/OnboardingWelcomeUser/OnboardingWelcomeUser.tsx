import { StyleSheet, View } from 'react-native';

import { baseColors, spacing } from '@/theme';
import { DisclaimerSection, ListLoading } from '@/ui';

import { OnboardingInfoScreen } from '../../OnboardingInfoScreen';
import { TaskGroupListing } from '../TaskGroupListing';

import { WithOnboardingWelcomeUser } from './useOnboardingWelcomeUser';

/** The first page of the first walk: what the app is for, and what is to come. */
export const OnboardingWelcomeUser = WithOnboardingWelcomeUser(
  function OnboardingWelcomeUser(props) {
    const { isFernwise, isLoading, disclaimerText } = props;
    return (
      <View style={styles.page}>
        {isLoading && <ListLoading color={baseColors.primary} style={styles.page} />}
        <View style={isLoading ? styles.hidden : styles.page}>
          <OnboardingInfoScreen
            navigation={props.navigation}
            title={props.title}
            bodyText={props.bodyText}
            onboardingNewDesign={!isFernwise}
            isWelcomeUserScreen
            hasSkipGoBtns
            hasSkipButton={isFernwise}
            leftButtonLabel={props.skipLabel}
            rightButtonLabel={props.goLabel}
            skip={props.skip}
            go={props.go}
            customBody={
              <>
                <TaskGroupListing />
                {isFernwise && disclaimerText ? (
                  <View style={styles.disclaimer}>
                    <DisclaimerSection title={props.disclaimerTitle} message={disclaimerText} />
                  </View>
                ) : null}
              </>
            }
          />
        </View>
      </View>
    );
  },
);

const styles = StyleSheet.create({
  page: { flex: 1 },
  hidden: { height: 0, opacity: 0 },
  disclaimer: { marginTop: spacing.s4 },
});
