import { getCurrentUser } from '@/core/selectors';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { useTranslator } from '@/core/hooks/useTranslator';
import { actions, constants, selectors } from '@/session';
import { Alert } from '@/ui';

/** The ways to take a linked account away, each after what the member has to know first. */
export function useUnlinking() {
  const i18n = useTranslator();
  const dispatch = useAppDispatch();
  const { email } = useAppSelector(getCurrentUser);
  const isLastAccount = useAppSelector(selectors.isLastEnabledExternalAccount);

  const ask = (textKey: string, confirmKey: string, onConfirm: () => void) =>
    Alert.alert?.('', i18n.t(textKey, { email }), [
      { text: i18n.t(confirmKey), isPrimary: true, onPress: onConfirm },
      { text: i18n.t('button_cancel'), style: 'cancel' },
    ]);

  /** Without its last linked account the member signs in with a password, and needs a new one. */
  const confirm = (disconnect: () => void) => {
    if (isLastAccount) {
      ask('auth.linkAccount.lastAccountMessage', 'reset_password', disconnect);
    } else disconnect();
  };

  return {
    unlinkService: (ssotype: string) =>
      confirm(() => void dispatch(actions.disconnectExternalAccount({ ssotype }, isLastAccount))),

    unlinkCorporate: () =>
      confirm(() => {
        const account = { ssotype: constants.EXTERNAL_SERVICES.corporate };
        const unlink = () => void dispatch(actions.unlinkCorporateAccount(account, isLastAccount));
        if (isLastAccount) unlink();
        else ask('auth.linkAccount.unlinkCorpAccountMessage', 'ok', unlink);
      }),
  };
}
