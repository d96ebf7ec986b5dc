/*
 * Builds the texts that describe the vein's bonuses and burdens and the lines of its log. Both
 * GetBuffInfo overloads only settle the direction of a change and leave the wording to BuffInfo.
 * GetLogInfo picks a sentence by the type of the line and wraps its parts in colour tags.
 */
using System.Globalization;

namespace EmberWilds;

public static partial class GuildConst
{
    private static readonly Dictionary<int, string> BuffNames = new()
    {
        [RunBuffKind.Attack] = "敌人伤害",
        [RunBuffKind.Defence] = "敌人防御",
        [RunBuffKind.Health] = "敌人生命",
        [RunBuffKind.MoveSpeed] = "移动速度",
        [RunBuffKind.Digging] = "挖矿速度",
    };

    /// <summary>Says what a bonus or burden changes.</summary>
    public static string GetBuffInfo(int buffKind, float strength, BuffType buffType) =>
        BuffInfo(
            buffKind,
            strength,
            raisesFoes: buffType == BuffType.Sub || strength > 0,
            speedsUp: buffType == BuffType.Add
        );

    /// <summary>A strength below 0 weakens the foes, or slows the diggers.</summary>
    public static string GetBuffInfo(int buffKind, float strength) =>
        BuffInfo(buffKind, strength, raisesFoes: strength > 0, speedsUp: strength > 0);

    /// <summary>
    /// The direction comes from the two flags, because the number is printed without its sign.
    /// Attack at -0.1 through the overload without a BuffType gives "敌人伤害 -10%", and Digging at 0.1
    /// gives "挖矿速度加快10%". A kind that BuffNames lacks gives an empty text.
    /// </summary>
    private static string BuffInfo(int buffKind, float strength, bool raisesFoes, bool speedsUp)
    {
        if (!BuffNames.TryGetValue(buffKind, out string? name))
            return "";
        string change =
            buffKind is RunBuffKind.MoveSpeed or RunBuffKind.Digging
                ? LangUtil.getStr(speedsUp ? "加快" : "减慢")
            : raisesFoes ? " +"
            : " -";
        return $"{LangUtil.getStr(name)}{change}{(MathF.Abs(strength) * 100).ToString("G7", CultureInfo.InvariantCulture)}%";
    }

    /// <summary>
    /// The type of the line, not the sign of its value, decides between Add and Sub here, so a
    /// burden on the monsters' health reads as a plus. Only burdens name the sender's guild, and a
    /// type other than the three gives an empty text.
    /// </summary>
    public static string GetLogInfo(GuildMineLog mineLog)
    {
        const string Own = "44FF45",
            Gain = "FFFB5EFF",
            Foe = "FF120DFF",
            Loss = "00DFFFFF";
        string who = ShownName.Of(mineLog.username, otherwise: "神秘组织");
        return mineLog.type switch
        {
            GuildMineLog.Dug => LangUtil.getStr(
                "{0}进入矿脉获得{1}颗矿石",
                Coloured(Own, who),
                Coloured(Gain, $"{mineLog.mineral}")
            ),
            GuildMineLog.Buffed => LangUtil.getStr(
                "{0}获得增益，{1}",
                Coloured(Own, who),
                Coloured(Gain, GetBuffInfo(mineLog.bufftype, mineLog.buffvalue, BuffType.Add))
            ),
            GuildMineLog.Burdened => LangUtil.getStr(
                "{0}造成减益，{1}",
                Coloured(Foe, $"{Markup.Quoted(mineLog.guildname)}-{who}"),
                Coloured(Loss, GetBuffInfo(mineLog.bufftype, mineLog.buffvalue, BuffType.Sub))
            ),
            _ => "",
        };
    }

    private static string Coloured(string colour, string text) => $"[{colour}]{text}[-]";
}
