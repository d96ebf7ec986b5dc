namespace EmberWilds;

/// <summary>Which of a map's kinds of monsters a wave brings, and how many of the wave may be shooters.</summary>
public static class SpawnKinds
{
    /// <summary>The elites of each chapter of the mech battle, by their places in the map's list.</summary>
    private static readonly int[][] OfMechBattle =
    [
        [3],
        [7, 8],
        [2],
        [0, 1],
        [4, 5, 6],
        [9],
    ];

    public static bool Shoots(SceneObject monster) => monster.Get<V_Monster>().attackType == V_Monster.Ranged;

    public static List<SceneObject> Ordinary(SceneObject[] kinds)
    {
        var (wanted, mostShooters) = ModeTraits.Wave;
        return Draw(kinds, wanted, mostShooters, mayRepeat: false);
    }

    public static List<SceneObject> LittleBosses(SceneObject[] kinds)
    {
        if (Registry.IsInMine)
            return Draw(kinds, wanted: 2, mostShooters: 1, mayRepeat: false);
        if (Registry.IsInMechBattle)
            return
            [
                .. (OfMechBattle.ElementAtOrDefault(Registry.MechBattleChapter - 1) ?? []).Select(place =>
                    kinds[place]
                ),
            ];
        return Draw(kinds, kinds.Length, mostShooters: 2, mayRepeat: true);
    }

    /// <param name="forts">How many forts and flowers, which never move, the wave has brought so far.</param>
    public static bool RefusesShooters(bool isElite, int shooters, int forts) =>
        shooters >= ModeTraits.MostShooters(isElite)
        || (Registry.IsInChapter && isElite && forts >= Consts.const_chapter_little_boss_fort_max_count);

    /// <summary>Draws some of the kinds by chance: fewer than wanted if there are too few.</summary>
    private static List<SceneObject> Draw(SceneObject[] kinds, int wanted, int mostShooters, bool mayRepeat)
    {
        var drawn = new List<SceneObject>();
        while (drawn.Count < wanted)
        {
            bool takesShooters = drawn.Count(Shoots) < mostShooters;
            var left = Array.FindAll(
                kinds,
                kind => (mayRepeat || !drawn.Contains(kind)) && (takesShooters || !Shoots(kind))
            );
            if (left.Length == 0)
                break;
            drawn.Add(left[Util.rndInt(0, left.Length)]);
        }
        return drawn;
    }
}
