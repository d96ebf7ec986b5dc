namespace EmberWilds;

/// <summary>Every text that is shown passes through here.</summary>
public static partial class LangUtil
{
    /// <summary>Fills "{0}", "{1}" … with the arguments; without any the text stays as it is.</summary>
    public static string getStr(string text, params string[] args) => args.Length == 0 ? text : string.Format(text, args);

    public static string getYingJiuEventTxt(int type, GDEBodyToolRootData root) => NotBuilt.Yet<string>();

    /// <summary>A letter to the player: title and text joined by "|".</summary>
    public static string getLoginMailTxt(int dayNum) => LoginMails[Util.rndInt(0, LoginMails.Length)];

    private static readonly string[] LoginMails =
    [
        "老者来信|感谢你的帮助，救世主！感谢你为大家所做的一切！",
        "小女孩来信|哥哥，这是我和小伙伴们找到的硬币，送给哥哥！",
    ];
}
