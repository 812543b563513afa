export const categories = {
  all: {
    label: 'All categories',
  },
  realestate: {
    label: 'Property',
    subcategories: {
      buy: 'Sell Property',
      rent: 'Real Estate Rentals',
      flatshare: 'Shared Housing',
    },
  },
  realestateVacation: {
    label: 'Vacation',
    subcategories: {
      vacations: 'Vacation rentals',
      guestRoom: 'Bed & Breakfast',
    },
  },
  home: {
    label: 'Home',
    subcategories: {
      antiques: 'Art & Antiques (100 Years and Older)',
      furnitures: 'Furniture & Decoration',
      cooking: 'Cooking & Tableware',
      electronics: 'Home Appliances',
      computer: 'Computing, Mobile Phones & Video Games',
      audiovideo: 'Audio / Video / Photography',
      schoolsupplies: 'School Supplies',
      diy: 'DIY',
      gardening: 'Gardening',
      food: 'Food & Drink',
      beauty: 'Care & Beauty',
      medicalsupply: 'Medical Supplies',
    },
  },
  service: {
    label: 'Help, Services and Benefits',
    subcategories: {
      babysitting: 'Babysitting & Childcare',
      tutoring: 'Private lessons',
      carSharing: 'Carpooling',
      onetime: 'Help & Services',
      events: 'Wedding & Reception Venues',
    },
  },
  job: {
    label: 'Jobs',
    subcategories: {
      fulltime: 'Fixed-Term / Permanent / Temporary',
      internship: 'Internships, Apprenticeships',
      replacement: 'Temporary Professional Replacements',
      civicService: 'Civic Service',
      exchange: 'Abroad: School Exchanges, Internships & Jobs',
    },
  },
  vehicles: {
    label: 'Vehicles',
    subcategories: {
      classiccars: 'Classic Cars (30 Years and Older)',
      cars: 'Cars, Vans, Trucks',
      bikes: 'Motorcycles, Motor Scooters, ATVs…',
      boats: 'Boats & Caravans',
      accessories: 'Parts & Accessories',
    },
  },
  clothing: {
    label: 'Clothes & Accessories',
    subcategories: {
      baby: 'Baby Clothes & Accessories',
      children: "Children's / Baby Clothing & Shoes",
      women: "Women's Clothing & Shoes",
      men: "Men's Clothing & Shoes",
      jewellery: 'Watches & Jewelry',
      luggage: 'Luggage & Accessories',
    },
  },
  animals: {
    label: 'Pet Sitting & Supplies',
  },
  hobbies: {
    label: 'Hobbies & Sports',
    subcategories: {
      sports: 'Sports Equipment',
      books: 'Books, Films & DVDs',
      music: 'Music Instruments',
      nonmotorized: 'Bicycles, Kick/Electric Scooters…',
      collection: "Collector's Items",
      game: 'Games & Toys',
      hobbies: 'Other Hobby & Leisure (Materials, Lessons…)',
    },
  },
  events: {
    label: 'Tickets & Events',
    subcategories: {
      tranportation: 'Train & Plane Tickets',
      tickets: 'Outings, Shows, Events, Exhibits',
      privatesales: 'Private Sales, Clothing Sales, Christmas Sales',
    },
  },
  nonprofit: {
    label: 'Non-Profit Association, Religious, Scouts',
  },
  adtype: {
    offer: 'For Sale',
    search: 'I am looking for',
    give: 'I am donating',
    lend: 'I am lending',
    trade: 'I am trading',
    rent: 'For Rent',
    offerorrent: 'For Sale or Rent',
    tenantwithplace: 'Looking for roommates (I have accommodation)',
    tenantwithoutplace: "Looking for roommates (I don't have accommodation)",
    iambabysitter: 'I am or recommend a babysitter',
    iamfamily: 'We are a family',
    iamprofessor: 'I am a teacher',
    iamlookingforprofessor: 'I am looking for a teacher',
    ipropose: 'I am offering',
    iproposemyself: 'I am available',
    recruit: 'I have a job offer',
    searchJob: 'I am looking for a new job',
  },
};
