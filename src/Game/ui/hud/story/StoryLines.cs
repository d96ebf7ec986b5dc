namespace EmberWilds;

/// <summary>How the lines of a conversation are shown.</summary>
public static class StoryLines
{
    /// <summary>The speaker's name in the hero's own lines.</summary>
    public const string Hero = "我";

    private const int Plain = 1,
        Coloured = 2;

    public static GDEStoryMsgRootData[] Of(int storyId, int count) =>
        [
            .. Enumerable
                .Range(1, count)
                .Select(line => GdeRootUtil.Needed<GDEStoryMsgRootData>($"story{storyId}_{line}")),
        ];

    /// <summary>The lines of a key of talks.csv.</summary>
    public static GDEStoryMsgRootData[] OfTalk(string key) =>
        [.. TextTable.Of("talks")[key].Select(row => Said(row["speaker"], row["text"]))];

    public static GDEStoryMsgRootData Said(string speaker, string text) =>
        new()
        {
            name = speaker,
            desc = text,
            talk_type = speaker == Hero ? Plain : Coloured,
        };

    public static bool IsQuestion(GDEStoryMsgRootData line) => line.is_ok == 1;

    /// <summary>Null for a line that leaves the last text standing.</summary>
    public static string? TextOf(GDEStoryMsgRootData line)
    {
        if (IsQuestion(line))
            return $"[FFE231]{line.desc}[-]\n\n\n";
        string said = $"{LangUtil.getStr(line.name)}:  {LangUtil.getStr(line.desc)}";
        return line.talk_type switch
        {
            Plain => said,
            Coloured => $"[87C3FF]{said}[-]",
            _ => null,
        };
    }

    /// <summary>Only the main cast has portraits.</summary>
    [PictureName]
    public static string? FaceOf(string speaker) =>
        speaker switch
        {
            "葛蕾" => "Res_Texture/portrait/grey",
            "薇拉" => "Res_Texture/portrait/vera",
            "霍普" => "Res_Texture/portrait/hope",
            "老铆" => "Res_Texture/portrait/rivet",
            "奥托" => "Res_Texture/portrait/otto",
            "戴尔" => "Res_Texture/portrait/dale",
            "阿莫" => "Res_Texture/portrait/amo",
            "丹尼尔" => "Res_Texture/portrait/daniel",
            "米娅" => "Res_Texture/portrait/mia",
            "Bodo" => "Res_Texture/portrait/bodo",
            "安娜" => "Res_Texture/portrait/anna",
            "托比" => "Res_Texture/portrait/toby",
            _ => null,
        };
}
