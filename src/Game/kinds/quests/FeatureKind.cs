namespace EmberWilds;

/// <summary>
/// The features to which a player can be led: the <c>jump_type</c> of records, which <see cref="FeatureJump"/> follows.
/// </summary>
public static class FeatureKind
{
    // What one can do each day.
    public const int Archery = 1;
    public const int SpecialQuests = 2;
    public const int SecretRealm = 3;
    public const int Abyss = 4;

    public const int Visits = 5;
    public const int LimitChallenge = 6;
    public const int Graveyard = 7;
    public const int WorldBoss = 8;
    public const int Mine = 9;
    public const int Forest = 10;
    public const int Rescue = 11;

    public const int CoreBattle = 12;
    public const int MechBattle = 13;

    public const int MapSupplies = 14;
    public const int GuildChapters = 15;
    public const int GuildBosses = 16;

    public const int ShelterRaid = 21;

    // The works and benches of the shelter
    public const int ShelterLevel = 201;
    public const int Research = 202;

    public const int PetDraw = 203;
    public const int PetMerge = 204;

    public const int StoneDraw = 205;

    public const int StoneMerge = 206;
    public const int GemMerge = 207;
    public const int Drill = 208;
    public const int LumberMachine = 209;

    public const int CoreDraw = 210;
    public const int Motorcycle = 211;
    public const int CoreMerge = 212;

    // Shops and gifts
    public const int BodoShop = 301;

    public const int ChapterSweep = 302;

    public const int CoinExchange = 303;

    public const int Tent = 304;
    public const int PiggyBank = 305;

    public const int HarvestAll = 306;

    /// <summary>The reward for signing in, at the survival expert in the camp.</summary>
    public const int DailyGift = 307;

    public const int Television = 308;
    public const int Merchant = 309;
    public const int Shop = 310;

    // People, places and windows; "Level", "Advance" and "Break" open the card of something that the player owns
    public const int DailyQuests = 401;

    public const int Dispatch = 402;
    public const int Rankings = 403;
    public const int Mail = 404;
    public const int FollowerCamp = 405;
    public const int StoreRoom = 406;

    public const int Craftsman = 407;

    /// <summary>The window of recipes, which opens everywhere.</summary>
    public const int Crafting = 409;
    public const int Chapters = 410;
    public const int LevelPet = 411;

    public const int LevelTool = 412;

    public const int BreakTool = 413;

    public const int Skins = 414;

    public const int AdvanceGear = 415;

    public const int BreakGear = 416;

    public const int AdvancePet = 417;

    public const int BreakPet = 418;
    public const int GuildSignIn = 419;
    public const int LevelKit = 420;
    public const int LevelMech = 421;
    public const int GuildDonation = 422;
    public const int LevelWing = 423;
    public const int GuildRecycling = 424;
    public const int Pets = 425;
    public const int Bag = 426;

    public const int BodyTools = 427;

    public const int Kits = 428;
    public const int Cores = 429;
    public const int Mech = 430;
    public const int Wings = 431;

    public const int DailyDeals = 432;
    public const int Guild = 433;
    public const int Friends = 434;
    public const int BreakFollower = 435;

    public const int Adventure = 501;

    /// <summary>The game 2048.</summary>
    public const int Numbers = 502;
    public const int Jewels = 503;
    public const int SpaceShooter = 504;

    /// <summary>Leads nowhere: the entry only says that the hunt begins tomorrow.</summary>
    public const int HuntTomorrow = 999;
}
