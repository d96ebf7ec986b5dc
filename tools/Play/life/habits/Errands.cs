namespace Play;

/// <summary>He looks in on everybody who has something for him every day: draws, benches, gifts, letters and quests.</summary>
internal sealed class Errands(Hands hands, FeatureList features, Deeds deeds) : Habit(hands)
{
    /// <summary>As the directory numbers them.</summary>
    private static readonly int[] Places =
    [
        203, // pets: draw and merge
        204,
        205, // accessories
        206,
        207, // crystals
        210, // cores
        212,
        303, // coins
        305, // the piggy bank
        306, // the camp's fruit, expert and television
        307,
        308,
        401, // quests, survivors, letters, the maker
        402,
        404,
        407,
    ];

    public override void SeeToIt()
    {
        foreach (int place in Places)
            if (features.GoTo(place))
                deeds.SeeToWindow();
        Hands.ComeToRest();
        Hands.GoHome();
    }
}
