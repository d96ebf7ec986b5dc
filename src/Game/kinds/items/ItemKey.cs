namespace EmberWilds;

/// <summary>Keys of the items that code asks for by name.</summary>
public static partial class ItemKey
{
    public const string Gold = "other2";
    public const string Coins = "other3";

    /// <summary>A ticket that pays for a revival on the spot, or replaces an advert.</summary>
    public const string AdvertTicket = "other93";

    /// <summary>A voucher that pays one yuan of a purchase.</summary>
    public const string ChargeVoucher = "other105";

    public const string PetTicket = "other95";

    public const string StoneTicket = "other96";

    public const string CoreTicket = "other101";
    public const string SmallResearchSpeedUp = "other8";
    public const string ResearchSpeedUp = "other9";
    public const string LargeResearchSpeedUp = "other10";

    // These shorten the shelter's upgrade and the survivors' missions
    public const string SmallSpeedUp = "other13";

    public const string SpeedUp = "other14";

    public const string LargeSpeedUp = "other15";

    public const string TalentReset = "other37";

    /// <summary>A gift of each new season.</summary>
    public const string SeasonTicket = "other47";

    /// <summary>Buys a green skin for a place of the shelter.</summary>
    public const string GreenSkinTicket = "other51";

    public const string PurpleSkinTicket = "other52";

    public const string GoldSkinTicket = "other53";

    public const string OrangeSkinTicket = "other54";

    // These six never lie in the bag
    public const string Experience = "player_exp";
    public const string TalentPoint = "talent_point";
    public const string Stamina = "heal_point";

    /// <summary>One more inhabitant of the shelter.</summary>
    public const string Survivor = "survivor_man";

    public const string PassExperience = "pass_exp";

    /// <summary>Points of the season pass, which buy things in the pass's exchange.</summary>
    public const string PassPoints = "pass_point";

    public const string FirstWeekScore = "other97";

    public const string HalfMonthScore = "other100";

    /// <summary>What the shops of the holiday events take as payment.</summary>
    public const string Candy = "other56";

    public const string AnimalHorn = "other57";

    /// <summary>Points that the rescue brings, and that its shop takes as payment.</summary>
    public const string ThanksPoints = "other59";

    /// <summary>Pays for a draw in the event of the vending machine.</summary>
    public const string LotteryTicket = "other60";

    /// <summary>What the shop in the event of the vending machine takes as payment.</summary>
    public const string ExchangeTicket = "other61";

    /// <summary>Pays for the better goods in the event of the vending machine.</summary>
    public const string AdvancedExchangeTicket = "other62";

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

    /// <summary>A meal that restores stamina, but doesn't help against hunger.</summary>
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

    public const string MeetingNotes = "other44";

    /// <summary>A map that pays for one floor of the headquarters.</summary>
    public const string HeadquartersMap = "other42";

    /// <summary>The stick that lies in the changing room.</summary>
    public const string FirstBlade = "near1_1_1";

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

    // Materials for growth. Items named …Food raise a level. Wings and mech parts are made from those named …Craft.
    public const string GearAdvance = "other81";

    public const string GearBreak = "other82";

    public const string PetFood = "other90";

    public const string PetAdvance = "other91";

    public const string PetBreak = "other92";

    public const string FollowerAdvance = "other106";

    public const string FollowerBreak = "other107";

    public const string BodyToolFood = "other85";

    public const string KitFood = "other86";

    public const string WingCraft = "other83";

    public const string WingFood = "other84";

    public const string WingBreak = "other104";

    public const string RoughMechFood = "other76";

    public const string MechFood = "other77";

    public const string FineMechFood = "other78";

    public const string EmberMechFood = "other79";

    public const string LowMechCraft = "other71";

    public const string MiddleMechCraft = "other72";

    public const string HighMechCraft = "other73";

    public const string MechBreak = "other80";
}
