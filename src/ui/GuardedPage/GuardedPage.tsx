import { openUrl } from '@/core/utils/links';
import { systemLinks } from '@/platform/links';
import { WebView } from '@/platform/WebView';

import { readMessage, TELL, toPage } from './page';

/** Opens a link of the page outside it, when the phone can. */
async function openLink(address: string): Promise<void> {
  if (await systemLinks.canOpen(address).catch(() => false)) openUrl(address);
}

interface Props {
  /** HTML from outside, of which no script runs. */
  text: string;
  /** How it looks, as a `<style>` element. */
  pageStyle: string;
  /** Learns how high the whole page is. */
  onHeight: (height: number) => void;
  scrollEnabled?: boolean;
  nestedScrollEnabled?: boolean;
}

/** An article, or a programme's terms: a text from outside that is a page of its own. */
export function GuardedPage({ text, pageStyle, onHeight, ...rest }: Props) {
  const onMessage = (message: string) => {
    const { height, link } = readMessage(message);
    if (height !== undefined) onHeight(height);
    if (link) void openLink(link);
  };
  return (
    <WebView
      {...rest}
      html={toPage(text, pageStyle)}
      isGuarded
      injectedJavaScript={TELL}
      onMessage={onMessage}
      scalesPageToFit={false}
    />
  );
}
