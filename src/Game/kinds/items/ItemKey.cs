namespace EmberWilds;

/// <summary>Keys of the items that code asks for by name.</summary>
public static partial class ItemKey
{
    // Money and tickets
    public const string Gold = "other2";
    public const string Coins = "other3";

    /// <summary>Pays for a revival on the spot, or stands for an advert.</summary>
    public const string AdvertTicket = "other93";

    /// <summary>It pays for one yuan of a purchase.</summary>
    public const string ChargeVoucher = "other105";

    /// <summary>For the lottery of pets.</summary>
    public const string PetTicket = "other95";

    /// <summary>For the lottery of accessories.</summary>
    public const string StoneTicket = "other96";

    /// <summary>For the lottery of cores.</summary>
    public const string CoreTicket = "other101";
    public const string SmallResearchSpeedUp = "other8";
    public const string ResearchSpeedUp = "other9";
    public const string LargeResearchSpeedUp = "other10";

    // These shorten the shelter's upgrade and the survivors' missions
    /// <summary>Ten minutes less for the shelter's upgrade or a mission of the survivors.</summary>
    public const string SmallSpeedUp = "other13";

    /// <summary>It shortens the shelter's upgrade or a mission of the survivors.</summary>
    public const string SpeedUp = "other14";

    /// <inheritdoc cref="SpeedUp"/>
    public const string LargeSpeedUp = "other15";

    /// <summary>It gives all talent points back.</summary>
    public const string TalentReset = "other37";

    /// <summary>A gift of each new season, used up by the purchase of the advanced pass.</summary>
    public const string SeasonTicket = "other47";

    /// <summary>It buys a green look for a place of the shelter.</summary>
    public const string GreenSkinTicket = "other51";

    /// <summary>It buys a purple look for a place of the shelter.</summary>
    public const string PurpleSkinTicket = "other52";

    /// <summary>It buys a golden look for a place of the shelter.</summary>
    public const string GoldSkinTicket = "other53";

    /// <summary>It buys an orange look for a place of the shelter.</summary>
    public const string OrangeSkinTicket = "other54";

    // Counted at once; they never lie in the bag
    public const string Experience = "player_exp";
    public const string TalentPoint = "talent_point";
    public const string Stamina = "heal_point";

    /// <summary>One more inhabitant of the shelter.</summary>
    public const string Survivor = "survivor_man";

    /// <summary>Of the season pass.</summary>
    public const string PassExperience = "pass_exp";

    /// <summary>Of the season pass: its exchange takes them.</summary>
    public const string PassPoints = "pass_point";

    // Events
    /// <summary>Points of a server's first week.</summary>
    public const string FirstWeekScore = "other97";

    /// <summary>Points of a server's second week.</summary>
    public const string HalfMonthScore = "other100";

    /// <summary>What the holiday events take.</summary>
    public const string Candy = "other56";

    /// <inheritdoc cref="Candy"/>
    public const string AnimalHorn = "other57";

    /// <summary>What the rescue brings, and its shop takes.</summary>
    public const string ThanksPoints = "other59";

    /// <summary>For a draw from the vending machine, an event.</summary>
    public const string LotteryTicket = "other60";

    /// <summary>What the shop of the vending machine takes, an event.</summary>
    public const string ExchangeTicket = "other61";

    /// <summary>What the vending machine's better goods cost, an event.</summary>
    public const string AdvancedExchangeTicket = "other62";

    // Supplies
    public const string Bandage = "hp1";
    public const string Painkiller = "hp2";
    public const string FirstAidKit = "hp3";
    public const string MedicineChest = "hp7";
    public const string Biscuit = "food1";
    public const string MineralWater = "water1";
    public const string RainWater = "water3";
    public const string AppleJuice = "water6";
    public const string Tomato = "food14";

    /// <summary>Also stands for any item whose key no table has.</summary>
    public const string MonsterTin = "other999";

    /// <summary>Restores stamina, not hunger.</summary>
    public const string HotMeal = "other45";

    /// <summary>Crafting needs it, and doesn't use it up.</summary>
    public const string Toolbox = "other1";
    public const string Wood = "material1";
    public const string Gravel = "material2";
    public const string OldRadio = "material3";
    public const string Herbs = "material4";
    public const string Screws = "material7";
    public const string Cloth = "material8";
    public const string Rope = "material9";
    public const string WeaponParts = "material10";
    public const string Wire = "material11";
    public const string Electronics = "material12";
    public const string FineMetalPlate = "material13";
    public const string FineCloth = "material15";
    public const string FineRope = "material17";
    public const string FineScrews = "material19";
    public const string Glue = "material29";
    public const string BuildingMaterial = "material30";

    /// <summary>An explosive: blows up road blocks and scrap.</summary>
    public const string DismantlingKit = "boom1";
    public const string HandgunBullets = "bullet1";
    public const string RifleBullets = "bullet2";
    public const string Arrows = "bullet3";
    public const string Fuel = "bullet4";
    public const string DoubleExperienceCard = "other43";

    /// <summary>They bring experience of the season pass.</summary>
    public const string MeetingNotes = "other44";

    /// <summary>Each pays for one floor of the headquarters.</summary>
    public const string HeadquartersMap = "other42";

    /// <summary>The stick that lies in the changing room.</summary>
    public const string FirstBlade = "near1_1_1";

    /// <summary>The policeman's, and the first gun of the game.</summary>
    public const string FirstPistol = "usp1_1_1";

    // What offers promise
    public const string GreenAttackGem = "rock1_0_2";
    public const string BlueAttackGem = "rock1_0_3";
    public const string BlueDefenceGem = "rock2_0_3";
    public const string BlueHealthGem = "rock3_0_3";
    public const string PurpleAttackGem = "rock1_0_4";
    public const string PurpleDefenceGem = "rock2_0_4";
    public const string PurpleHealthGem = "rock3_0_4";
    public const string GoldAttackGem = "rock1_0_5";
    public const string GoldDefenceGem = "rock2_0_5";
    public const string GoldHealthGem = "rock3_0_5";
    public const string OrangeAttackGem = "rock1_0_6";
    public const string OrangeDefenceGem = "rock2_0_6";
    public const string OrangeHealthGem = "rock3_0_6";
    public const string RedAttackGem = "rock1_0_7";
    public const string RedDefenceGem = "rock2_0_7";
    public const string RedHealthGem = "rock3_0_7";

    // What growth uses up. Advances fill a level, and a break opens the next
    /// <summary>It fills a break level of a slot of gear.</summary>
    public const string GearAdvance = "other81";

    /// <summary>It opens the next break level of a slot of gear.</summary>
    public const string GearBreak = "other82";

    /// <summary>It raises the level of a pet's slot.</summary>
    public const string PetFood = "other90";

    /// <summary>It fills a break level of a pet's slot.</summary>
    public const string PetAdvance = "other91";

    /// <summary>It opens the next break level of a pet's slot.</summary>
    public const string PetBreak = "other92";

    /// <summary>It fills a follower's break level.</summary>
    public const string FollowerAdvance = "other106";

    /// <summary>It opens a follower's next break level.</summary>
    public const string FollowerBreak = "other107";

    /// <summary>It raises a device that he wears.</summary>
    public const string BodyToolFood = "other85";

    /// <summary>It raises a kit, a set of parts that he wears.</summary>
    public const string KitFood = "other86";

    /// <summary>The mech's wings are made of it.</summary>
    public const string WingCraft = "other83";

    /// <summary>It raises a wing of the mech.</summary>
    public const string WingFood = "other84";

    /// <summary>It breaks a wing of the mech through.</summary>
    public const string WingBreak = "other104";

    /// <summary>It raises a part of the mech, by less than <see cref="MechFood"/>.</summary>
    public const string RoughMechFood = "other76";

    /// <summary>It raises a part of the mech.</summary>
    public const string MechFood = "other77";

    /// <summary>It raises a part of the mech, by more than <see cref="MechFood"/>.</summary>
    public const string FineMechFood = "other78";

    /// <summary>It raises a part of the mech, by more than any other.</summary>
    public const string EmberMechFood = "other79";

    /// <summary>The simplest parts of the mech are made of it.</summary>
    public const string LowMechCraft = "other71";

    /// <summary>Better parts of the mech are made of it.</summary>
    public const string MiddleMechCraft = "other72";

    /// <summary>The best parts of the mech are made of it.</summary>
    public const string HighMechCraft = "other73";

    /// <summary>It breaks a part of the mech through.</summary>
    public const string MechBreak = "other80";
}
