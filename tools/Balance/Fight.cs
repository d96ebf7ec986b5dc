using System.Globalization;
using EmberWilds;
using EmberWilds.Rehearsal;
using Engine;

namespace Balance;

/// <summary>Computes how the usual player of a level fights against the monsters of the maps for this level.</summary>
public sealed class Fight
{
    /// <summary>The values are averaged over this many accounts.</summary>
    private const int Accounts = 4;

    /// <summary>The player can beat a monster if <see cref="MostShots"/> shots or fewer kill it, and if it needs <see cref="FewestHits"/> hits or more to kill him.</summary>
    private const int MostShots = 25,
        FewestHits = 4;

    /// <summary>The shortest time between two shots, however fast the weapon is.</summary>
    private const double ShortestWaitSeconds = 0.17;

    private readonly List<float> _hitRates = [];
    private double _critical,
        _criticalDamage;

    /// <param name="progress">The player's level; beyond the last level, only his possessions go on growing.</param>
    public Fight(Plan plan, int progress)
    {
        for (int seed = 1; seed <= Accounts; seed++)
            AddAccount(plan, progress, seed);
        int level = Math.Min(progress, Consts.TopLevel);
        var monster = Monster((int)Math.Round(plan.At("chapter_monster", level)));
        Shots = ShotsFor(monster, monster.hp_map);
        // hp_8 is the health of a big boss
        BossSeconds = ShotsFor(monster, monster.hp_8) * SecondsAShot;
        HitsToDie = HitsFrom(monster.atk_map);
        (DodgedShare, DodgedShareOfNimble) = (
            Misses(monster.shanbiRate),
            Misses(monster.shanbiRate + MonsterObj.NimbleDodge)
        );
        HighestBeatableLevel = (int)Math.Round(plan.At("monster_level", level));
        while (HighestBeatableLevel < Consts.TopMonsterLevel && MayBeat(Monster(HighestBeatableLevel + 1)))
            HighestBeatableLevel++;
    }

    public double Attack { get; private set; }

    public double Defence { get; private set; }

    public double Health { get; private set; }

    public double Power { get; private set; }

    public double SecondsAShot { get; private set; }

    public double Shots { get; }

    public double Seconds => Shots * SecondsAShot;

    public double BossSeconds { get; }

    public double HitsToDie { get; }

    public double DodgedShare { get; }

    public double DodgedShareOfNimble { get; }

    public int HighestBeatableLevel { get; }

    private static PlayerObj MakePlayer(Plan plan, int progress)
    {
        Registry.LastServerTime = Registry.ServerNow = SessionSetup.UsualOpening;
        var player = Registry.Player = new PlayerObj(Math.Min(progress, Consts.TopLevel));
        player.init();
        Registry.Account = new SysObj();
        Registry.Account.init();
        UsualPlayer.Equip(curve => plan.At(curve, progress));
        return player;
    }

    private void AddAccount(Plan plan, int progress, int seed)
    {
        using var world = GameWorld.Make(new WorldSetup(plan.Content, seed));
        if (GdeRootUtil.ItemRoot.Count == 0)
            GdeRootUtil.init();
        var player = MakePlayer(plan, progress);
        double wait =
            player.UsualWeapons.InHand!.Item.EquipRecord!.waitSpeed / (1 + player.curAtkSpeedRateAdd);
        Attack += player.Attack / (double)Accounts;
        Defence += player.Defence / (double)Accounts;
        Health += player.maxHp / (double)Accounts;
        Power += player.PowerRating / (double)Accounts;
        SecondsAShot += Math.Max(ShortestWaitSeconds, wait) / Accounts;
        _hitRates.Add(player.HitRate);
        _critical += player.curCrticalRate / Accounts;
        _criticalDamage += player.curCrticalDamageRate / Accounts;
    }

    private bool MayBeat(GDEMonsterRootData monster) =>
        // hp_1 and atk_1 belong to monsters outside the chapters
        ShotsFor(monster, monster.hp_1) <= MostShots
        && HitsFrom(monster.atk_1) >= FewestHits;

    private double ShotsFor(GDEMonsterRootData monster, string health)
    {
        double critical = Math.Clamp(_critical - monster.deCrticalRate, 0, 1);
        return Math.Max(1, Number(health) / (Attack * (1 + critical * _criticalDamage)));
    }

    private double Misses(float dodge) => _hitRates.Average(hit => Math.Max(0, dodge - hit));

    private double HitsFrom(double attack) => Health / Math.Max(1, attack - Defence);

    private static double Number(string text) => double.Parse(text, CultureInfo.InvariantCulture);

    private static GDEMonsterRootData Monster(int level) =>
        GdeRootUtil.getRootData<GDEMonsterRootData>("lv_" + level)!;
}
