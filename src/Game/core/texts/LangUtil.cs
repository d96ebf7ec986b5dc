namespace EmberWilds;

/// <summary>Texts that the player reads, and <see cref="getStr"/>, which fills in their numbers and names.</summary>
public static partial class LangUtil
{
    private static readonly string[] LoginMails =
    [
        "老者来信|感谢你的帮助，救世主！感谢你为大家所做的一切！",
        "小女孩来信|哥哥，这是我和小伙伴们找到的硬币，送给哥哥！",
    ];

    public static readonly string[] nameArr =
    [
        "Carmine",
        "Issac",
        "Denver",
        "Jasper",
        "Reid",
        "Theo",
        "Bradly",
        "Agustin",
        "Columbus",
        "Edwin",
        "Evan",
        "Domenic",
        "Bradford",
        "Salvatore",
        "Chris",
        "Phil",
        "Armando",
        "Alexander",
        "Teddy",
        "Kraig",
        "Gino",
        "Garret",
        "Isidro",
        "Gavin",
        "Omer",
        "Joesph",
        "Elbert",
        "Zane",
        "Brett",
        "Elvis",
        "Cristopher",
        "Erich",
        "Ken",
        "Mervin",
        "Humberto",
        "Renaldo",
        "Kurtis",
        "Horace",
        "Donny",
        "Alden",
        "Dave",
        "Ulysses",
        "Freddy",
        "Hter",
        "Sherman",
        "Allan",
        "Millard",
        "Vince",
        "Broderick",
        "Jonas",
    ];

    /// <summary>Fills "{0}", "{1}" … with the arguments; without any the text stays as it is.</summary>
    public static string getStr(string text, params string[] args) =>
        args.Length == 0 ? text : string.Format(text, args);

    public static string getOneEnName(int index) => nameArr[index];

    /// <summary><paramref name="stat"/> is a <see cref="StatKind"/>.</summary>
    public static string getBasePNameByType(int stat) =>
        stat switch
        {
            StatKind.Attack => "攻击",
            StatKind.Defence => "防御",
            StatKind.Health => "生命",
            StatKind.Critical => "暴击率",
            StatKind.CriticalDamage => "暴击伤害",
            StatKind.Hit => "命中率",
            StatKind.Dodge => "闪避率",
            _ => "",
        };

    /// <summary>The badge of a shop offer.</summary>
    public static string getHotTxt(int type) =>
        type switch
        {
            1 => "热卖",
            2 => "超值",
            3 => "推荐",
            _ => "",
        };

    public static string getFollowerFightName(FollowerFight_All_Pb follower) =>
        follower switch
        {
            FollowerFight_All_Pb.Farmer => "农夫",
            FollowerFight_All_Pb.Girl_Hunter => "女猎手",
            FollowerFight_All_Pb.Cowboy => "牛仔",
            _ => "",
        };

    /// <summary>A letter to the player: title and text joined by "|". <paramref name="day"/> isn't used.</summary>
    public static string getLoginMailTxt(int day = 0) => LoginMails[Util.rndInt(0, LoginMails.Length)];
}
