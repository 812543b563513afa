/** These keys are not category ids: the category tree pairs the two. */
export const categories = {
  fr: {
    all: {
      label: 'Toutes les catégories',
    },
    realestate: {
      label: 'Immobilier',
      subcategories: {
        buy: 'Ventes immobilières',
        rent: 'Locations immobilières',
        flatshare: 'Colocations',
      },
    },
    realestateVacation: {
      label: 'Vacances',
      subcategories: {
        vacations: 'Locations de vacances',
        guestRoom: 'Chambres d’hôtes',
      },
    },
    home: {
      label: 'Maison',
      subcategories: {
        antiques: 'Art & Antiquités (100 ans et plus)',
        furnitures: 'Mobilier & Déco',
        cooking: 'Cuisine & Arts de la table',
        electronics: 'Electroménager',
        computer: 'Informatique, Téléphonie & Jeux vidéos',
        audiovideo: 'Matériel Audio / Vidéo / Photo',
        schoolsupplies: 'Matériel scolaire',
        diy: 'Bricolage',
        gardening: 'Jardin',
        food: 'Vins, Spiritueux & Gastronomie',
        beauty: 'Soins & Beauté',
        medicalsupply: 'Matériel médical',
      },
    },
    service: {
      label: 'Aide, Services et prestations',
      subcategories: {
        babysitting: 'Babysitting au pair & longue durée',
        tutoring: 'Cours particuliers',
        carSharing: 'Covoiturages',
        onetime: 'Aide & Services',
        events: 'Lieux de mariages, de réceptions',
      },
    },
    job: {
      label: 'Emploi',
      subcategories: {
        fulltime: 'CDD / CDI / Interim',
        internship: 'Stages, alternance',
        replacement: 'Remplacements Professions Libérales',
        civicService: 'Service Civique',
        exchange: 'Etranger\u00a0: échanges, stages & job',
      },
    },
    vehicles: {
      label: 'Véhicules',
      subcategories: {
        classiccars: 'Véhicules de collection (30 ans et plus)',
        cars: 'Voitures, utilitaires, camions',
        bikes: 'Motos, scooters, quads…',
        boats: 'Bateaux & Caravaning',
        accessories: 'Équipements & Pièces détachées',
      },
    },
    clothing: {
      label: 'Vêtements & Accessoires',
      subcategories: {
        baby: 'Equipement bébé / Puériculture',
        children: 'Vêtements & Chaussures Enfants / bébés',
        women: 'Vêtements & Chaussures Femme',
        men: 'Vêtements & Chaussures Homme',
        jewellery: 'Montres & Bijoux',
        luggage: 'Bagagerie & Accessoires',
      },
    },
    animals: {
      label: 'Garde d’animaux & Accessoires',
    },
    hobbies: {
      label: 'Loisirs & Sports',
      subcategories: {
        sports: 'Equipement Sports',
        books: 'Livres, Films & Disques',
        music: 'Instruments de musique',
        nonmotorized: 'Vélos & Trotinnettes',
        collection: 'Objets de collectionneurs',
        game: 'Jeux & Jouets',
        hobbies: 'Autres loisirs',
      },
    },
    events: {
      label: 'Billetterie & Événements',
      subcategories: {
        tranportation: 'Billets de train & Avion',
        tickets: 'Sorties, Spectacles & Expositions',
        privatesales: 'Ventes privées & Vide-dressing',
      },
    },
    nonprofit: {
      label: 'Associatif, religieux, scoutisme…',
    },
    adtype: {
      offer: 'Je vends',
      search: 'Je recherche',
      give: 'Je donne',
      lend: 'Je prête',
      trade: 'J’échange',
      rent: 'Je loue',
      offerorrent: 'Je vends ou loue',
      tenantwithplace: 'Cherche colocataires (j’ai trouvé le logement)',
      tenantwithoutplace: 'Cherche colocataires (je n’ai pas le logement)',
      iambabysitter: 'Je suis ou je recommande un(e) babysitter',
      iamfamily: 'Je suis une famille',
      iamprofessor: 'Je suis un professeur',
      iamlookingforprofessor: 'Je recherche un professeur',
      ipropose: 'Je propose',
      iproposemyself: 'Je me propose',
      recruit: 'Je propose un poste',
      searchJob: 'Je suis en recherche d’emploi',
    },
  },
  en: {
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
  },
};
