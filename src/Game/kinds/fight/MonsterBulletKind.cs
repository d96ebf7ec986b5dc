namespace EmberWilds;

/// <summary>What a monster's shot does where it hits: the <c>monster_bullet_type</c> of its template.</summary>
public static class MonsterBulletKind
{
    public const int Acid = 1;

    /// <summary>A pebble, and also mud and ink: it hits and does nothing else.</summary>
    public const int Pebble = 2;
    public const int Spores = 3;

    public const int Slug = 4;

    /// <summary>A bolt, and also a sting.</summary>
    public const int Bolt = 5;
    public const int Seed = 6;
    public const int Spark = 7;
    public const int Frost = 8;
    public const int FlameJet = 9;
    public const int Ember = 10;

    public const int Lantern = 11;
    public const int Shell = 12;
    public const int Rocket = 13;
    public const int Ray = 14;
    public const int PlasmaJet = 15;
    public const int Shriek = 16;
    public const int Lance = 17;
}
