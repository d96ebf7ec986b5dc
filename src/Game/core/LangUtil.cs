namespace EmberWilds;

/// <summary>Every text that is shown passes through here.</summary>
public static partial class LangUtil
{
    /// <summary>Fills "{0}", "{1}" … with the arguments; without any the text stays as it is.</summary>
    public static string getStr(string text, params string[] args) => args.Length == 0 ? text : string.Format(text, args);

    public static string getYingJiuEventTxt(int type, GDEBodyToolRootData root) => NotBuilt.Yet<string>();
}
