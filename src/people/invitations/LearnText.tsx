/*
 * Draws the body of a dialog that explains friends and family: the given paragraphs, a heading,
 * and two icons with a caption each. The translator and the paragraphs come in as props, so the
 * component reads no state itself. The dialog's icon, colour, title and button label are built by
 * a separate function from the same translator. Both halves take their icons from the constants
 * that the rows of people use too.
 */
import { StyleSheet, View } from 'react-native';

import type { Translator } from '@/i18n';
import { baseColors, spacing } from '@/theme';
import { Icon, Text } from '@/ui';

import { USER_CHECK_ICON, USER_PLUS_ICON } from './constants';

/**
 * Without a color the Icon gets undefined and falls back on its own default, as the check icon
 * does here.
 */
const Legend = ({ name, color, text }: { name: string; color?: string; text: string }) => (
  <View style={styles.icon}>
    <Icon name={name} type="light" size={spacing.s7} color={color} />
    <Text size="smRegular">{text}</Text>
  </View>
);

/** What friends and family are, and what their icons mean. */
export const LearnText = ({ i18n, paragraphs }: { i18n: Translator; paragraphs: string[] }) => (
  <View style={styles.texts}>
    {paragraphs.map((text) => (
      <Text key={text} size="smRegular">
        {text}
      </Text>
    ))}
    <Text size="mdMedium" style={styles.heading}>
      {i18n.t('friendsAndFamily.learnModal.whatIconsMean')}
    </Text>
    <View style={styles.icons}>
      <Legend
        name={USER_PLUS_ICON}
        color={baseColors.secondary}
        text={i18n.t('friendsAndFamily.learnModal.canAdd')}
      />
      <Legend name={USER_CHECK_ICON} text={i18n.t('friendsAndFamily.learnModal.added')} />
    </View>
  </View>
);

/** The rest of the dialog that shows it. */
export const learnMoreModalProps = (i18n: Translator) => ({
  iconName: USER_PLUS_ICON,
  iconBackgroundColor: baseColors.primary,
  title: i18n.t('friendsAndFamily.learnModal.title'),
  buttonTitle: i18n.t('got_it'),
});

const styles = StyleSheet.create({
  texts: { gap: spacing.s3 },
  heading: { textAlign: 'center' },
  icons: { flexDirection: 'row', justifyContent: 'center', gap: spacing.s7 },
  icon: { alignItems: 'center', gap: spacing.s0 },
});
