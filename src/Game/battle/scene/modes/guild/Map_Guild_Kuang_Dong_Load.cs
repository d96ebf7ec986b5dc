namespace EmberWilds;

/// <summary>The guild's mine.</summary>
public class Map_Guild_Kuang_Dong_Load : Component
{
    private const int Veins = 12,
        LooksOfATier = 2;

    /// <summary>How near a vein must be to count as seen, in world units.</summary>
    private const float Sight = 5;

    /// <summary>The veins. Each has the children "kuang_1" to "kuang_6": two looks for each tier of ore.</summary>
    public SceneObject[] kuang_one_arr = [];
    public SceneObject openDoor;

    /// <summary>How many more veins each tier of ore can get.</summary>
    private readonly int[] _veinsLeft = [4, 4, 4];

    private Beat _showBeat = new(realSeconds: 0.1f, firstAfter: 0),
        _uploadBeat = new(realSeconds: 5);
    private (int Ore, int Rank)? _shown;

    /// <summary>How many veins were dug when the arrow that shows the way was last set.</summary>
    private int _ledAfter = -1;

    private int _oreOfRun;

    private static V_Guild_MineFight_UI Window => Registry.GuildWindows.VeinWindow;
    private static GuildMineData Today => Window.guildMineData;

    protected override void Awake()
    {
        foreach (var vein in kuang_one_arr.Take(Veins))
        {
            int look = Util.rndInt(1, LooksOfATier + 1) + LooksOfATier * DrawTier();
            vein.Child($"kuang_{look}")!.Active = true;
        }
        Registry.GuildVeinsMined = Registry.GuildOreToBring = 0;
        Registry.GuildVein = null;
    }

    protected override void Update()
    {
        if (Registry.IsMapChanging || !Registry.IsInGuildMine)
        {
            if (Registry.GuildOreToBring > 0) // ore that was dug just before the player left
                BringOre();
            return;
        }
        if (_showBeat.Tick(Clock))
        {
            ShowOre();
            OpenWhenDug();
            ShowWay();
        }
        if (_uploadBeat.Tick(Clock))
            BringOre();
    }

    /// <summary>Tells the player how much ore his run has brought.</summary>
    protected override void OnDestroy()
    {
        if (_oreOfRun > 0 && Registry.GuildWindows?.Membership.selfGuild != null && Today.IsContestToday())
            Announce.To(() =>
                Registry.Hud?.TellOnArrival(LangUtil.getStr("本次共为联盟增加矿产:{0}", $"{_oreOfRun}"))
            );
    }

    private void BringOre()
    {
        _oreOfRun += Registry.GuildOreToBring;
        Window.BringOre();
    }

    /// <summary>Draws the ore of the next vein.</summary>
    private int DrawTier()
    {
        int tier = 0;
        while (_veinsLeft[tier] == 0)
            tier = Util.rndInt(0, _veinsLeft.Length);
        _veinsLeft[tier]--;
        return tier;
    }

    private void ShowOre()
    {
        var now = (Ore: Today.mineral + Registry.GuildOreToBring, Rank: Math.Max(0, Today.rank));
        if (now == _shown)
            return;
        _shown = now;
        Registry.Hud.ShowStatusLine(
            LangUtil.getStr("联盟收集总数: {0}，联盟排名 {1}", $"{now.Ore}", $"{now.Rank}")
        );
    }

    private void ShowWay()
    {
        if (Registry.GuildVeinsMined != _ledAfter)
        {
            _ledAfter = Registry.GuildVeinsMined;
            WayAhead.LeadToNearest(openDoor.Active ? [openDoor] : kuang_one_arr.Where(HasOre));
        }
        else if (!openDoor.Active && !IsInSight(WayAhead.LeadsTo))
        {
            if (Array.Find(kuang_one_arr, static vein => IsInSight(vein) && HasOre(vein)) is { } seen)
                WayAhead.LeadTo(seen);
        }
    }

    private static bool IsInSight(SceneObject? place) =>
        place != null && Vector2.Distance(place.Position, Registry.Hero.getFootPos()) < Sight;

    private static bool HasOre(SceneObject place) =>
        place.AllBelow<V_Guild_Kuang>().Any(vein => vein.Object.Active);

    private void OpenWhenDug()
    {
        if (Registry.GuildVeinsMined < Veins || openDoor.Active)
            return;
        openDoor.Active = true;
        Announce.Toast("全部矿脉已挖掘完，传送门出现在地图中央，可以离开矿洞", seconds: 6);
    }
}
