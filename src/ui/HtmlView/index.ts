export { HtmlText, type TagStyles } from './HtmlText';
export { HtmlView, type HtmlViewProps } from './HtmlView';
