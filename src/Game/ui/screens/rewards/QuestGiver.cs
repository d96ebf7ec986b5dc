namespace EmberWilds;

/// <summary>Finds the person who asks for a quest. A quest's description holds the person's name before the spoken words: "去门口看看。葛蕾：铃响了。"</summary>
public static class QuestGiver
{
    private const char Says = '：';
    private static readonly char[] SentenceEnds = ['。', '？', '！'];

    /// <summary>The person who gives all quests whose description names nobody.</summary>
    private const string Caller = "葛蕾";

    [FigureName]
    public static string FigureOf(string description) =>
        NameIn(description) switch
        {
            "薇拉" => "vera",
            "会议记录员" => "minute_taker",
            "女王" => "people_nv_wang",
            "老铆" => "npc_maker",
            "奥托" => "otto",
            "哼哼" => "people_heng_heng",
            "贝儿" => "bei_er",
            "老柯" => "ke",
            "米娅" => "mia",
            "霍普" => "Farmer",
            "马洛" => "people_marlo",
            "鲍里斯" => "boris",
            "希雅" => "Girl_Hunter",
            "罗伊" => "Cowboy",
            "放映员的徒弟" => "arcade_kid",
            _ => "npc_guard",
        };

    /// <summary>Returns the description with the task in a line of its own, above the spoken words.</summary>
    public static string Lines(string description)
    {
        int words = BeginOfWords(description);
        return words == 0 ? description : $"[8A6A58]{description[..words]}[-]\n{description[words..]}";
    }

    /// <summary>Returns the task alone, without the spoken words.</summary>
    public static string Task(string description) =>
        (description.Contains(Says) ? description[..BeginOfWords(description)] : description).TrimEnd(
            SentenceEnds
        );

    private static string NameIn(string description)
    {
        int begin = BeginOfWords(description),
            end = description.IndexOf(Says, begin);
        return end < 0 ? Caller : description[begin..end];
    }

    private static int BeginOfWords(string description)
    {
        int says = description.IndexOf(Says);
        return says < 0 ? 0 : description.LastIndexOfAny(SentenceEnds, says) + 1;
    }
}
