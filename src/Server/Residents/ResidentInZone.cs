using EmberWilds.Server.Accounts;
using EmberWilds.Server.Calls;
using EmberWilds.Server.Players;
using EmberWilds.Server.Store;

namespace EmberWilds.Server.Residents;

/// <summary>
/// A resident (a survivor whom the server plays) as a player of one zone, at one moment. All rules for players also
/// hold for residents.
/// </summary>
internal sealed class ResidentInZone(
    Session store,
    ServerSettings settings,
    long now,
    long player,
    Resident resident
) : Actor(store, settings, now, player)
{
    /// <summary>The rows of players that are residents. Their account is below 0, and nobody can log in to such an account.</summary>
    public static readonly FormattableString ResidentRows = $"players WHERE account < 0";

    /// <summary>The condition for rows of real players.</summary>
    public static readonly FormattableString IsPerson = $"account > 0";

    public Resident Resident => resident;

    /// <summary>The resident's level in this zone today.</summary>
    public int Level => field == 0 ? field = resident.LevelOn(Zones.DayOfZone(this)) : field;
    public ResidentProfile Profile => ResidentProfile.Of(resident, Level);

    /// <summary>The resident's source of random numbers. Within a minute, the same resident always gets the same numbers.</summary>
    /// <remarks>The two prime numbers make sure that two residents, or two minutes, don't get the same seed.</remarks>
    public Random Chance => field ??= new(unchecked((int)(Player * 7919 + Now / 60 * 104_729)));

    /// <summary>True by chance, once in <paramref name="times"/> on average.</summary>
    public bool OneIn(int times) => Chance.Next(times) == 0;

    /// <summary>Returns one of the things, chosen by chance.</summary>
    public T OneOf<T>(IReadOnlyList<T> things) => things[Chance.Next(things.Count)];

    /// <summary>Updates the resident's profile when its level has changed.</summary>
    public void ShowLevel()
    {
        if (Store.Number($"SELECT level FROM players WHERE id = {Player}") != Level)
            Profiles.Set(this, Profile.ColumnsIn(Zone));
    }

    /// <summary>Does something that the rules may refuse. After a refusal nothing is changed.</summary>
    public void Try(Action deed) => Store.Attempt<Refusal>(deed);
}
