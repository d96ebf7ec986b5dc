using EmberWilds;

namespace Play;

/// <summary>Activities that must bring the player something again and again.</summary>
internal sealed class Routine
{
    /// <param name="Days">The activity must bring something within this time.</param>
    private sealed record Duty(string Doing, int Days, int FromLevel = 1)
    {
        /// <summary>Whether the player has done nearly all that there is to do, so that he may have to wait.</summary>
        public Func<bool> MayRest { get; init; } = () => false;
    }

    /// <summary>From the level that opens the mech, the player needs this many levels to build it.</summary>
    private const int LevelsToBuildMech = 20;

    private static readonly Duty[] All =
    [
        new(nameof(IdleHaul), Days: 2),
        new(nameof(Shopping), Days: 2),
        new(nameof(Parcels), Days: 2),
        new(nameof(Pets), Days: 3),
        new(nameof(Accessories), Days: 7),
        new(nameof(ShelterWorks), Days: 4) { MayRest = () => ShelterUpgrade.IsAtTop },
        new(nameof(Laboratory), Days: 4) { MayRest = () => Laboratory.IsNearlyComplete },
        new(nameof(Archery), Days: 2),
        new(nameof(GuildHouse), Days: 7, Consts.GuildOpensAt),
        new(nameof(Visits), Days: 3, Consts.VisitsOpenAt),
        new(nameof(Rescues), Days: 2, Consts.RescueOpensAt),
        new(nameof(MechBattles), Days: 4, Consts.MechOpensAt + LevelsToBuildMech),
        new(nameof(FeatureKind.PetDraw), Days: 3),
        new(nameof(FeatureKind.PetMerge), Days: 4),
        new(nameof(FeatureKind.StoneDraw), Days: 3),
        new(nameof(FeatureKind.StoneMerge), Days: 4),
        new(nameof(FeatureKind.GemMerge), Days: 4, Consts.GemsOpenAt),
        new(nameof(FeatureKind.CoreDraw), Days: 3, Consts.CoresOpenAt),
        new(nameof(FeatureKind.CoinExchange), Days: 2),
        new(nameof(FeatureKind.PiggyBank), Days: 3),
        new(nameof(FeatureKind.DailyGift), Days: 2),
        new(nameof(FeatureKind.DailyQuests), Days: 2),
        new(nameof(FeatureKind.Dispatch), Days: 3),
        new(nameof(FeatureKind.Mail), Days: 3),
        new(nameof(FeatureKind.Abyss), Days: 2),
    ];

    private readonly Dictionary<Duty, int> _lastDone = [];

    public IEnumerable<string> Neglected(int day, int level, IReadOnlySet<string> fruitful)
    {
        foreach (var duty in All.Where(duty => level >= duty.FromLevel))
            if (fruitful.Contains(duty.Doing) || !_lastDone.ContainsKey(duty) || duty.MayRest())
                _lastDone[duty] = day;
            else if (day - _lastDone[duty] >= duty.Days)
                yield return $"{duty.Doing} since day {_lastDone[duty]}";
    }
}
