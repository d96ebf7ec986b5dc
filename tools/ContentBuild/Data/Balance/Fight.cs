namespace ContentBuild.Data.Balance;

/// <summary>The usual hero of a level against monsters of the same level.</summary>
public sealed class Fight
{
    public Fight(IReadOnlyDictionary<string, Table> tables, Curves curves, int level)
    {
        Hero = new Hero(tables, curves, level);
        var monster = tables["Monster"].Find($"lv_{level}")!;
        Shots = Math.Max(1, monster.Number("hp_1") / Hero.Hit);
        BossSeconds = monster.Number("hp_8") / Hero.Hit * Hero.SecondsAShot;
        HitsToDie = Hero.Health / Math.Max(1, monster.Number("atk_1") - Hero.Defence);
    }

    public Hero Hero { get; }
    public double Shots { get; }
    public double Seconds => Shots * Hero.SecondsAShot;
    public double BossSeconds { get; }
    public double HitsToDie { get; }
}
