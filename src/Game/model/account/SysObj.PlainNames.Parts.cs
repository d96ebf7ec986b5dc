namespace EmberWilds;

// Plain names for the parts of the account, each with a class of its own
public partial class SysObj
{
    /// <summary>The quests of the season pass; the server's events hear from them what happens, too.</summary>
    public ref PassQuestListObj SeasonQuests => ref passQuestListObj;

    /// <summary>Level rewards and exchange of the season pass.</summary>
    public ref PassRewardListObj SeasonRewards => ref passRewardListObj;

    /// <summary>Two days of arena hunting, with a few entries a day.</summary>
    public ref HuntingObj HuntingContest => ref huntingObj;

    /// <summary>The contest of one day in what one does anyway, such as searching.</summary>
    public ref FunRankService OneDayContest => ref funRankService;

    /// <summary>Seven offers a day, some of which come with purchases.</summary>
    public ref Bodo_ShopService BodoShop => ref bodo_ShopService;

    public ref Guild_ShopService GuildShop => ref guild_ShopService;
    public ref GameJewelObj JewelGame => ref gameJewelObj;

    /// <summary>2048.</summary>
    public ref Game2048Obj NumberGame => ref game2048Obj;

    public ref GameAdventureObj AdventureGame => ref gameAdventureObj;
    public ref GameSpaceObj SpaceGame => ref gameSpaceObj;

    /// <summary>Those that all his fighting followers share.</summary>
    public ref FollowerCoreListObj FollowerCores => ref followerCoreListObj;

    /// <summary>Looks of the shelter's places: which he owns and wears, and what they bring.</summary>
    public ref SkinService Skins => ref skinService;

    /// <summary>The row of the shelter's level: a copy whose needs are already reduced by research.</summary>
    public ref GDEBaseCityRootData? ShelterRecord => ref baseCity;

    public ref ShopService ShelterShop => ref shopService;

    /// <summary>Of the travelling merchant.</summary>
    public ref TripShopService MerchantShop => ref tripShopService;

    /// <summary>For which all players of a zone sign up.</summary>
    public ref WholeSupplieListObj ZoneSupplies => ref wholeSupplieListObj;

    /// <summary>Tracks of seven days, one for each theme, whose rewards his cards open.</summary>
    public ref WeekBonusService WeekCards => ref weekBonusService;
}
