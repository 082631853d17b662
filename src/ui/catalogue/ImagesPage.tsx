/*
 * Shows how pictures are drawn, chosen and used as cards. Two bundled assets feed nearly all
 * samples, so the variants differ by their props and not by their content. Only the first uploader
 * keeps state: the address it reports is stored and handed back to it as its picture. The
 * remaining samples have handlers that do nothing, while the navigation object is passed on to the
 * uploaders and the touchable cards.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import type { AppNavigation } from '@/core/navigationRef';
import { baseColors, spacing } from '@/theme';

import { Image } from '../Image';
import { ImageUploader } from '../ImageUploader';
import { Text } from '../Text';
import { TouchableItem } from '../TouchableItem';

import { LONG_TEXT } from './samples';
import { Specimen, Specimens, State } from './Specimen';

/**
 * In React Native, require of an image yields a numeric asset id, hence the annotation. The path
 * must be a literal, because the bundler resolves it at build time.
 */
const LOGO: number = require('../../../assets/editions/tavlin/icon.png');
/**
 * The SVG is also treated as a numeric asset and goes through the same source prop as the bitmap.
 * It is drawn twice, the second time with svgColor.
 */
const LEAF: number = require('../../../assets/drawings/group.svg');

/**
 * Closes the loop around ImageUploader: fileChanged delivers the new address, the state keeps it,
 * and the next render passes it in as picture. The first callback argument is left unused.
 */
function Uploader({ navigation }: { navigation: AppNavigation }) {
  // Undefined until a picture is chosen, which is the empty state the sample starts from.
  const [picture, setPicture] = useState<string>();
  return (
    <ImageUploader
      entityType="team"
      navigation={navigation}
      picture={picture}
      isDeletedPictureEmpty
      fileChanged={(_base64, address) => setPicture(address)}
    />
  );
}

/** Pictures, the fields that take them, and the cards that carry them. */
export function ImagesPage({ navigation }: { navigation: AppNavigation }) {
  // Also serves as fileChanged for the second uploader, so a choice made there is not recorded by
  // this page.
  const press = () => {};
  // The failing address is part of the sample, and its grey background keeps the square visible
  // when nothing loads. Where cards are mapped from LOGO and null, String(image) gives each a
  // distinct key, and Boolean(image) fades only the one with a picture. The suggested images
  // repeat one asset four times, so they look alike.
  return (
    <Specimens>
      <Specimen name="Image" about="Pictures of the app and from the platform, SVG included.">
        <State name="a bitmap, an SVG, the same recoloured, an address that leads nowhere">
          <View style={styles.row}>
            <Image source={LOGO} style={styles.small} />
            <Image source={LEAF} style={styles.small} />
            <Image source={LEAF} style={styles.small} svgColor={baseColors.danger} />
            <Image
              source={{ uri: 'http://nowhere.localhost:1/picture.png' }}
              style={[styles.small, { backgroundColor: baseColors.grey85 }]}
            />
          </View>
        </State>
        <State name="with an icon, with content over it, as a background">
          <View style={styles.row}>
            <View style={styles.small}>
              <Image source={LOGO} style={styles.small} thumbnailIconName="play" />
            </View>
            <View style={styles.small}>
              <Image
                source={LOGO}
                style={styles.small}
                onImageContent={
                  <Text size="xsBold" color={baseColors.white} style={styles.caption}>
                    New
                  </Text>
                }
              />
            </View>
            <Image source={LOGO} style={[styles.small, styles.centred]}>
              <Text size="smBold" color={baseColors.white}>
                12
              </Text>
            </Image>
          </View>
        </State>
      </Specimen>
      <Specimen name="ImageUploader" about="The cover picture of what is being created.">
        <State name="empty until a picture is chosen" isWide>
          <Uploader navigation={navigation} />
        </State>
        <State name="a picture that its administrator keeps, with suggestions" isWide>
          <ImageUploader
            entityType="event"
            navigation={navigation}
            isEditing
            isAdminCreated
            suggestedImages={[LOGO, LOGO, LOGO, LOGO]}
            fileChanged={press}
          />
        </State>
      </Specimen>
      <Specimen
        name="TouchableItem"
        about="A card or a row with a picture; all of it is one button."
      >
        <State name="a card with a gradient, and the form that runs from the left">
          {[false, true].map((isFromLeft) => (
            <TouchableItem
              key={String(isFromLeft)}
              navigation={navigation}
              onPressSingle={press}
              image={LOGO}
              imageHeight={150}
              imageAreaStyle={styles.card}
              isGradientFadedImage
              topChallengeGradient={isFromLeft}
              isLibraryPage
              featuredTag={
                <Text size="xsBold" color={baseColors.white}>
                  Featured
                </Text>
              }
            />
          ))}
        </State>
        <State name="faded, and without a picture">
          <View style={styles.row}>
            {[LOGO, null].map((image) => (
              <TouchableItem
                key={String(image)}
                navigation={navigation}
                onPressSingle={press}
                image={image}
                imageHeight={100}
                imageAreaStyle={[styles.card, { backgroundColor: baseColors.grey85 }]}
                isFadedImage={Boolean(image)}
              />
            ))}
          </View>
        </State>
        <State name="rows with separators and a long text">
          {['Water bottle', LONG_TEXT].map((text) => (
            <View key={text}>
              <TouchableItem
                navigation={navigation}
                onPressSingle={press}
                image={LOGO}
                imageWidth={50}
                imageHeight={50}
                hasImageContainMode
                hasShadow={false}
                separator
                underlayColor={baseColors.grey85}
                mainContainerStyle={styles.listRow}
                innerContainerStyle={styles.inner}
              >
                <Text style={styles.text}>{text}</Text>
              </TouchableItem>
            </View>
          ))}
        </State>
      </Specimen>
    </Specimens>
  );
}

/**
 * inner lays a row's picture and text side by side, and the flex of text limits it to the
 * remaining width, so that the long sample wraps beside the picture of 50 instead of running past
 * the edge. small gives the picture samples one common square of 76.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: spacing.s2 },
  small: { width: 76, height: 76, borderRadius: spacing.s1 },
  centred: { alignItems: 'center', justifyContent: 'center', overflow: 'hidden' },
  caption: { padding: spacing.s0 },
  card: { marginRight: 0, marginBottom: spacing.s5, borderRadius: spacing.s1 },
  listRow: { paddingVertical: spacing.s3 },
  inner: { flexDirection: 'row', alignItems: 'center' },
  text: { flex: 1 },
});
