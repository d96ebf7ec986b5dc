namespace EmberWilds;

/// <summary>The questions of <c>openTwiceOk</c>, which take yes or no.</summary>
public static class ConfirmKind
{
    public const int None = 0;

    public const int Dismantle = 1;
    public const int RaiseTalent = 2;
    public const int ToShelter = 3;
    public const int SweepChapter = 4;
    public const int RestartChapter = 5;
    public const int LeaveGame = 6;
    public const int SweepAbyss = 7;
    public const int ToCamp = 8;

    public const int ToSecondChapter = 9;
    public const int ResetTalents = 10;

    public const int Rest = 11;
    public const int PiggyBank = 12;
    public const int PutRecordsIntoJukebox = 13;
    public const int Language = 15;

    public const int SeasonLevels = 16;

    /// <summary>The player has too little gold: shall the window open that sells gold for real money?</summary>
    public const int GoldShort = 17;
    public const int ExchangeSeasonPoints = 19;

    public const int DownloadSave = 20;

    public const int SaveDownloaded = 21;

    /// <summary>Only a notice: the player's account is in use on another device, and the game ends here.</summary>
    public const int OtherDevice = 22;

    public const int SweepBrokenUpMeeting = 25;

    public const int BuySkin = 26;

    public const int SweepHeadquarters = 27;

    /// <summary>Only a notice, in the words of the server, after which the game ends.</summary>
    public const int ServerNotice = 28;
    public const int Discard = 29;
    public const int ResetFollowerTalents = 30;

    /// <summary>Only a notice: the player's login has run out, and the game ends.</summary>
    public const int LoginOver = 31;

    public const int MakeSkinWithTickets = 32;

    public const int ExchangeGold = 33;
    public const int WeekCard = 34;

    public const int RefreshBodoShop = 35;
    public const int SweepMine = 36;

    public const int ToRainbow = 37;

    public const int RefreshGuildShop = 38;

    public const int PlayTimeOver = 40;

    public const int NightBan = 41;
    public const int BuyInShop = 42;
    public const int BuyInBodoShop = 43;
    public const int BuyFromMerchant = 44;
    public const int BuyInGuildShop = 45;

    public const int HuntAgain = 46;

    public const int ToFestival = 47;
    public const int SweepNightmareMine = 48;
    public const int ToSurvivalBase = 49;
    public const int EnterSurvivalMap = 50;

    /// <summary>
    /// The player has no ticket for drawing an accessory: does he pay gold instead? The next five kinds ask the same for
    /// other draws.
    /// </summary>
    public const int OneStone = 51;

    public const int TenStones = 52;

    public const int OnePet = 53;

    public const int TenPets = 54;

    public const int OneCore = 55;

    public const int TenCores = 56;

    public const int Pay = 57;
}
