/*
 * Turns an encounter number into a report text and a drop. Of picks the text, the drop key and the
 * difficulty from the encounter, the kind of sweep and the area's drop table, and Roll then makes
 * the items from that key. SweepPayout rolls once for each encounter that it pays.
 */
namespace EmberWilds;

/// <summary>The text of an <see cref="Encounter"/> in the report, and what it drops.</summary>
/// <param name="DropKey">Null for an encounter that brings only experience.</param>
/// <param name="DropDifficulty">A <see cref="Difficulty"/>, or <see cref="DropSerObj.WithoutHeadquartersMap"/>.</param>
public sealed record SweepEvent(string Text, string? DropKey, int DropDifficulty)
{
    private const int RichAbyssEliteOneIn = 5;

    /// <param name="kind">A <see cref="SweepKind"/>.</param>
    public static SweepEvent Of(
        int encounter,
        int kind,
        GDEChapterRootData? chapter,
        GDECurAreaSetRootData? drops
    )
    {
        // A chapter sweep takes the difficulty from its chapter, which must not be null then.
        // Other kinds drop as on normal.
        int difficulty = kind == SweepKind.Chapter ? chapter!.difficult : Difficulty.Normal;
        // The arms for boxes and hauls use fixed keys and never touch drops, so special quests and
        // the graveyard need no area set. The meeting box leaves out the headquarters map because
        // SweepPayout gives one when that sweep finishes. A quest monster falls to the last arm.
        return encounter switch
        {
            Encounter.Crate => new(
                LangUtil.getStr("打破木箱或油桶"),
                First(drops!.drop_destroy_box_key),
                difficulty
            ),
            Encounter.Car => new(LangUtil.getStr("击破汽车"), drops!.drop_destroy_car_key, difficulty),
            Encounter.SalvagePile => new(
                $"[CFF7FF]{LangUtil.getStr("拆解货物")}[-]",
                drops!.drop_destroy_boomCar_key,
                difficulty
            ),
            Encounter.Jar => new(
                LangUtil.getStr("打破罐子或纸箱"),
                First(drops!.drop_destroy_cup_key),
                difficulty
            ),
            Encounter.Monster => new(LangUtil.getStr("击败怪物"), drops!.drop_monster_key, difficulty),
            Encounter.Elite => new(
                $"[CFF7FF]{LangUtil.getStr("击败精英怪物")}[-]",
                EliteDrop(kind, drops!),
                difficulty
            ),
            Encounter.SearchSpot => new(LangUtil.getStr("搜索物品"), drops!.search_drop_key, difficulty),
            Encounter.Boss => new(
                $"[FFBABA]{LangUtil.getStr("击败首领")}[-]",
                $"h1m{chapter!.chapter_id}_gb_boss",
                difficulty
            ),
            Encounter.MeetingBox => new(
                LangUtil.getStr("开启物资箱"),
                "mi_jing_A_drop",
                DropSerObj.WithoutHeadquartersMap
            ),
            Encounter.HeadquartersBox => new(LangUtil.getStr("开启物资箱"), "mi_jing_B_drop", difficulty),
            Encounter.QuestHaul => new(LangUtil.getStr("收集物资"), "active_quest", difficulty),
            Encounter.GraveyardHaul => new(LangUtil.getStr("墓地收集物资"), "ghost_rush_drop", difficulty),
            _ => new(LangUtil.getStr("击败怪物"), DropKey: null, difficulty),
        };
    }

    public List<CollectObj> Roll() => DropKey == null ? [] : new DropSerObj(DropKey, DropDifficulty).Things;

    /// <summary>
    /// Takes the first of several keys: "a|b" gives "a", and a text without a bar comes back whole.
    /// </summary>
    private static string First(string keys) => keys.Split('|')[0];

    private static string EliteDrop(int kind, GDECurAreaSetRootData drops) =>
        kind != SweepKind.Abyss ? drops.little_boss_drop_key
        : Util.rndInt(0, RichAbyssEliteOneIn) == 0 ? "d1000_1_gb_little_boss_5"
        : "d1000_1_gb_little_boss";
}
