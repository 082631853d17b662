import { isQuarn } from '@/core/selectors';
import { useAppSelector } from '@/core/state';
import { useTranslator } from '@/core/hooks/useTranslator';
import { Button } from '@/ui';

interface Props {
  onPress: () => void;
  isEnabled?: boolean;
  isSending?: boolean;
  testID?: string;
}

/** Goes on from a step of the registration. */
export function NextButton({ onPress, isEnabled = true, isSending = false, testID }: Props) {
  const i18n = useTranslator();
  const isQuarnEdition = useAppSelector(isQuarn);
  return (
    <Button
      label={i18n.t('next')}
      type={isSending ? 'processing' : isEnabled ? 'primary' : 'disabled'}
      halfOpacityButton={!isEnabled && !isSending}
      disabled={!isEnabled || isSending}
      useQuarnColors={isQuarnEdition}
      onPress={onPress}
      testID={testID}
    />
  );
}
