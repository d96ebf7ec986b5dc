using EmberWilds;

namespace Play;

/// <summary>Visits everybody who has something for the player each day.</summary>
/// <param name="places">Each a <see cref="FeatureKind"/>.</param>
internal sealed class Errands(Hands hands, FeatureList features, Deeds deeds, Gains gains, params int[] places)
    : Habit(hands)
{
    public static readonly int[] All =
    [
        FeatureKind.PetDraw,
        FeatureKind.PetMerge,
        FeatureKind.StoneDraw,
        FeatureKind.StoneMerge,
        FeatureKind.GemMerge,
        FeatureKind.CoreDraw,
        FeatureKind.CoreMerge,
        FeatureKind.CoinExchange,
        FeatureKind.PiggyBank,
        FeatureKind.HarvestAll,
        FeatureKind.DailyGift,
        FeatureKind.Television,
        FeatureKind.DailyQuests,
        FeatureKind.Dispatch,
        FeatureKind.Mail,
        FeatureKind.Craftsman,
    ];

    /// <summary>Visited again in the evening, since the rewards of the day's quests are lost at midnight.</summary>
    public static readonly int[] Quests = [FeatureKind.DailyQuests, FeatureKind.Dispatch];

    public override void SeeToIt()
    {
        foreach (int place in places)
        {
            gains.Doing = FeatureList.NameOf(place);
            if (features.GoTo(place))
                deeds.DoAllInWindow();
        }
        Hands.CloseEverything();
        Hands.GoHome();
    }
}
