import { useTranslator } from '@/core/hooks/useTranslator';

import { VerifyPage } from '../VerifyPage';

import { WithVerifyBase } from './useVerify';

/** Waits until the new member has confirmed their address; then their session starts. */
export const Verify = WithVerifyBase(function Verify({ isVerified, ...props }) {
  const i18n = useTranslator();
  if (isVerified) return null;
  return (
    <VerifyPage
      {...props}
      title={i18n.t('verificationEmailTitle')}
      messages={[i18n.t('pleaseVerifyEmailMessage1'), i18n.t('pleaseVerifyEmailMessage2')]}
    />
  );
});
