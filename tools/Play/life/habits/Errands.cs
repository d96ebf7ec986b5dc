namespace Play;

/// <summary>He looks in on everybody who has something for him every day: draws, benches, gifts, letters and quests.</summary>
/// <param name="places">As the directory numbers them.</param>
internal sealed class Errands(Hands hands, FeatureList features, Deeds deeds, params int[] places) : Habit(hands)
{
    /// <summary>In the morning.</summary>
    public static readonly int[] All =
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

    /// <summary>What the day has brought is paid until midnight, and who is sent out now is back in the morning.</summary>
    public static readonly int[] Quests = [401, 402];

    public override void SeeToIt()
    {
        foreach (int place in places)
            if (features.GoTo(place))
                deeds.SeeToWindow();
        Hands.ComeToRest();
        Hands.GoHome();
    }
}
