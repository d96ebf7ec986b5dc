namespace EmberWilds;

/// <summary>A difficulty of the archery challenge: how many floors it has, and how many of them may be skipped.</summary>
/// <param name="Difficulty">Counted from 1.</param>
public readonly record struct ArcheryCourse(int Difficulty)
{
    public const int Count = 29;

    private const int FloorsEach = 10,
        FewestFloorsForSkip = 60,
        FoughtAfterSkip = 50,
        IconsEvery = 3,
        Icons = 9;

    public int Floors => (Difficulty + 1) * FloorsEach;

    /// <summary>How many floors the player may skip; 0 when he has to begin at the first one.</summary>
    public int Skippable => Floors >= FewestFloorsForSkip ? Floors - FoughtAfterSkip : 0;

    public string Icon => IconOf(Math.Min((Difficulty + IconsEvery - 1) / IconsEvery, Icons));

    [PictureName]
    private static string IconOf([CheckedWith("1..9")] int number) => $"Res_Texture/achieve/archery_{number}";
}
