/*
 * Keeps the player's guild chapters, the shares of the guild boss and the buffs offered in the
 * guild mine. A draw stores only row positions in Registry, and genGuildKuangDongChooseBuff later
 * turns one of them into its buff row.
 */
namespace EmberWilds;

public partial class SysObj
{
    private const int GuildBuffs = 15;

    /// <summary>
    /// Positions in the buff table, counted from 0: every third of the 15 rows.
    /// </summary>
    private static readonly List<int> StrongGuildBuffs = [2, 5, 8, 11, 14];

    public int curGuildChapterCount,
        curGuildChapterGetRewardIdx;

    public ref int NextGuildChapterReward => ref curGuildChapterGetRewardIdx;

    public ref int GuildChaptersLeft => ref curGuildChapterCount;

    public int curGuildBossShareCount;

    public ref int BossSharesReceivedToday => ref curGuildBossShareCount;

    public List<GDEJiXianBuffRootData> guildBuffRootAll = [];

    public void initGuildChapter()
    {
        var saved = new SavedRecord("guild chapters", SaveUtil.LoadGuildChapterInfo());
        GuildChaptersLeft = saved.Amount(0);
        NextGuildChapterReward = saved.Amount(1, otherwise: 1);
    }

    public void initGuildBossShareData() =>
        BossSharesReceivedToday = SaveUtil.loadGuildBossShareData().ToWhole();

    public void initGuildMineBuffAttr()
    {
        updateGuildMineBuffAttr(BuffType.Add);
        updateGuildMineBuffAttr(BuffType.Sub);
    }

    /// <summary>Draws three buffs to choose from.</summary>
    public void updateGuildMineBuffAttr(BuffType buffType)
    {
        // Hindrances come from all 15 rows, without regard to the strong ones.
        if (buffType == BuffType.Sub)
        {
            Registry.VeinHindrances = ClacUtil.DrawDifferent(count: 3, least: 0, most: GuildBuffs - 1);
            return;
        }
        // Two rows come from outside the strong list and one strong row is added last, as in [4,
        // 9, 11]. The third offer is therefore the strong one.
        var drawn = ClacUtil.DrawDifferent(count: 2, least: 0, most: GuildBuffs - 1, except: StrongGuildBuffs);
        drawn.Add(StrongGuildBuffs[Util.rndInt(0, StrongGuildBuffs.Count)]);
        Registry.VeinBuffs = drawn;
    }

    public GDEJiXianBuffRootData genGuildKuangDongChooseBuff(int offer, BuffType buffType)
    {
        // The rows are fetched at the first call and then kept.
        if (guildBuffRootAll.Count == 0)
            guildBuffRootAll = BuffRows("guild_buff_", GuildBuffs);
        // The draw for this type must have been made before, and offer is a position in it, from 0
        // to 2.
        var drawn = buffType == BuffType.Sub ? Registry.VeinHindrances : Registry.VeinBuffs;
        return guildBuffRootAll[drawn![offer]];
    }
}
