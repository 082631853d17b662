/*
 * Draws the list of sign-in accounts from the rows that useLinkAccounts builds. A tap runs a row's
 * link action, and a swipe on a linked row uncovers the button that disconnects it. With no
 * enabled services and nothing loading, a retry panel or an empty message appears, depending on
 * whether loading failed. A blocking loader covers the screen while an account or the programme
 * details are being worked on.
 */
import { ScrollView, StyleSheet, View } from 'react-native';

import { LIST_OPTION_TYPES } from '@/core/constants';
import { useTranslator } from '@/core/hooks/useTranslator';
import { baseColors, commonPadding, spacing } from '@/theme';
import {
  BlockingLoading,
  EmptyListSimple,
  FixedHeader,
  Icon,
  ListOptionPopup,
  LoadingFailed,
  Swipeout,
  Text,
  useFixedHeader,
} from '@/ui';

import { WithLinkAccountsBase, type AccountRow } from './useLinkAccounts';

const BUTTON_WIDTH = 100;

/**
 * The tap stays active on a linked row, since the link action itself answers that the account is
 * linked already. Swiping is disabled on an unlinked row, which has nothing to disconnect.
 */
function Row({ title, icon, isLinked, link, disconnect }: AccountRow) {
  const i18n = useTranslator();
  const button = {
    component: (
      <Text size="smMedium" color={baseColors.white} style={styles.buttonText}>
        {i18n.t('button_disconnect')}
      </Text>
    ),
    backgroundColor: baseColors.danger,
    onPress: disconnect,
  };
  return (
    <Swipeout
      right={isLinked ? [button] : undefined}
      buttonWidth={BUTTON_WIDTH}
      backgroundColor={baseColors.white}
      autoClose
      disabled={!isLinked}
    >
      <ListOptionPopup
        title={title}
        leftIcon={<Icon {...icon} size={spacing.s5} />}
        rightIcon={
          <Icon
            name={isLinked ? 'check' : 'plus'}
            type="light"
            size={spacing.s3}
            color={baseColors.primary}
          />
        }
        type={LIST_OPTION_TYPES.ACTION_BUTTON}
        action={link}
      />
    </Swipeout>
  );
}

/** The outside accounts by which a member signs in: to link, and by a swipe to take away. */
export const LinkAccounts = WithLinkAccountsBase(function LinkAccounts(props) {
  // The isLoading condition below keeps the empty message from showing while the services are
  // still on their way.
  const { navigation, title, rows, noEnabledServices, emptyMessage, isLoading } = props;
  const header = useFixedHeader();
  return (
    <View style={styles.screen}>
      <ScrollView
        contentContainerStyle={styles.content}
        scrollEventThrottle={16}
        onScroll={header.onScroll}
      >
        <FixedHeader
          title={title}
          navigation={navigation}
          style={styles.header}
          onRef={header.onRef}
        />
        {noEnabledServices &&
          !isLoading &&
          (props.hasFailed ? (
            <LoadingFailed onRetry={props.retry} />
          ) : (
            <EmptyListSimple message={emptyMessage} />
          ))}
        {rows.map((row) => (
          <Row key={row.service} {...row} />
        ))}
      </ScrollView>
      <BlockingLoading isLoading={isLoading} />
    </View>
  );
});

/**
 * With flexGrow the content fills the screen even when the list is short, and can still grow
 * beyond it and scroll. The side padding is on the header rather than the content, which leaves
 * the rows the full width.
 */
const styles = StyleSheet.create({
  screen: { flex: 1 },
  content: { flexGrow: 1, paddingBottom: spacing.s7 },
  header: { paddingHorizontal: commonPadding },
  buttonText: { textAlign: 'center' },
});
