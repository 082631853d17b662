import { useTranslator } from '@/core/hooks/useTranslator';
import { Pulsing, Text } from '@/ui';
import type { TextProps } from '@/ui/Text';

/** Stands in for numbers that the platform is still working out. */
export function UpdatingText(props: Omit<TextProps, 'children'>) {
  const i18n = useTranslator();
  return (
    <Pulsing>
      <Text {...props}>{i18n.t('updating')}</Text>
    </Pulsing>
  );
}
