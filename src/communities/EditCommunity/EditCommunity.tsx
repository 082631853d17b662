import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';

import { useEffectEvent } from '@/core/hooks/useEffectEvent';
import { baseColors, commonPadding, spacing } from '@/theme';
import {
  CirclesSpinner,
  ImageUploader,
  Input,
  LEFT_TITLE,
  ListItem,
  renderCloseModalImage,
  renderTextButton,
  ScrollView,
  Switch,
} from '@/ui';

import { WithEditCommunityBase } from './useEditCommunity';

const DESCRIPTION_HEIGHT = 160;

/** Changes a community's picture, name, description and openness. */
export const EditCommunity = WithEditCommunityBase(function EditCommunity(props) {
  const { i18n, navigation, entries } = props;
  const save = useEffectEvent(props.save);
  useEffect(() => {
    navigation.setOptions({ title: i18n.t('editCommunity'), ...LEFT_TITLE });
    renderTextButton(navigation, i18n.t('save'), true, baseColors.black, () => save());
    renderCloseModalImage(navigation);
  }, [i18n, navigation]);
  const publicTitle = i18n.t('createChallenge.additional.makePublicName');
  return (
    <View style={styles.screen}>
      <ScrollView
        showsVerticalScrollIndicator={false}
        style={{ backgroundColor: baseColors.white }}
        contentContainerStyle={styles.content}
      >
        <ImageUploader
          entityType="community"
          picture={entries.picture ?? undefined}
          fileChanged={props.changePicture}
          hasDeleteOption={false}
          navigation={navigation}
        />
        <View style={styles.fields}>
          <Input
            testID="editCommunity:id/name"
            name={i18n.t('nameOfCommunity')}
            value={entries.name ?? ''}
            onChangeText={props.changeName}
            autoCorrect={false}
            maxLength={Infinity}
            autoFocus
          />
          <Input
            testID="editCommunity:id/description"
            name={i18n.t('whatCommunityAbout')}
            value={entries.description ?? ''}
            onChangeText={props.changeDescription}
            autoCorrect={false}
            multiline
            blurOnSubmit={false}
            maxLength={Infinity}
            heightInputContainerStyle={styles.description}
          />
        </View>
        <ListItem
          title={publicTitle}
          subtitle={i18n.t('createChallenge.additional.makePublicDescription')}
          hideChevron
          rightElement={
            <Switch
              value={props.isPublic}
              onValueChange={props.togglePublic}
              accessibilityLabel={publicTitle}
            />
          }
        />
      </ScrollView>
      <CirclesSpinner isVisible={props.isSaving} />
    </View>
  );
});

const styles = StyleSheet.create({
  screen: { flex: 1 },
  content: { paddingBottom: spacing.s7 },
  fields: { paddingHorizontal: commonPadding },
  description: { height: DESCRIPTION_HEIGHT },
});
