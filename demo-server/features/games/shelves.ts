/**
 * The games by the style of their cover. Columns: name, emblem (an icon of the set `game-icons`), provider, categories.
 * To add a game, add a line and run `npx tsx scripts/art/demo/draw.ts`, which draws its cover.
 */
export const shelves = {
  neon: `
    Neon Ronin          | samurai-helmet      | kitsune     | slots top bonus-buy
    Midnight Circuit    | race-car            | quartzlight | slots new
    Synthwave Sevens    | palm-tree           | quartzlight | slots top
    Laser Lynx          | lynx-head           | kitsune     | slots megaways
    Arcade Aces         | retro-controller    | copperfox   | slots hold-and-win
    Skyline Rush        | rocket              | quartzlight | crash top new
    Plinko Pulse        | ball-pyramid        | quartzlight | plinko top
    Chrome Cobra        | rattlesnake         | emberline   | slots bonus-buy
    Voltage Vixen       | fox-head            | quartzlight | slots hold-and-win
    Retro Rocketeer     | jet-pack            | quartzlight | crash
    Hologram Heart      | techno-heart        | quartzlight | slots jackpots
    Cyber Scorpion      | scorpion            | kitsune     | slots megaways
    Turbo Shibuya       | full-motorcycle-helmet | kitsune  | slots
    Disco Supernova     | mesh-ball           | quartzlight | slots bonus-buy new
    Nightshift DJ       | headphones          | eg          | slots
    Matchday Live       | soccer-ball         | spt         | top`,
  deco: `
    The Gilded Hour     | pocket-watch        | aurelia     | slots top jackpots
    Madame Fortuna      | crystal-ball        | aurelia     | slots new
    Velvet Saxophone    | saxophone           | eg          | slots
    Diamond Boulevard   | cut-diamond         | aurelia     | slots jackpots top
    Champagne Express   | champagne-cork      | grandsalon  | slots hold-and-win
    Royale Roulette     | cartwheel           | aurelia     | tables roulette top
    Blackjack Parlour   | ace                 | aurelia     | tables blackjack top
    Baccarat Riviera    | queen-crown         | aurelia     | tables baccarat
    Midnight Martini    | martini             | aurelia     | slots bonus-buy
    Pearls for Josephine | pearl-necklace     | aurelia     | slots jackpots
    The Monocle Club    | top-hat             | grandsalon  | slots megaways
    Swan Lake Suite     | swan                | aurelia     | slots
    Plinko Palace       | pool-triangle       | aurelia     | plinko
    The Emerald Affair  | emerald-necklace    | aurelia     | slots hold-and-win new
    Gramophone Gold     | trumpet             | grandsalon  | slots`,
  night: `
    Moonlit Pack        | wolf-howl           | moonhare    | slots top megaways
    Owl of the North    | owl                 | moonhare    | slots new
    The Ninth Wizard    | warlock-hood        | moonhare    | slots bonus-buy
    Starfall Stag       | deer-head           | moonhare    | slots hold-and-win top
    Raven Court         | raven               | moonhare    | slots jackpots
    Lanterns Adrift     | lantern-flame       | kitsune     | slots
    Castle Vesper       | elven-castle        | moonhare    | slots megaways
    Unicorn at Dusk     | unicorn             | moonhare    | slots
    The Sleepless Fox   | fox                 | moonhare    | slots bonus-buy
    Silver Sorceress    | woman-elf-face      | moonhare    | slots jackpots new
    Griffin's Vigil     | griffin-symbol      | moonhare    | slots hold-and-win
    Moth to the Moon    | butterfly           | moonhare    | slots
    Excalibur Rising    | sword-in-stone      | moonhare    | slots top
    The Crystal Hart    | crystal-cluster     | moonhare    | slots
    Fable of the Hare   | rabbit              | moonhare    | slots megaways`,
  fruit: `
    Cherry Parade       | cherry              | sugarmill   | slots top jackpots
    Juicy Royals        | pineapple           | sugarmill   | slots
    Melon Mambo         | watermelon          | sugarmill   | slots new hold-and-win
    Tangerine Tango     | tangerine           | marina      | slots
    Berry Big Top       | strawberry          | sugarmill   | slots megaways
    Lemon Lightning     | cut-lemon           | copperfox   | slots bonus-buy
    Vineyard Royale     | grapes              | marina      | slots
    Banana Bandits      | banana-bunch        | sugarmill   | slots hold-and-win
    Peach Perfect       | peach               | sugarmill   | slots
    Kiwi Cascade        | kiwi-fruit          | sugarmill   | slots megaways new
    Orange Crush Hour   | orange-slice        | copperfox   | slots
    Raspberry Rumble    | raspberry           | sugarmill   | slots bonus-buy
    Pear-adise          | pear                | sugarmill   | slots
    Coconut Cabaret     | coconuts            | marina      | slots
    Apple of Fortune    | shiny-apple         | sugarmill   | slots jackpots`,
  gold: `
    Tomb of Amentet     | anubis              | emberline   | slots top bonus-buy
    Scarab Ascending    | gold-scarab         | emberline   | slots hold-and-win top
    Eye of the Dunes    | eye-of-horus        | emberline   | slots new
    Cleopatra's Cipher  | cleopatra           | aurelia     | slots jackpots
    Temple of the Sun   | mayan-pyramid       | emberline   | slots megaways
    Minotaur's Bargain  | minotaur            | emberline   | slots
    Laurels of Olympia  | laurel-crown        | aurelia     | slots new top
    Bastet's Nine Lives | bastet              | emberline   | slots hold-and-win
    Sphinx Riddler      | egyptian-sphinx     | emberline   | slots
    Falcon of Edfu      | horus               | emberline   | slots megaways
    Medusa's Mirror     | medusa-head         | aurelia     | slots bonus-buy
    Nefertiti's Garden  | nefertiti           | aurelia     | slots jackpots
    Spartan Vow         | spartan-helmet      | emberline   | slots
    Pegs of Pharaoh     | great-pyramid       | emberline   | plinko new
    Pegasus Ascent      | pegasus             | aurelia     | crash`,
  candy: `
    Bonbon Bay          | wrapped-sweet       | sugarmill   | slots top
    Lollipop Lagoon     | spiral-lollipop     | sugarmill   | slots bonus-buy
    Cupcake Cascade     | cupcake             | sugarmill   | slots megaways new
    Gingerbread Heist   | gingerbread-man     | sugarmill   | slots hold-and-win
    Donut Derby         | donut               | sugarmill   | slots
    Sundae Spins        | ice-cream-cone      | sugarmill   | slots jackpots
    Cookie Comet        | cookie              | sugarmill   | slots
    Jellybean Jam       | jelly-beans         | sugarmill   | slots megaways
    Cake Tower Climb    | stairs-cake         | sugarmill   | crash new
    Popcorn Pandas      | popcorn             | sugarmill   | slots
    Candy Cane Lane     | candy-canes         | sugarmill   | slots hold-and-win
    Gummy Bear Gala     | jelly               | sugarmill   | slots bonus-buy
    Chocolate Vault     | chocolate-bar       | sugarmill   | slots jackpots top
    Balloon Dog Day     | balloon-dog         | sugarmill   | slots
    Sugar Plinko        | bubbles             | sugarmill   | plinko`,
  ocean: `
    Kraken's Ransom     | giant-squid         | oldharbour  | slots top bonus-buy
    Pearl Diver Deluxe  | diving-helmet       | oldharbour  | slots hold-and-win
    Captain Marlowe     | pirate-captain      | oldharbour  | slots top
    Tide of Tridents    | triton-head         | oldharbour  | slots megaways
    Big Reef Fishing    | angler-fish         | oldharbour  | slots new
    Siren's Shallows    | mermaid             | oldharbour  | slots jackpots
    Dolphin Dividend    | dolphin             | oldharbour  | slots
    The Sunken Galleon  | galleon             | oldharbour  | slots hold-and-win
    Shark Alley         | shark-jaws          | oldharbour  | slots bonus-buy
    Seahorse Serenade   | seahorse            | oldharbour  | slots
    Old Turtle's Map    | sea-turtle          | oldharbour  | slots megaways
    Octopus Orchestra   | octopus             | oldharbour  | slots new
    Lighthouse Luck     | lighthouse          | oldharbour  | slots
    Skull Cove          | pirate-skull        | oldharbour  | slots jackpots
    The Lucky Angler    | fishing             | oldharbour  | slots top`,
  ember: `
    Dragon's Tithe      | dragon-head         | emberline   | slots top jackpots
    Inferno Foundry     | anvil-impact        | emberline   | slots hold-and-win
    Phoenix Draw        | fire-tail           | emberline   | slots new bonus-buy
    Bull of Vulcan      | bull                | emberline   | slots megaways
    Hellfire Jukebox    | guitar              | copperfox   | slots
    Aviatrix Ace        | biplane             | copperfox   | crash top
    Volcano Vault       | volcano             | emberline   | slots jackpots
    Devil's Due         | devil-mask          | emberline   | slots bonus-buy
    Ifrit's Lamp        | magic-lamp          | emberline   | slots hold-and-win new
    Salamander Seven    | salamander          | emberline   | slots
    Burning Aces        | fire-ace            | emberline   | slots megaways
    Hammer of Embers    | thor-hammer         | emberline   | slots top
    Chili Con Carats    | chili-pepper        | emberline   | slots
    Hound of Cinders    | hound               | emberline   | slots
    Cauldron Boil       | cauldron            | emberline   | slots`,
  jade: `
    Fortune Koi         | double-fish         | kitsune     | slots top hold-and-win
    Jade Empress        | lotus-flower        | kitsune     | slots jackpots
    Panda's Lucky Tea   | panda               | kitsune     | slots
    Twin Dragon Gate    | double-dragon       | kitsune     | slots megaways top
    Red Lantern Riches  | asian-lantern       | kitsune     | slots new
    Tiger and Crane     | tiger-head          | kitsune     | slots bonus-buy
    Pagoda of Plenty    | pagoda              | kitsune     | slots hold-and-win
    Monkey King's Feast | monkey              | kitsune     | slots
    Eight Coins of Wu   | yunluo              | kitsune     | slots jackpots
    Paper Crane Wishes  | paper-crane         | kitsune     | slots
    Shrine of Foxes     | shinto-shrine       | kitsune     | slots megaways
    Bonsai Bonus        | bonsai-tree         | kitsune     | slots new
    Golden Gong Show    | gong                | kitsune     | slots bonus-buy
    Teahouse of Tides   | teapot              | kitsune     | slots
    Year of the Rooster | rooster             | kitsune     | slots`,
  saloon: `
    Dusty Gulch Duel    | revolver            | copperfox   | slots top bonus-buy
    Sheriff Calloway    | justice-star        | copperfox   | slots
    Nugget Creek        | mine-wagon          | copperfox   | slots hold-and-win new
    Iron Horse Heist    | steam-locomotive    | copperfox   | slots megaways
    Wanted: Coyote Jack | wolf-head           | copperfox   | slots jackpots
    Bison Thunder       | bison               | copperfox   | slots top
    Saloon Showdown     | saloon              | copperfox   | slots bonus-buy
    Horseshoe Canyon    | horseshoe           | copperfox   | slots
    Whiskey Rapids      | barrel              | copperfox   | slots hold-and-win
    Stagecoach Stakes   | old-wagon           | copperfox   | slots
    Outlaw Rosie        | bandit              | copperfox   | slots megaways new
    Dynamite Dividends  | dynamite            | copperfox   | slots jackpots
    Prairie Eagle       | eagle-head          | copperfox   | slots
    Rattlesnake Ridge   | snake               | copperfox   | slots
    Lasso Lucky         | lasso               | copperfox   | slots`,
  frost: `
    Frost Giant's Keep  | ice-golem           | nordlys     | slots top hold-and-win
    Polar Jackpot       | polar-bear          | nordlys     | slots jackpots
    Valkyrie's Choice   | viking-helmet       | nordlys     | slots bonus-buy top
    Penguin Parade      | penguin             | nordlys     | slots new
    Mammoth March       | mammoth             | nordlys     | slots megaways
    Longship Legends    | drakkar             | nordlys     | slots
    The Snow Queen's Key | queen-crown        | nordlys     | slots jackpots
    Plinko Pines        | pine-tree           | nordlys     | plinko
    Yeti on the Loose   | sasquatch           | nordlys     | slots
    Runes of Ragna      | rune-stone          | nordlys     | slots megaways
    Avalanche Express   | mountaintop         | nordlys     | slots hold-and-win new
    Diamond Igloo       | igloo               | nordlys     | slots
    Arctic Wolf Pack    | direwolf            | nordlys     | slots bonus-buy
    Walrus Whist        | walrus-head         | nordlys     | slots
    Frozen Fortune      | snowflake-1         | nordlys     | slots top`,
  jungle: `
    Jaguar Temple       | feline              | wildgrove   | slots top megaways
    Gorilla Gold        | gorilla             | wildgrove   | slots hold-and-win top
    Toucan Tumble       | toucan              | wildgrove   | slots new
    Lost City of Ixa    | aztec-calendar-sun  | wildgrove   | slots jackpots
    Crocodile Creek     | croc-jaws           | wildgrove   | slots bonus-buy
    Elephant Elders     | elephant-head       | wildgrove   | slots
    The Golden Idol     | totem-mask          | wildgrove   | slots hold-and-win
    Chameleon Charm     | gecko               | wildgrove   | slots
    Parrot's Plunder    | parrot-head         | wildgrove   | slots megaways
    Flytrap Frenzy      | venus-flytrap       | wildgrove   | slots bonus-buy new
    Lion's Share        | lion                | wildgrove   | slots top jackpots
    Python Pass         | snake-totem         | wildgrove   | slots
    Frog Prince Falls   | frog-prince         | wildgrove   | slots
    Monkey Business Class | mandrill-head     | wildgrove   | slots
    Rhino Rampage       | rhinoceros-horn     | wildgrove   | slots`,
  gothic: `
    Count Valerian      | vampire-dracula     | blackgate   | slots top bonus-buy
    The Midnight Manor  | spooky-house        | blackgate   | slots
    Gargoyle's Gold     | gargoyle            | blackgate   | slots hold-and-win
    Book of Whispers    | spell-book          | blackgate   | slots top megaways
    Bride of the Crypt  | rose                | blackgate   | slots new
    The Plague Doctor   | plague-doctor-profile | blackgate | slots bonus-buy
    Bats in the Belfry  | evil-bat            | blackgate   | slots
    Phantom Organ       | pipe-organ          | blackgate   | slots jackpots
    Witch of Wormwood   | witch-flight        | blackgate   | slots megaways
    Black Cat Crossing  | cat                 | blackgate   | slots
    Frank & Stein       | frankenstein-creature | blackgate | slots hold-and-win new
    The Reaper Deals    | grim-reaper         | blackgate   | slots bonus-buy
    Pumpkin King        | pumpkin-lantern     | blackgate   | slots
    Spider's Ballroom   | masked-spider       | blackgate   | slots
    The Raven's Ring    | skull-ring          | blackgate   | slots jackpots`,
  space: `
    Ringed Riches       | ringed-planet       | orbitnine   | slots top megaways
    Comet Chaser        | comet-spark         | orbitnine   | crash top
    Captain Cosmo       | astronaut-helmet    | orbitnine   | slots new
    Little Green Gamblers | alien-stare       | orbitnine   | slots bonus-buy top
    Black Hole Bonanza  | black-hole-bolas    | orbitnine   | slots jackpots
    Hyperjump           | spaceship           | orbitnine   | crash new
    Saucer Safari       | ufo                 | orbitnine   | slots hold-and-win
    Moonbase Millions   | lunar-module        | orbitnine   | slots
    Robot Rodeo         | vintage-robot       | orbitnine   | slots megaways
    Meteor Miners       | asteroid            | orbitnine   | slots hold-and-win
    Orbit Plinko        | solar-system        | orbitnine   | plinko
    Galaxy Gold Rush    | galaxy              | orbitnine   | slots
    Laika's Lucky Star  | spoutnik            | orbitnine   | slots
    Stargate Sevens     | star-gate           | orbitnine   | slots bonus-buy
    Nebula Nights       | falling-star        | orbitnine   | slots`,
  theatre: `
    The Great Zanzini   | magic-hat           | bigtop      | slots top bonus-buy
    Masquerade at Nine  | carnival-mask       | bigtop      | slots jackpots top
    Ringmaster Rosa     | ringmaster          | bigtop      | slots new
    The Laughing Jester | jester-hat          | bigtop      | slots megaways
    Opera Ghost         | domino-mask         | bigtop      | slots
    Carousel of Crowns  | carousel            | bigtop      | slots hold-and-win
    Juggling Jackpots   | juggler             | bigtop      | slots jackpots
    Prima Ballerina     | ballerina-shoes     | bigtop      | slots
    The Knife Thrower   | thrown-daggers      | bigtop      | slots bonus-buy
    Drama Queens        | drama-masks         | bigtop      | slots new
    Ventriloquist's Vault | puppet            | bigtop      | slots
    Human Cannonball    | human-cannonball    | bigtop      | crash
    Encore!             | microphone          | bigtop      | slots megaways
    Tarot Tonight       | tarot-17-the-star   | bigtop      | slots hold-and-win
    King of Comedy      | card-joker          | bigtop      | slots`,
  brass: `
    Clockwork Dynasty   | clockwork           | brasswick   | slots top megaways
    The Brass Falcon    | steelwing-emblem    | brasswick   | slots bonus-buy
    Zeppelin Zero       | zeppelin            | brasswick   | crash top
    Professor Cogsworthy | steampunk-goggles  | brasswick   | slots new
    Submarine Sovereign | submarine           | brasswick   | slots jackpots
    Steam Baron         | mustache            | brasswick   | slots hold-and-win
    The Tesla Vault     | tesla-coil          | brasswick   | slots bonus-buy new
    Airship Armada      | air-balloon         | brasswick   | slots
    Mechanical Menagerie | spider-bot         | brasswick   | slots megaways
    Compass of Kings    | compass             | brasswick   | slots hold-and-win
    Iron Owl Express    | barn-owl            | brasswick   | slots
    The Alchemist's Hour | sands-of-time      | brasswick   | slots jackpots
    Gears of Plenty     | gears               | brasswick   | slots
    Piston Plinko       | pinball-flipper     | brasswick   | plinko
    Inventor's Lamp     | light-bulb          | brasswick   | slots`,
  meadow: `
    Lucky Leprechaun Lane | shamrock          | larkspur    | slots top jackpots
    Honeybee Hustle     | bee                 | larkspur    | slots hold-and-win top
    Barnyard Bandwagon  | rooster             | larkspur    | slots
    Pot of Clover       | clover              | larkspur    | slots new
    Piggy Bank Picnic   | piggy-bank          | larkspur    | slots hold-and-win
    Sunflower Spins     | sunflower           | larkspur    | slots megaways
    Hedgehog Hideaway   | hedgehog            | larkspur    | slots
    The Golden Goose    | goose               | larkspur    | slots jackpots
    Scarecrow's Secret  | scarecrow           | larkspur    | slots bonus-buy
    Windmill Wins       | windmill            | larkspur    | slots
    Mushroom Mayor      | mushroom-house      | larkspur    | slots megaways new
    Ladybird Lotto      | ladybug             | larkspur    | slots
    Sheep Happens       | sheep               | larkspur    | slots bonus-buy
    Tractor Pull        | farm-tractor        | larkspur    | crash
    Fairy Ring Riches   | fairy               | larkspur    | slots`,
  fiesta: `
    Día de los Dineros  | calavera            | papelina    | slots top megaways
    El Gran Luchador    | luchador            | papelina    | slots bonus-buy top
    Piñata Party        | pinata              | papelina    | slots hold-and-win
    Mariachi Millions   | maracas             | papelina    | slots jackpots
    Sombrero Sundown    | sombrero            | papelina    | slots new
    Cactus Cantina      | cactus-pot          | papelina    | slots
    Taco Tornado        | tacos               | papelina    | slots megaways
    Toro Loco           | bull-horns          | papelina    | slots bonus-buy
    Samba de Ouro       | feathered-wing      | papelina    | slots
    Fiesta Plinko       | balloons            | papelina    | plinko
    Guitarra de Oro     | guitar-bass-head    | papelina    | slots hold-and-win
    Iguana Bananza      | lizardman           | papelina    | slots new
    Fuego Flamenco      | handheld-fan        | papelina    | slots
    Llama Drama         | camel-head          | papelina    | slots
    Sol y Sombra        | heraldic-sun        | papelina    | slots jackpots`,
  comic: `
    Captain Payout      | cape                | bigtop      | slots top bonus-buy
    Boom Town Bonus     | unlit-bomb          | bigtop      | slots hold-and-win
    Doctor Multiplier   | mad-scientist       | bigtop      | slots megaways top
    Gorilla vs Robot    | mecha-head          | bigtop      | slots new
    The Masked Raccoon  | raccoon-head        | larkspur    | slots
    Knockout Kings      | boxing-glove        | bigtop      | slots bonus-buy
    Ka-Ching Kitty      | cat                 | bigtop      | slots jackpots
    Detective Dachshund | sherlock-holmes     | larkspur    | slots
    Dino Dash           | dinosaur-rex        | bigtop      | crash top
    Bank Job Bunnies    | robber              | larkspur    | slots hold-and-win new
    Pow! Sevens         | punch-blast         | bigtop      | slots
    Ray Gun Granny      | ray-gun             | orbitnine   | slots
    Skater Skunk        | skateboard          | larkspur    | slots
    Pizza Patrol        | pizza-slice         | bigtop      | slots megaways
    Zap Brannock        | lightning-trio      | bigtop      | slots`,
  reels: `
    Sevens on Fire      | flame               | copperfox   | slots top jackpots
    Triple Bar Gold     | gold-bar            | eg          | slots hold-and-win
    Lucky Bell 27       | ringing-bell        | cardinal    | slots top
    Diamond Reels Classic | gems              | aurelia     | slots jackpots
    Wild Clover 5       | clover              | copperfox   | slots new
    Hot Cherry Deluxe   | cherry              | copperfox   | slots
    Crown Joker         | card-joker          | cardinal    | slots megaways
    Star Burst 40       | round-star          | quartzlight | slots bonus-buy
    Royal Plums         | plum                | copperfox   | slots
    Double Dollar Dream | money-stack         | cardinal    | slots hold-and-win
    Magic Horseshoe     | horseshoe           | copperfox   | slots
    Lemon & Lime 10     | lemon               | copperfox   | slots new
    Vegas Vintage       | slot-machine        | copperfox   | slots bonus-buy
    Golden Grapes 20    | grapes              | copperfox   | slots
    Heart of Aces       | hearts              | aurelia     | slots`,
  felt: `
    European Roulette Gold | cartwheel        | cardinal    | tables roulette top
    French Roulette     | fleur-de-lys        | cardinal    | tables roulette
    Roulette Noir       | spiked-halo         | cardinal    | tables roulette new
    Twin Ball Roulette  | marbles             | cardinal    | tables roulette
    Pocket Roulette     | coinflip            | cardinal    | tables roulette
    Classic Blackjack   | card-ace-spades     | cardinal    | tables blackjack top
    Perfect Pairs 21    | card-queen-hearts   | cardinal    | tables blackjack
    Single Deck Duel    | card-king-spades    | cardinal    | tables blackjack new
    Pontoon Bay         | card-jack-diamonds  | cardinal    | tables blackjack
    Highroller Blackjack | crown-coin         | cardinal    | tables blackjack
    Punto Banco         | card-9-hearts       | cardinal    | tables baccarat top
    Dragon Baccarat     | dragon-spiral       | cardinal    | tables baccarat
    Baccarat Minuit     | card-8-clubs        | cardinal    | tables baccarat new
    Baccarat Privé      | card-king-diamonds  | cardinal    | tables baccarat
    Jacks or Better     | card-jack-clubs     | cardinal    | tables
    Harbour Stud        | poker-hand          | cardinal    | tables
    Deuces Wild         | card-2-spades       | cardinal    | tables
    Sic Bo Classic      | rolling-dices       | cardinal    | tables
    Craps Alley         | perspective-dice-six | cardinal   | tables
    Keno Club           | eight-ball          | cardinal    | tables`,
};

/**
 * The keys of `shelves` as a union, from 'neon' to 'felt', so adding or renaming a shelf changes
 * the type along with it. Only the keys are checked this way. The shelves themselves are plain
 * strings to the compiler, so a misspelled provider, emblem or category inside a line raises no
 * type error here, and neither does a missing column. The provider column should hold a `code`
 * from `providers.ts`, such as 'kitsune', not the display name. The category words matter beyond
 * grouping: `records.ts` compares words such as 'slots', 'jackpots' and 'top' literally to decide
 * on bonuses and rebates.
 */
export type CoverStyle = keyof typeof shelves;
