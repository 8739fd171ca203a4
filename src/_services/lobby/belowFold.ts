export { JackpotsWidgets } from '@/_services/jackpots/screens/JackpotsWidgets';
export { HomepageTournamentsSlider } from './HomepageTournamentsSlider';
export { MyTopWins } from './MyTopWins';
