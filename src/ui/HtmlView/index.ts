export { HtmlText } from './HtmlText';
export { HtmlView, type HtmlViewProps } from './HtmlView';
