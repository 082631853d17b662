let opened: Window | null = null;

export const inAppBrowser = {
  open: (url: string): void => {
    opened = window.open(url, 'in-app-browser', 'width=420,height=760');
  },
  signOn: (url: string, _scheme: string): void => inAppBrowser.open(url),
  close: (): void => {
    opened?.close();
    opened = null;
  },
};
