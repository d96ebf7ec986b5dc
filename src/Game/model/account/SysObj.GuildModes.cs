namespace EmberWilds;

// What a guild's members do together: chapters, boss calls, and the buffs of the ore-vein fight
public partial class SysObj
{
    private const int GuildBuffs = 15;

    /// <summary>Places of strong buffs; a bonus list holds exactly one.</summary>
    private static readonly List<int> StrongGuildBuffs = [2, 5, 8, 11, 14];

    /// <summary>Tries left today, and the chapter whose reward is next.</summary>
    public int curGuildChapterCount,
        curGuildChapterGetRewardIdx;

    /// <summary>The chapter whose reward is next.</summary>
    public ref int NextGuildChapterReward => ref curGuildChapterGetRewardIdx;

    /// <summary>Fights in the guild's chapters that are left today.</summary>
    public ref int GuildChaptersLeft => ref curGuildChapterCount;

    /// <summary>Shares got today of bosses that other members beat.</summary>
    public int curGuildBossShareCount;

    /// <summary>Got today of bosses that other members have beaten.</summary>
    public ref int BossSharesReceivedToday => ref curGuildBossShareCount;

    /// <summary>Filled when first asked for.</summary>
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

    /// <summary>Draws three buffs to choose from: for the own guild (Add), or to weaken another guild that the player picks (Sub).</summary>
    public void updateGuildMineBuffAttr(BuffType buffType)
    {
        if (buffType == BuffType.Sub)
        {
            Registry.VeinHindrances = ClacUtil.DrawDifferent(count: 3, least: 0, most: GuildBuffs - 1);
            return;
        }
        var drawn = ClacUtil.DrawDifferent(count: 2, least: 0, most: GuildBuffs - 1, except: StrongGuildBuffs);
        drawn.Add(StrongGuildBuffs[Util.rndInt(0, StrongGuildBuffs.Count)]);
        Registry.VeinBuffs = drawn;
    }

    /// <summary>One of the three that are drawn already: they stay until one is taken.</summary>
    public GDEJiXianBuffRootData genGuildKuangDongChooseBuff(int offer, BuffType buffType)
    {
        if (guildBuffRootAll.Count == 0)
            guildBuffRootAll = BuffRows("guild_buff_", GuildBuffs);
        var drawn = buffType == BuffType.Sub ? Registry.VeinHindrances : Registry.VeinBuffs;
        return guildBuffRootAll[drawn![offer]];
    }
}
