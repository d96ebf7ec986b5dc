namespace ContentBuild.Data.Balance;

/// <summary>The usual hero of a level against the monsters of the maps where he belongs.</summary>
public sealed class Fight
{
    private const int MostShots = 25, FewestHits = 4;

    private readonly Table _monsters;

    public Fight(IReadOnlyDictionary<string, Table> tables, Curves curves, int level)
    {
        Hero = new Hero(tables, curves, level);
        _monsters = tables["Monster"];
        int monster = (int)Math.Round(curves.At("monster_level", [level]).AsNumber);
        Shots = ShotsFor(monster);
        BossSeconds = Monster(monster).Number("hp_8") / Hero.Hit * Hero.SecondsAShot;
        HitsToDie = HitsFrom(monster);
        Reach = monster;
        while (Reach < _monsters.Records.Count && ShotsFor(Reach + 1) <= MostShots && HitsFrom(Reach + 1) >= FewestHits) Reach++;
    }

    public Hero Hero { get; }
    public double Shots { get; }
    public double Seconds => Shots * Hero.SecondsAShot;
    public double BossSeconds { get; }
    public double HitsToDie { get; }

    /// <summary>The highest level of monsters that he can still beat with care.</summary>
    public int Reach { get; }

    private double ShotsFor(int monster) => Math.Max(1, Monster(monster).Number("hp_1") / Hero.Hit);

    private double HitsFrom(int monster) => Hero.Health / Math.Max(1, Monster(monster).Number("atk_1") - Hero.Defence);

    private Record Monster(int level) => _monsters.Find($"lv_{level}")!;
}
