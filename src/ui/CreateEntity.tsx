import { StyleSheet, View } from 'react-native';

import { withLogic } from '@/core/logic';
import { useTranslator } from '@/core/hooks/useTranslator';
import { appFonts, baseColors, commonPadding, layoutStyle, spacing } from '@/theme';

import { Button } from './Button';
import { Image, type ImageProps } from './Image';
import { Text } from './Text';
import { ViewAllButton } from './ViewAllButton';

export interface CreateEntityProps {
  /** The section's heading. */
  entityName: string;
  title: string;
  subtitle?: string;
  buttonLabel: string;
  buttonHandler: () => void;
  image: ImageProps['source'];
  viewAllPress?: () => void;
  separator?: boolean;
}

export const WithCreateEntityBase = withLogic((_: CreateEntityProps) => ({
  i18n: useTranslator(),
}));

/** An empty section of the explore tab: it invites the member to create the first item. */
export const CreateEntity = WithCreateEntityBase(function CreateEntity(props) {
  const { subtitle, viewAllPress, separator, i18n } = props;
  return (
    <>
      <View style={styles.section}>
        <View style={styles.heading}>
          <Text role="heading" size="xlBold" style={styles.name}>
            {props.entityName}
          </Text>
          {viewAllPress && <ViewAllButton text={i18n.t('viewAllButton')} onPress={viewAllPress} />}
        </View>
        <View style={[styles.card, { backgroundColor: baseColors.grey90 }]}>
          <Image source={props.image} contentFit="contain" style={styles.image} />
          <Text color={baseColors.grey20} style={styles.title}>
            {props.title}
          </Text>
          {subtitle ? (
            <Text size="smRegular" color={baseColors.grey40} style={styles.subtitle}>
              {subtitle}
            </Text>
          ) : null}
          <Button
            label={props.buttonLabel}
            size="small"
            onPress={() => props.buttonHandler()}
            style={styles.button}
            textStyle={styles.buttonText}
          />
        </View>
      </View>
      {separator && <View style={[layoutStyle.separator, styles.line]} />}
    </>
  );
});

export const styles = StyleSheet.create({
  section: { marginVertical: spacing.s1 },
  heading: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: commonPadding,
  },
  name: { flexShrink: 1 },
  card: {
    alignItems: 'center',
    padding: spacing.s7,
    marginVertical: spacing.s1,
    marginHorizontal: spacing.s3,
    borderRadius: spacing.s1,
  },
  image: { width: '100%', height: 48 },
  title: { marginTop: spacing.s3, textAlign: 'center' },
  subtitle: { marginTop: spacing.s1, textAlign: 'center' },
  button: { marginTop: spacing.s5, minHeight: spacing.s7 },
  buttonText: { ...appFonts.smMedium, paddingHorizontal: spacing.s1 },
  line: { marginHorizontal: commonPadding },
});
