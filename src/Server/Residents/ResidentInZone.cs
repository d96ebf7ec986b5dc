using EmberWilds.Server.Accounts;
using EmberWilds.Server.Calls;
using EmberWilds.Server.Players;
using EmberWilds.Server.Store;

namespace EmberWilds.Server.Residents;

/// <summary>A resident as a player of one zone, at one moment. All that it does goes by the players' rules.</summary>
internal sealed class ResidentInZone(
    Session store,
    ServerSettings settings,
    long now,
    long player,
    Resident resident
) : Actor(store, settings, now, player)
{
    /// <summary>Which rows of the players are residents: an account below 0 is none, so nobody can log in as one.</summary>
    public static readonly FormattableString ResidentRows = $"players WHERE account < 0";

    /// <summary>Holds for the other rows: somebody plays there.</summary>
    public static readonly FormattableString IsPerson = $"account > 0";

    public Resident Resident => resident;

    /// <summary>The level that it has in this zone today.</summary>
    public int Level => field == 0 ? field = resident.LevelOn(Zones.DayOfZone(this)) : field;
    public ResidentProfile Profile => ResidentProfile.Of(resident, Level);

    /// <summary>The same moment gives the same throws.</summary>
    /// <remarks>The two primes keep players and minutes from meeting in one seed.</remarks>
    public Random Chance => field ??= new(unchecked((int)(Player * 7919 + Now / 60 * 104_729)));

    /// <summary>True once in so many times.</summary>
    public bool OneIn(int times) => Chance.Next(times) == 0;

    /// <summary>Any of them, by chance.</summary>
    public T OneOf<T>(IReadOnlyList<T> things) => things[Chance.Next(things.Count)];

    /// <summary>Shows itself as it is today, when that differs from what it shows.</summary>
    public void ShowLevel()
    {
        if (Store.Number($"SELECT level FROM players WHERE id = {Player}") != Level)
            Profiles.Set(this, Profile.ColumnsIn(Zone));
    }

    /// <summary>What the rules refuse is left undone.</summary>
    public void Try(Action deed) => Store.Attempt<Refusal>(deed);
}
