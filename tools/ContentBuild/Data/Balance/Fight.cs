using System.Globalization;

namespace ContentBuild.Data.Balance;

/// <summary>The usual hero of a level against monsters of the same level.</summary>
public sealed class Fight
{
    public Fight(IReadOnlyDictionary<string, Table> tables, Curves curves, int level)
    {
        Hero = new Hero(tables, curves, level);
        var monster = tables["Monster"].Find($"lv_{level}")!;
        Shots = Math.Max(1, Number(monster, "hp_1") / Hero.Hit);
        BossSeconds = Number(monster, "hp_8") / Hero.Hit * Hero.SecondsAShot;
        HitsToDie = Hero.Health / Math.Max(1, Number(monster, "atk_1") - Hero.Defence);
    }

    public Hero Hero { get; }
    public double Shots { get; }
    public double Seconds => Shots * Hero.SecondsAShot;
    public double BossSeconds { get; }
    public double HitsToDie { get; }

    private static double Number(Record record, string field) => double.Parse(record[field], CultureInfo.InvariantCulture);
}
