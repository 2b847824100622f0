/** One profession a line; what people also call it follows the colon. */
const LIST = `
3D artist: 3D modeler, CGI artist
Accountant: CPA, tax preparer
Acrobat: circus artist
Actor: actress, performer
Acupuncturist
Administrative assistant: office assistant, secretary
Aerial photographer: drone photographer
Agricultural consultant: farm advisor
Air conditioning technician: HVAC technician, heating technician
Aircraft mechanic
Animal trainer: dog trainer
Animator: motion designer, motion artist
App developer: mobile developer, iOS developer, Android developer
Appliance repairer
Appraiser: valuer
Arborist: tree surgeon
Architect
Art dealer: gallery owner
Art director
Art teacher
Artist: painter, visual artist
Astrologer: tarot reader
Athlete: sports professional
Attorney: lawyer, counsel
Auctioneer
Audio engineer: sound engineer, mixing engineer
Author: novelist, book writer
Auto detailer: car washer
Auto mechanic: car mechanic
Babysitter: nanny, child carer
Baker: pastry chef
Band member: musician in a band
Barber
Barista
Bartender: mixologist
Beautician: cosmetologist, esthetician
Bike courier: bicycle messenger
Blacksmith: metal worker
Blogger: content creator
Boat captain: skipper
Boat repairer
Bodyguard: security guard
Bookbinder
Bookkeeper
Brand strategist: brand consultant
Bridal stylist: wedding stylist
Broker: mortgage broker
Builder: general contractor
Business analyst
Business coach: executive coach
Business consultant: management consultant
Butcher
Cabinet maker
Calligrapher: lettering artist
Camera operator: cameraman, camerawoman
Candle maker
Car salesperson: car dealer
Caregiver: home health aide, senior carer
Caretaker: property caretaker
Carpenter: woodworker
Cartoonist: comic artist
Caterer: catering service
Ceramic artist: potter
Chauffeur: private driver
Chef: cook, private chef
Childcare provider: daycare owner
Chimney sweep
Chiropractor
Choreographer: dance director
Cinematographer: director of photography
Civil engineer
Cleaner: housekeeper, maid
Clinical psychologist: psychologist
Cloud engineer: DevOps engineer
Comedian: stand-up comedian
Commercial diver
Community manager
Composer: songwriter, film composer
Computer technician: PC repairer
Concrete contractor
Construction worker: laborer
Content strategist
Content writer: web writer
Copy editor
Copywriter: advertising writer
Costume designer
Counselor: therapist
Courier: delivery driver, package delivery
Craft artist: artisan, maker
Crane operator
Creative director
Curator
Customer support agent: call center agent
Cybersecurity consultant: penetration tester
Dancer: ballet dancer
Data analyst
Data engineer
Data entry clerk: typist
Data scientist: machine learning engineer
Database administrator
Dentist
Dermatologist
Designer: creative
Dietitian: nutritionist
Director: film director
Disc jockey: DJ
Doctor: physician
Dog groomer: pet groomer
Dog walker: pet sitter
Doula: birth companion
Drafter: CAD drafter
Dressmaker: seamstress
Driving instructor
Drone pilot
Drywall installer
E-commerce seller: online seller, online shop owner
Economist
Editor: book editor
Education consultant
Electrical engineer
Electrician
Elevator technician
Energy consultant
Engineer
Engraver
Entertainer: magician, clown
Entrepreneur: founder
Environmental consultant
Estate agent: realtor, real estate agent
Event photographer
Event planner: party planner
Excavator operator
Exterminator: pest control
Fact checker: researcher
Farmer: grower
Fashion designer
Fashion model: model
Fashion stylist: personal stylist
Fence builder
Film editor: video editor
Film producer: producer
Financial advisor: financial planner
Financial analyst
Firewood seller
Fisher: fisherman
Fitness instructor: aerobics teacher
Fitness trainer: personal trainer
Flight instructor
Flooring installer: tiler
Florist
Food critic: food blogger
Food delivery driver: meal courier
Food stylist
Food truck owner: street food vendor
Forester: logger
Freight broker
Fundraiser: grant writer
Furniture maker
Furniture restorer: upholsterer
Game designer
Game developer: game programmer
Gardener: landscaper
Genealogist
Ghostwriter
Glass artist: glassblower
Glazier: window installer
Goldsmith: jeweler
Golf instructor
Graphic designer: layout artist, logo designer
Guitar teacher: music teacher
Gutter cleaner
Hairdresser: hair stylist
Handyman: home repairer
Health coach: wellness coach
Herbalist
Home inspector: building inspector
Home stager
Horse trainer: riding instructor
Host: short-term rental host
Human resources consultant: HR consultant
Illustrator
Image consultant
Importer: trader
Industrial designer: product designer
Influencer: social media influencer
Information architect
Instructional designer: course creator
Insulation installer
Insurance agent: insurance broker
Interior designer: decorator
Interpreter: sign language interpreter
Inventor
Investigator: private detective
Investor
IT consultant: technology consultant
IT support specialist: system administrator
Janitor
Journalist: reporter, correspondent
Junk remover: hauler
Karate instructor: martial arts teacher
Knitter: crochet artist
Landlord: property owner
Landscape architect
Language teacher: English teacher
Laundry service owner: dry cleaner
Leather worker
Lecturer: adjunct professor
Legal assistant: paralegal
Librarian
Life coach
Lifeguard: swimming instructor
Lighting technician: lighting designer
Literary agent
Livestock farmer: rancher
Locksmith
Logistics consultant
Machinist
Makeup artist
Manicurist: nail technician
Manufacturer
Marine biologist
Market researcher
Marketing consultant: marketing specialist, marketer
Marriage counselor: couples therapist
Mason: bricklayer
Massage therapist: masseur
Mathematician: statistician
Mechanical engineer
Media buyer: ad buyer
Medical coder: medical biller
Medical transcriptionist
Meditation teacher
Midwife
Mobile phone repairer
Mover: removal worker
Music producer: beat maker
Musician: singer, instrumentalist
Network engineer
News photographer: photojournalist
Notary: signing agent
Nurse: registered nurse, travel nurse
Occupational therapist
Online tutor: private teacher, tutor
Optometrist: optician
Organizer: professional organizer
Painter: house painter, decorator
Paramedic: EMT
Park ranger: nature guide
Party entertainer
Patent agent
Patternmaker
Personal assistant
Personal shopper: grocery shopper
Pharmacist
Photo editor: retoucher
Photographer: wedding photographer, portrait photographer
Physical therapist: physiotherapist
Piano teacher
Piano tuner
Pilates instructor
Pilot
Plasterer
Playwright: screenwriter, scriptwriter
Plumber: pipe fitter
Podcaster: podcast producer
Poet
Pool cleaner: pool technician
Presentation designer
Print shop owner: printer
Product manager
Programmer: software developer, software engineer, coder
Project manager
Proofreader
Property manager
Psychiatrist
Public relations consultant: publicist, PR consultant
Public speaker: keynote speaker
Publisher
Puppeteer
Quality assurance tester: software tester
Real estate investor
Recruiter: headhunter
Referee: umpire
Reiki practitioner: energy healer
Reseller: flipper
Restaurant owner
Retailer: shop owner
Rideshare driver: taxi driver, cab driver
Roofer
Sailor: deckhand
Sales representative: salesperson, sales agent
Scientist
Scuba instructor: diving instructor
Sculptor
Search engine specialist: SEO consultant
Set designer: stage designer
Sewing teacher
Shoemaker: cobbler
Sign maker
Ski instructor: snowboard instructor
Soap maker
Social media manager
Social worker
Solar installer
Speech therapist
Sports coach: football coach, tennis coach
Stagehand: rigger
Stock trader: day trader
Stonemason
Stunt performer
Supply chain consultant
Surveyor: land surveyor
Tailor: alterations
Tattoo artist: piercer
Tax advisor
Taxidermist
Teacher: substitute teacher
Technical writer
Test driver
Tour guide: travel guide
Tow truck driver
Toy maker
Translator
Travel agent: travel planner
Travel writer: travel blogger
Truck driver: trucker, owner-operator
UX designer: UI designer, user experience designer
Upcycler
Urban planner
Vehicle inspector
Veterinarian: vet
Video producer: videographer
Virtual assistant: remote assistant
Visual effects artist: VFX artist
Vlogger: YouTuber, streamer
Voice actor: voice-over artist
Voice teacher: singing teacher
Waiter: waitress, server
Watchmaker
Web designer
Web developer: front-end developer, full-stack developer
Wedding planner
Welder
Window cleaner
Wine maker: sommelier
Workshop facilitator: trainer
Yoga teacher: yoga instructor
Zumba instructor
`;

/**
 * Parsed once, when the module is loaded, and kept in the order of the list. Trimming takes away
 * the line breaks at both ends, which would otherwise become entries with an empty title; a blank
 * line in the middle would still become one. The order is not strictly alphabetical ('UX designer'
 * stands before 'Upcycler'), so a search must not rely on it. Nor does a word belong to one
 * profession alone: 'decorator' is a synonym of both 'Interior designer' and 'Painter', and
 * 'painter' is also one of 'Artist'.
 */
export const PROFESSIONS = LIST.trim()
  .split('\n')
  .map((line) => {
    // The separator is a colon with a space; without the space, the whole line would become the
    // title. 'Attorney: lawyer, counsel' gives 'Attorney' and 'lawyer, counsel', while
    // 'Acupuncturist' gives a single part, so its synonyms fall back to ''. Split on a text like
    // this always yields a first part, so the default of the title serves the type only. A second
    // ': ' in a line would cut off whatever follows it.
    const [title = '', synonyms = ''] = line.split(': ');
    // The check is needed because ''.split(', ') gives [''] and not []: a profession without
    // synonyms would then have an empty one, which is contained in every text that somebody
    // searches for. 'lawyer, counsel' becomes ['lawyer', 'counsel']. Upper and lower case stay as
    // written, as in 'DJ' or 'iOS developer', so a comparison that should ignore case has to see
    // to that itself.
    return { title, synonyms: synonyms ? synonyms.split(', ') : [] };
  });
