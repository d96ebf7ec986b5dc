/*
 * Builds the letters a player gets on reaching a level. The table All holds one entry per letter,
 * with its level, texts, rewards and, for some features, a switch that has to be on. For walks the
 * table, keeps the entries of exactly the given level whose switch allows them, and hands each to
 * Write, which fills in the text and unpacks the rewards into a new MailInfoData. Nothing here
 * remembers which letters were sent, so the caller has to ask once for each level gained.
 */
using System.Globalization;

namespace EmberWilds;

/// <summary>The letters that tell of a feature when a level opens it, or shortly before.</summary>
public static class OpeningMails
{
    /// <summary>
    /// Rewards are written as "key*count" entries parted by '|', the form that Write takes apart.
    /// This one gives three entries of 50 each. The same form holds for rewards written directly in
    /// the table.
    /// </summary>
    private const string Bullets =
        $"{ItemKey.HandgunBullets}*50|{ItemKey.RifleBullets}*50|{ItemKey.Arrows}*50";
    private const string Healing = $"{ItemKey.Bandage}*4|{ItemKey.Painkiller}*4|{ItemKey.FirstAidKit}*2";

    /// <param name="Levels">The levels that are filled into the text.</param>
    /// <param name="IsOpen">The server's switch that the feature needs.</param>
    private sealed record Opening(
        int Level,
        string Title,
        string Content,
        string Rewards,
        int[]? Levels = null,
        Func<bool>? IsOpen = null
    );

    /// <summary>Letters for the same level reach the mailbox in this order.</summary>
    private static readonly Opening[] All =
    [
        new(
            Consts.SpecialQuestsOpenAt,
            "特殊任务已开启！",
            "特殊任务功能已经开启，可在避难所的蓝色传送门前往参与！",
            Bullets
        ),
        new(
            Consts.RealmsOpenAt - 1,
            "功能预告:讨伐怪物",
            "讨伐怪物功能将在{0}级开启，快快提高等级吧！\n{1}级开启联盟！\n{2}级开启装置格位2！\n{3}级开启拜访他人避难所！\n{4}级开启极限挑战！\n{5}级开启惊吓墓园！\n{6}级开启挑战矿洞！\n{7}级开启世界首领！\n{8}级开启伐木场！",
            Healing,
            [
                Consts.RealmsOpenAt,
                Consts.GuildOpensAt,
                Consts.SecondToolOpensAt,
                Consts.VisitsOpenAt,
                Consts.LimitChallengeOpensAt,
                Consts.GraveyardOpensAt,
                Consts.MineOpensAt,
                Consts.WorldBossOpensAt,
                Consts.LumberCampOpensAt,
            ]
        ),
        new(
            Consts.RealmsOpenAt,
            "讨伐怪物已开启！",
            "讨伐怪物功能已经开启，请立刻前往营地参与！",
            $"{ItemKey.Bandage}*4|{ItemKey.Painkiller}*4|{ItemKey.HeadquartersMap}*2"
        ),
        new(
            Consts.GraveyardOpensAt,
            "大地图有了新去处！",
            "在避难所排行榜边可打开大地图。\n{0}级开启挑战矿洞！\n{1}级开启世界首领！\n{2}级开启伐木场！",
            Healing,
            [Consts.MineOpensAt, Consts.WorldBossOpensAt, Consts.LumberCampOpensAt]
        ),
        new(
            Consts.GraveyardOpensAt - 1,
            "功能预告:惊吓墓园",
            "惊吓墓园功能将在{0}级开启，快快提高等级吧！\n{1}级开启挑战矿洞！\n{2}级开启世界首领！\n{3}级开启伐木场！",
            Bullets,
            [Consts.GraveyardOpensAt, Consts.MineOpensAt, Consts.WorldBossOpensAt, Consts.LumberCampOpensAt]
        ),
        new(Consts.GraveyardOpensAt, "惊吓墓园已开启！", "从排行榜旁边的大地图可进入哦！", Bullets),
        new(
            Consts.VisitsOpenAt - 1,
            "功能预告:拜访其它玩家",
            "{0}级开启拜访其它玩家的避难所，快快提高等级吧！\n{1}级开启极限挑战！\n{2}级开启惊吓墓园！\n{3}级开启挑战矿洞！\n{4}级开启世界首领！\n{5}级开启伐木场！",
            Bullets,
            [
                Consts.VisitsOpenAt,
                Consts.LimitChallengeOpensAt,
                Consts.GraveyardOpensAt,
                Consts.MineOpensAt,
                Consts.WorldBossOpensAt,
                Consts.LumberCampOpensAt,
            ]
        ),
        new(
            Consts.VisitsOpenAt,
            "拜访功能已开启！",
            "拜访功能已经开启，快去拜访其它幸存者的避难所吧！（从排行榜处进入）",
            Bullets
        ),
        new(
            Consts.WorldBossOpensAt - 1,
            "功能预告:世界首领",
            "世界首领功能将在{0}级开启，快快提高等级吧！\n{1}级开启极限营救！\n{2}级开启伐木场！\n{3}级开启挑战变异生物",
            Bullets,
            [Consts.WorldBossOpensAt, Consts.RescueOpensAt, Consts.LumberCampOpensAt, Consts.CoresOpenAt]
        ),
        new(
            Consts.WorldBossOpensAt,
            "世界首领已开启！",
            "世界首领功能已经开启，请立刻前往大地图参与！",
            Healing
        ),
        new(
            Consts.LimitChallengeOpensAt - 1,
            "功能预告:极限挑战",
            "极限挑战功能将在{0}级开启，快快升级吧！\n{1}级开启惊吓墓园！\n{2}级开启挑战矿洞！\n{3}级开启世界首领！\n{4}级开启伐木场！",
            Bullets,
            [
                Consts.LimitChallengeOpensAt,
                Consts.GraveyardOpensAt,
                Consts.MineOpensAt,
                Consts.WorldBossOpensAt,
                Consts.LumberCampOpensAt,
            ]
        ),
        new(
            Consts.LimitChallengeOpensAt,
            "极限挑战已开启！",
            "极限挑战功能已经开启，请立刻前往营地参与！",
            $"{ItemKey.GearAdvance}*10|{ItemKey.GearAdvance}*10|{ItemKey.GearAdvance}*10"
        ),
        new(
            Consts.RescueOpensAt - 1,
            "功能预告:极限营救",
            "极限营救功能将在{0}级开启，并且开启新技能，快快提高等级吧\n{1}级开启伐木场！\n{2}级开启挑战变异生物",
            Bullets,
            [Consts.RescueOpensAt, Consts.LumberCampOpensAt, Consts.CoresOpenAt],
            () => Registry.IsKitUpdateOut
        ),
        new(
            Consts.RescueOpensAt,
            "极限营救已开启！",
            "极限营救功能已经开启，请立刻前往参与！",
            Bullets,
            IsOpen: () => Registry.IsKitUpdateOut
        ),
        new(
            Consts.MineOpensAt - 1,
            "功能预告:挑战矿洞",
            "挑战矿洞功能将在{0}级开启，快快升级吧！（配件合成台旁边将开启晶石合成功能）\n{1}级开启世界首领！\n{2}级开启极限营救！\n{3}级开启伐木场！\n{4}级开启挑战变异生物！",
            Bullets,
            [
                Consts.MineOpensAt,
                Consts.WorldBossOpensAt,
                Consts.RescueOpensAt,
                Consts.LumberCampOpensAt,
                Consts.CoresOpenAt,
            ]
        ),
        new(
            Consts.GemsOpenAt,
            "晶石合成开启！",
            "晶石合成功能已开启，功能入口在配件合成台旁边！",
            "rock1_0_1*5|rock2_0_1*5|rock3_0_1*5" // white gems
        ),
        new(Consts.MineOpensAt, "挑战矿洞已开启！", "挑战矿洞功能已经开启，请立刻从大地图前往参与！", Bullets),
        new(
            Consts.LumberCampOpensAt - 1,
            "功能预告:伐木场",
            "伐木场功能将在{0}级开启，快快升级吧！\n{1}级开启挑战变异生物",
            Bullets,
            [Consts.LumberCampOpensAt, Consts.CoresOpenAt]
        ),
        new(
            Consts.LumberCampOpensAt,
            "伐木场已开启！",
            "伐木场功能已经开启，请立刻从大地图前往参与！",
            Bullets
        ),
        new(
            Consts.CoresOpenAt - 1,
            "功能预告:挑战变异生物",
            "挑战变异生物功能将在{0}级开启，快快升级吧！",
            Bullets,
            [Consts.CoresOpenAt],
            () => Registry.IsCoreUpdateOut
        ),
        new(
            Consts.CoresOpenAt,
            "挑战变异生物开启！",
            "挑战变异生物功能已开启，请立刻从大地图前往参与！",
            Bullets,
            IsOpen: () => Registry.IsCoreUpdateOut
        ),
        new(Consts.GuildOpensAt, "联盟开启！", "联盟功能已开启，请从右上功能栏中进入联盟功能！", Bullets),
        new(
            Consts.MechOpensAt,
            "征战太空开启！",
            "征战太空玩法已开启，请从大地图进入！",
            Bullets,
            IsOpen: () => Registry.IsMechUpdateOut
        ),
        new(
            Consts.SuppliesOpenAt,
            "漂流物资开启！",
            "漂流物资已开启，请从大地图进入！",
            Bullets,
            IsOpen: () => Registry.IsWingUpdateOut
        ),
    ];

    /// <summary>
    /// Matches the exact level, so a player who jumps from 9 to 11 gets the letters of level 10
    /// only if this is also called with 10. The method is an iterator: nothing is written until the
    /// result is enumerated, and enumerating it a second time writes new letters with newly
    /// requested keys. A level without letters gives an empty sequence.
    /// </summary>
    public static IEnumerable<MailInfoData> For(int level)
    {
        foreach (var opening in All)
        {
            // An entry without a switch gives null here, and null != false is true, so its letter
            // goes out; only a switch that returns false holds a letter back. The level is
            // compared first, so switches are asked just for matching entries, at the moment of
            // enumeration and not when the table is built.
            if (opening.Level == level && opening.IsOpen?.Invoke() != false)
                yield return Write(opening);
        }
    }

    /// <summary>
    /// Expects an entry that For has already let through, as neither the level nor the switch is
    /// looked at again.
    /// </summary>
    private static MailInfoData Write(Opening opening)
    {
        // The position in Levels decides the placeholder: the first entry belongs to {0}, the
        // second to {1}. In the letter before RealmsOpenAt, {0} is RealmsOpenAt and {8} is
        // LumberCampOpensAt, so nine levels serve nine placeholders. Whoever adds or moves a
        // placeholder in a text has to change its Levels in step. Entries without levels give an
        // empty array. The invariant culture keeps the digits the same on every device.
        string[] levels = Array.ConvertAll(
            opening.Levels ?? [],
            l => l.ToString(CultureInfo.InvariantCulture)
        );
        // The content goes to getStr with its placeholders still in it and the levels beside it,
        // while titles have no placeholders and go alone.
        var mail = new MailInfoData(
            Util.genMailLocalKey(),
            LangUtil.getStr(opening.Title),
            LangUtil.getStr(opening.Content, levels)
        );
        // Each part between '|' becomes one item in the list, in the order written: the three
        // equal GearAdvance parts of the limit challenge stay three items of 10, not one of 30.
        // The ! checks nothing at run time, so each part has to be one that Util.ToItemObj can
        // turn into an item.
        mail.rewardList.AddRange(opening.Rewards.Split('|').Select(r => Util.ToItemObj(r)!));
        return mail;
    }
}
