/*
 * Supplies the lines of conversations and decides how each is shown. Of reads the numbered records
 * of a story, while OfTalk and Said build the same kind of line from a text table or plain
 * strings, so the conversation window can treat both alike. For a line, TextOf gives the marked-up
 * text, FaceOf the portrait, and IsQuestion tells whether answers are offered.
 */
namespace EmberWilds;

/// <summary>
/// A speaker's name, untranslated, serves as a key in Hero, Dear and FaceOf. If a name changes in
/// the story data, change it here as well, or the face and the mark as a friend are lost without an
/// error.
/// </summary>
public static class StoryLines
{
    /// <summary>The speaker's name for the hero's own lines.</summary>
    public const string Hero = "我";

    /// <summary>
    /// Any other talk_type makes TextOf return null, which keeps the earlier text on the screen.
    /// </summary>
    private const int Plain = 1,
        Coloured = 2;

    /// <summary>
    /// Line numbers start at 1: story 7 with a count of 3 reads story7_1, story7_2 and story7_3, in
    /// this order. Raise the count when adding a line, as records beyond it aren't read; a count of
    /// 0 gives an empty array.
    /// </summary>
    public static GDEStoryMsgRootData[] Of(int storyId, int count) =>
        [
            .. Enumerable
                .Range(1, count)
                .Select(line => GdeRootUtil.Needed<GDEStoryMsgRootData>($"story{storyId}_{line}")),
        ];

    /// <summary>
    /// Lines keep the order of the rows. Said chooses the talk type, so the table needs just
    /// speaker and text.
    /// </summary>
    public static GDEStoryMsgRootData[] OfTalk(string key) =>
        [.. TextTable.Of("talks")[key].Select(row => Said(row["speaker"], row["text"]))];

    /// <summary>
    /// Derives the talk type from the speaker: the hero's lines get 1 and stay plain, all others
    /// get 2 and are coloured.
    /// </summary>
    public static GDEStoryMsgRootData Said(string speaker, string text) =>
        new()
        {
            name = speaker,
            desc = text,
            talk_type = speaker == Hero ? Plain : Coloured,
        };

    public static bool IsQuestion(GDEStoryMsgRootData line) => line.is_ok == 1;

    /// <summary>Returns the text that the line shows; null when the previous line's text stays on the screen.</summary>
    public static string? TextOf(GDEStoryMsgRootData line)
    {
        // Comes first, because a question ignores talk_type: it shows no speaker's name, isn't
        // looked up in LangUtil here, and ends with three line breaks.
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

    private static readonly HashSet<string> Dear =
    [
        "安娜",
        "托比",
        "葛蕾",
        "米娅",
        "小雨",
        "贝儿",
        "报数的孩子",
        "排队的男孩",
        "写信的女孩",
        "闭眼的男孩",
        "不肯回家的孩子",
    ];

    /// <summary>
    /// One such speaker anywhere is enough, even in the last line, since the pose is chosen once
    /// for the whole talk, before the first line is shown. An empty talk gives false.
    /// </summary>
    public static bool IsAmongFriends(IEnumerable<GDEStoryMsgRootData> talk) =>
        talk.Any(line => Dear.Contains(line.name));

    /// <summary>
    /// Returns the picture of the speaker's face; null for a beast, a machine, and a voice whose owner isn't seen.
    /// </summary>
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
            "老柯" => "Res_Texture/portrait/ke",
            "升降工" => "Res_Texture/portrait/lifter",
            "贝儿" => "Res_Texture/portrait/bei_er",
            "老大爷" => "Res_Texture/portrait/old_neighbour",
            "马洛" => "Res_Texture/portrait/marlo",
            "女王" => "Res_Texture/portrait/queen",
            "哼哼" => "Res_Texture/portrait/heng",
            "小雨" => "Res_Texture/portrait/xiao_yu",
            "守烛老人" => "Res_Texture/portrait/candle_man",
            "卡车司机" => "Res_Texture/portrait/trucker",
            "小徒弟" => "Res_Texture/portrait/dragon_pupil",
            "背冰箱的人" => "Res_Texture/portrait/fridge_man",
            "古丽" => "Res_Texture/portrait/cook",
            "敲钟人" => "Res_Texture/portrait/bell_ringer",
            "报数的孩子" => "Res_Texture/portrait/counting_kid",
            "列车长" => "Res_Texture/portrait/train_master",
            "罗伊" => "Res_Texture/portrait/roy",
            "希雅" => "Res_Texture/portrait/hunter",
            "出租司机" => "Res_Texture/portrait/taxi_driver",
            "检修员" => "Res_Texture/portrait/fitter",
            "掉队列兵" => "Res_Texture/portrait/lost_soldier",
            "鲍里斯" => "Res_Texture/portrait/boris",
            "实习生" => "Res_Texture/portrait/intern",
            "航母厨子" => "Res_Texture/portrait/ship_cook",
            "乘警" => "Res_Texture/portrait/train_police",
            "油漆匠" => "Res_Texture/portrait/painter",
            "记分员" => "Res_Texture/portrait/scorer",
            "狱警" => "Res_Texture/portrait/warder",
            "弓箭教练" => "Res_Texture/portrait/archery_coach",
            "排队的男孩" => "Res_Texture/portrait/queue_boy",
            "写信的女孩" => "Res_Texture/portrait/letter_girl",
            "闭眼的男孩" => "Res_Texture/portrait/blind_player",
            "不肯回家的孩子" => "Res_Texture/portrait/last_player",
            "会议记录员" => "Res_Texture/portrait/minute_taker",
            "护林员" => "Res_Texture/portrait/forester",
            "老矿工" => "Res_Texture/portrait/old_miner",
            "理货员" => "Res_Texture/portrait/stock_clerk",
            "送饭的人" => "Res_Texture/portrait/meal_carrier",
            "讲解员" => "Res_Texture/portrait/museum_guide",
            "守夜的人" => "Res_Texture/portrait/night_porter",
            "等车的人" => "Res_Texture/portrait/late_rider",
            "保洁员" => "Res_Texture/portrait/floor_mopper",
            "擦窗工" => "Res_Texture/portrait/window_washer",
            "裹毯子的人" => "Res_Texture/portrait/blade",
            "蹲墙角的人" => "Res_Texture/portrait/round",
            "不开灯的人" => "Res_Texture/portrait/hood",
            "哑嗓子的人" => "Res_Texture/portrait/beard",
            "怕冷的人" => "Res_Texture/portrait/pot_kid",
            "打赌的姐妹" => "Res_Texture/portrait/twins",
            _ => null,
        };
}
