namespace EmberWilds;

/// <summary>The place that the popup of a milestone shows, and the figure who stands there.</summary>
/// <param name="Picture">The place's number among the pictures in the layout.</param>
public sealed record MilestonePlace(int Picture, [FigureName] string Host)
{
    public const int Pictures = 8;

    /// <param name="kind">A <see cref="MilestoneKind"/>.</param>
    public static MilestonePlace Of(int kind) =>
        kind switch
        {
            MilestoneKind.Shelter => new(0, "npc_guard"),
            MilestoneKind.LimitChallengeProficiency => new(1, "Player_body_0"),
            MilestoneKind.Mine or MilestoneKind.MineNightmare => new(2, "old_miner"),
            MilestoneKind.Abyss or MilestoneKind.AbyssNightmare => new(3, "Player_body_0"),
            MilestoneKind.RescueLevel or MilestoneKind.RescueRank => new(4, "doctor"),
            MilestoneKind.PetMerges => new(5, "mia"),
            MilestoneKind.AccessoryMerges => new(6, "npc_maker"),
            _ => new(7, "Player_body_0"),
        };
}
