using EmberWilds.Server.Store;

namespace EmberWilds.Server.Players;

/// <summary>Compares names by how they look, so that a stranger can't pass for somebody's friend.</summary>
internal static class NameLooks
{
    /// <summary>Each character is followed by others that look the same in the game's font, or nearly so.</summary>
    private const string Alike = """
        A ΑА B ΒВ C С E ΕЕ H ΗН I l1Ιιℓ K ΚК M ΜМ N Ν O 0ΟО P ΡР T ΤТ X ΧХ Y ΥУ Z Ζ 3 Зз 6 б
        a αаɑ b Ьь c с e е g ɡℊ k κк o οо p ρр r г u υ v ν x χх y у ff ﬀ fi ﬁ fI ﬂ ffi ﬃ ffI ﬄ
        Γ Г Λ Л Π П Φ Ф φ ф Ω Ω µ μ Ë Ё ë ё Å Å Ð Đ
        一 ー 二 ニ 八 ハ 力 カ 卜 ト 口 ロ 夕 タ 工 エ へ ヘ べ ベ ぺ ペ り リ
        """;

    /// <summary>Unicode has the characters of <see cref="Repeated"/> a second time, in the same order, from this character on.</summary>
    private const char FirstRepeated = '\uF900';
    private const string Repeated =
        "豈更車賈滑串句龜龜契金喇奈懶癩羅蘿螺裸邏樂洛烙珞落酪駱亂卵欄爛蘭鸞嵐濫藍襤拉臘蠟廊朗浪狼郎來冷勞擄櫓爐盧老蘆虜路露魯鷺碌祿"
        + "綠菉錄鹿論壟弄籠聾牢磊賂雷壘屢樓淚漏累縷陋勒肋凜凌稜綾菱陵讀拏樂諾丹寧怒率異北磻便復不泌數索參塞省葉說殺辰沈拾若掠略亮兩凉"
        + "梁糧良諒量勵呂女廬旅濾礪閭驪麗黎力曆歷轢年憐戀撚漣煉璉秊練聯輦蓮連鍊列劣咽烈裂說廉念捻殮簾獵令囹寧嶺怜玲瑩羚聆鈴零靈領例禮"
        + "醴隸惡了僚寮尿料樂燎療蓼遼龍暈阮劉杻柳流溜琉留硫紐類六戮陸倫崙淪輪律慄栗率隆利吏履易李梨泥理痢罹裏裡里離匿溺吝燐璘藺隣鱗麟"
        + "林淋臨立笠粒狀炙識什茶刺切度拓糖宅洞暴輻行降見廓兀嗀﨎﨏塚﨑晴﨓﨔凞猪益礼神祥福靖精羽﨟蘒﨡諸﨣﨤逸都﨧﨨﨩飯飼館鶴郞隷侮"
        + "僧免勉勤卑喝嘆器塀墨層屮悔慨憎懲敏既暑梅海渚漢煮爫琢碑社祉祈祐祖祝禍禎穀突節練縉繁署者臭艹艹著褐視謁謹賓贈辶逸難響頻恵𤋮舘";

    /// <summary>
    /// Unicode has the plain characters from <c>FirstPlain</c> on a second time, as wide forms in the same order.
    /// </summary>
    private const char FirstWide = '\uFF01',
        LastWide = '\uFF5E',
        FirstPlain = '!';

    private static readonly Dictionary<char, string> First = Alike
        .Split((char[]?)null, StringSplitOptions.RemoveEmptyEntries)
        .Chunk(2)
        .SelectMany(pair => pair[1].Select(sign => (sign, pair[0])))
        .ToDictionary();

    public static string Of(string name) =>
        string.Concat(name.Select(Plain).Select(sign => First.GetValueOrDefault(sign) ?? $"{sign}"));

    private static char Plain(char sign) =>
        sign switch
        {
            >= FirstWide and <= LastWide => (char)(sign - FirstWide + FirstPlain),
            >= FirstRepeated when sign - FirstRepeated < Repeated.Length => Repeated[sign - FirstRepeated],
            _ => sign,
        };

    /// <summary>Adds the looks of names that older versions of the server have stored without them.</summary>
    public static void NoteOlder(Session store)
    {
        foreach (FormattableString table in (FormattableString[])[$"players", $"guilds"])
        foreach (
            var (id, name) in store.Rows(
                $"SELECT id, name FROM {table} WHERE looks IS NULL",
                row => (row.GetInt64(0), row.GetString(1))
            )
        )
            store.Run($"UPDATE {table} SET looks = {Of(name)} WHERE id = {id}");
    }
}
