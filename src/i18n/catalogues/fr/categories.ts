/** These keys are not category ids: the category tree pairs the two. */
export const categories = {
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
      nonmotorized: 'Vélos & Trottinettes',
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
};
