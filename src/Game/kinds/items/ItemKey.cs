namespace EmberWilds;

/// <summary>Keys of the items that code asks for by name.</summary>
public static partial class ItemKey
{
    // Money and tickets
    public const string Gold = "other2";
    public const string Coins = "other3";

    /// <summary>A ticket that pays for a revival on the spot, or replaces an advert.</summary>
    public const string AdvertTicket = "other93";

    /// <summary>A voucher that pays one yuan of a purchase.</summary>
    public const string ChargeVoucher = "other105";

    /// <summary>Ticket for the lottery of pets.</summary>
    public const string PetTicket = "other95";

    /// <summary>Ticket for the lottery of accessories.</summary>
    public const string StoneTicket = "other96";

    /// <summary>Ticket for the lottery of cores.</summary>
    public const string CoreTicket = "other101";
    public const string SmallResearchSpeedUp = "other8";
    public const string ResearchSpeedUp = "other9";
    public const string LargeResearchSpeedUp = "other10";

    // These shorten the shelter's upgrade and the survivors' missions
    /// <summary>Shortens the shelter's upgrade or a mission of the survivors by ten minutes.</summary>
    public const string SmallSpeedUp = "other13";

    /// <summary>Shortens the shelter's upgrade or a mission of the survivors.</summary>
    public const string SpeedUp = "other14";

    /// <inheritdoc cref="SpeedUp"/>
    public const string LargeSpeedUp = "other15";

    /// <summary>Gives all talent points back.</summary>
    public const string TalentReset = "other37";

    /// <summary>A gift of each new season. The purchase of the advanced pass uses it up.</summary>
    public const string SeasonTicket = "other47";

    /// <summary>Buys a green skin for a place of the shelter.</summary>
    public const string GreenSkinTicket = "other51";

    /// <summary>Buys a purple skin for a place of the shelter.</summary>
    public const string PurpleSkinTicket = "other52";

    /// <summary>Buys a golden skin for a place of the shelter.</summary>
    public const string GoldSkinTicket = "other53";

    /// <summary>Buys an orange skin for a place of the shelter.</summary>
    public const string OrangeSkinTicket = "other54";

    // These are counted at once, and never lie in the bag
    public const string Experience = "player_exp";
    public const string TalentPoint = "talent_point";
    public const string Stamina = "heal_point";

    /// <summary>One more inhabitant of the shelter.</summary>
    public const string Survivor = "survivor_man";

    /// <summary>Experience of the season pass.</summary>
    public const string PassExperience = "pass_exp";

    /// <summary>Points of the season pass, for which its exchange gives things.</summary>
    public const string PassPoints = "pass_point";

    // Events
    /// <summary>Points of a server's first week.</summary>
    public const string FirstWeekScore = "other97";

    /// <summary>Points of a server's second week.</summary>
    public const string HalfMonthScore = "other100";

    /// <summary>What the shops of the holiday events take as payment.</summary>
    public const string Candy = "other56";

    /// <inheritdoc cref="Candy"/>
    public const string AnimalHorn = "other57";

    /// <summary>Points that the rescue brings, and that its shop takes as payment.</summary>
    public const string ThanksPoints = "other59";

    /// <summary>Pays for a draw in the event of the vending machine.</summary>
    public const string LotteryTicket = "other60";

    /// <summary>What the shop in the event of the vending machine takes as payment.</summary>
    public const string ExchangeTicket = "other61";

    /// <summary>Pays for the better goods in the event of the vending machine.</summary>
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

    /// <summary>A tin of food. It also stands in for any item whose key no table has.</summary>
    public const string MonsterTin = "other999";

    /// <summary>A meal that restores stamina, but doesn't still hunger.</summary>
    public const string HotMeal = "other45";

    /// <summary>Crafting needs a toolbox, but doesn't use it up.</summary>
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

    /// <summary>Notes that bring experience of the season pass.</summary>
    public const string MeetingNotes = "other44";

    /// <summary>A map that pays for one floor of the headquarters.</summary>
    public const string HeadquartersMap = "other42";

    /// <summary>The stick that lies in the changing room.</summary>
    public const string FirstBlade = "near1_1_1";

    /// <summary>The policeman's pistol, the first gun of the game.</summary>
    public const string FirstPistol = "usp1_1_1";

    // Gems that players can win or buy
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

    // Materials for growth. Advances fill the present level of a slot, and then a breakthrough opens the next one
    /// <summary>Used up by an advance of a slot of gear.</summary>
    public const string GearAdvance = "other81";

    /// <summary>Used up by a breakthrough of a slot of gear.</summary>
    public const string GearBreak = "other82";

    /// <summary>Raises the level of a pet's slot.</summary>
    public const string PetFood = "other90";

    /// <summary>Used up by an advance of a pet's slot.</summary>
    public const string PetAdvance = "other91";

    /// <summary>Used up by a breakthrough of a pet's slot.</summary>
    public const string PetBreak = "other92";

    /// <summary>Used up by an advance of a follower.</summary>
    public const string FollowerAdvance = "other106";

    /// <summary>Used up by a breakthrough of a follower.</summary>
    public const string FollowerBreak = "other107";

    /// <summary>Raises the level of a device that the player wears.</summary>
    public const string BodyToolFood = "other85";

    /// <summary>Raises the level of a kit, a set of parts that the player wears.</summary>
    public const string KitFood = "other86";

    /// <summary>The material of the mech's wings.</summary>
    public const string WingCraft = "other83";

    /// <summary>Raises the level of a wing of the mech.</summary>
    public const string WingFood = "other84";

    /// <summary>Used up by a breakthrough of a wing of the mech.</summary>
    public const string WingBreak = "other104";

    /// <summary>Raises a part of the mech, by less than <see cref="MechFood"/>.</summary>
    public const string RoughMechFood = "other76";

    /// <summary>Raises a part of the mech.</summary>
    public const string MechFood = "other77";

    /// <summary>Raises a part of the mech, by more than <see cref="MechFood"/>.</summary>
    public const string FineMechFood = "other78";

    /// <summary>Raises a part of the mech, by more than any other food.</summary>
    public const string EmberMechFood = "other79";

    /// <summary>The material of the mech's simplest parts.</summary>
    public const string LowMechCraft = "other71";

    /// <summary>The material of the mech's better parts.</summary>
    public const string MiddleMechCraft = "other72";

    /// <summary>The material of the mech's best parts.</summary>
    public const string HighMechCraft = "other73";

    /// <summary>Used up by a breakthrough of a part of the mech.</summary>
    public const string MechBreak = "other80";
}
