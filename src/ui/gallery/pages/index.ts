// The gallery's pages, under their titles; one line each.
export { ButtonsPage as Buttons } from './ButtonsPage';
export { ChoicesPage as Choices } from './ChoicesPage';
export { ColoursPage as Colours } from './ColoursPage';
export { FeedbackPage as Feedback } from './FeedbackPage';
export { FormsPage as Forms } from './FormsPage';
export { HtmlPage as Html } from './HtmlPage';
export { IconsPage as Icons } from './IconsPage';
export { InputsPage as Inputs } from './InputsPage';
export { PicturesPage as Pictures } from './PicturesPage';
export { SelectsPage as Selects } from './SelectsPage';
export { TypePage as Type } from './TypePage';
