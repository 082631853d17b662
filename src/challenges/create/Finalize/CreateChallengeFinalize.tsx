import { useRef } from 'react';
import { StyleSheet, View, type ScrollView as NativeScrollView } from 'react-native';

import { ENTITIES } from '@/core/constants';
import { baseColors, commonPadding, detailsImageSize, spacing } from '@/theme';
import {
  BlockingLoading,
  Button,
  CreateEntities,
  Image,
  PublicVisibilitySwitch,
  ScrollView,
} from '@/ui';

import { useNextButton } from '../headerButtons';
import { RequiredPoints } from '../RequiredPoints';

import { SummaryRow } from './SummaryRow';
import { Texts } from './Texts';
import { CreateChallengeFinalizeBase } from './useCreateChallengeFinalize';

const PICTURES = {
  goal: require('../../../../assets/pictures/goal.png') as number,
  challenge: require('../../../../assets/pictures/challenge.png') as number,
};

/** The last look at the new goal or challenge, its texts, and its creation. */
export const CreateChallengeFinalize = CreateChallengeFinalizeBase(
  function CreateChallengeFinalize(props) {
    const { i18n, navigation, picture } = props;
    const page = useRef<NativeScrollView>(null);
    useNextButton(navigation, i18n.t('create'), props.create);
    return (
      <View style={[styles.screen, { backgroundColor: baseColors.white }]}>
        <ScrollView ref={page} contentContainerStyle={styles.content}>
          <CreateEntities.Header
            title={props.title}
            subtitle={i18n.t('createChallenge.finalize.subtitle')}
            style={styles.header}
          />
          <View style={[styles.picture, { backgroundColor: baseColors.grey85 }]}>
            {picture ? (
              <Image source={{ uri: picture }} style={styles.own} />
            ) : (
              <Image
                source={props.isGoal ? PICTURES.goal : PICTURES.challenge}
                contentFit="contain"
                style={styles.usual}
              />
            )}
          </View>
          <View style={styles.padded}>
            <Texts {...props} page={page} />
            <SummaryRow label={i18n.t('activities')} values={props.activityLines}>
              <RequiredPoints comboPoints={props.comboPoints} challengeType={props.challengeType} />
            </SummaryRow>
            {props.summary.map(({ label, value }) => (
              <SummaryRow key={label} label={label} values={[value]} />
            ))}
            {props.isTeamChallenge && (
              <SummaryRow
                label={i18n.t('createChallenge.visibility.title')}
                values={[
                  i18n.t('public'),
                  i18n.t('createChallenge.visibility.description', {
                    programName: props.programName,
                  }),
                ]}
              />
            )}
          </View>
          {props.isSwitchShown && (
            <PublicVisibilitySwitch
              entityType={ENTITIES.challenge}
              isPublic={props.isPublic}
              makePublic={props.togglePublic}
              navigation={navigation}
            />
          )}
          <View style={[styles.padded, styles.end]}>
            <Button
              fullWidth
              type="negative"
              testID="finalize:id/discard"
              label={i18n.t('discard')}
              onPress={props.discard}
            />
          </View>
        </ScrollView>
        <BlockingLoading isLoading={props.isCreating} />
      </View>
    );
  },
);

const styles = StyleSheet.create({
  screen: { flex: 1 },
  content: { paddingBottom: spacing.s7 },
  header: { padding: spacing.s5 },
  picture: { height: detailsImageSize, alignItems: 'center', justifyContent: 'center' },
  own: { width: '100%', height: '100%' },
  usual: { width: '60%', height: '60%' },
  padded: { paddingHorizontal: commonPadding },
  end: { paddingTop: spacing.s3 },
});
