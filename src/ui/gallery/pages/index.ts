// The gallery's pages, under their titles; one line each.
export { ButtonsPage as Buttons } from './ButtonsPage';
export { ColoursPage as Colours } from './ColoursPage';
export { FeedbackPage as Feedback } from './FeedbackPage';
export { HtmlPage as Html } from './HtmlPage';
export { IconsPage as Icons } from './IconsPage';
export { PicturesPage as Pictures } from './PicturesPage';
export { TypePage as Type } from './TypePage';
