// The gallery's pages by title.

export { AmountsPage as Amounts } from './AmountsPage';
export { AsyncContentPage as AsyncContent } from './AsyncContentPage';
export { BannersPage as Banners } from './BannersPage';
export { ButtonsPage as Buttons } from './ButtonsPage';
export { CaptchaPage as Captcha } from './CaptchaPage';
export { CardsPage as Cards } from './CardsPage';
export { ChoicesPage as Choices } from './ChoicesPage';
export { ColoursPage as Colours } from './ColoursPage';
export { DatesPage as Dates } from './DatesPage';
export { FeedbackPage as Feedback } from './FeedbackPage';
export { FormsPage as Forms } from './FormsPage';
export { HtmlPage as Html } from './HtmlPage';
export { IconsPage as Icons } from './IconsPage';
export { InputsPage as Inputs } from './InputsPage';
export { ListsPage as Lists } from './ListsPage';
export { ModalsPage as Modals } from './ModalsPage';
export { NotificationsPage as Notifications } from './NotificationsPage';
export { PhonesPage as Phones } from './PhonesPage';
export { PicturesPage as Pictures } from './PicturesPage';
export { ProgressPage as Progress } from './ProgressPage';
export { SelectsPage as Selects } from './SelectsPage';
export { SwipersPage as Swipers } from './SwipersPage';
export { SystemModalsPage as SystemModals } from './SystemModalsPage';
export { TabsPage as Tabs } from './TabsPage';
export { TooltipsPage as Tooltips } from './TooltipsPage';
export { TypographyPage as Typography } from './TypographyPage';
