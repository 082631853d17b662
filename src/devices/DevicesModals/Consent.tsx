/*
 * Builds the consent text from translated pieces, with the device's and the program's names set
 * between them in medium weight.
 */
import { StyleSheet, View } from 'react-native';

import { useTranslator } from '@/core/hooks/useTranslator';
import { spacing } from '@/theme';
import { Text } from '@/ui';

interface Props {
  deviceName?: string;
  programName?: string;
  pointsName: string;
}

/**
 * Adds a space on both sides, because the pieces around it are joined without one. The program's
 * name is written out separately since it takes a space in front and none after.
 */
const Bold = ({ children }: { children?: string }) => (
  <Text size="smMedium">{` ${children} `}</Text>
);

/** Who gets the member's data, and what for. */
export function Consent({ deviceName, programName, pointsName }: Props) {
  const i18n = useTranslator();
  // Passes pointsName to each piece, so a translation may place it in whichever one it likes.
  const say = (part: string) => i18n.t(`appsDevices.connectModal.${part}`, { pointsName });
  return (
    <View>
      <Text size="smRegular" style={styles.first}>
        {say('paragraph1Part1')}
        <Bold>{say('paragraph1Part2')}</Bold>
        {say('paragraph1Part3')}
      </Text>
      <Text size="smRegular">
        {say('paragraph2Desc1')}
        <Bold>{say('paragraph2Desc2')}</Bold>
        {say('paragraph2Desc3')}
        <Bold>{deviceName}</Bold>
        {say('paragraph2Desc4')}
        <Text size="smMedium">{` ${programName}`}</Text>
        {say('paragraph2Desc5')}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({ first: { marginBottom: spacing.s3 } });
