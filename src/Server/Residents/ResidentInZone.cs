using EmberWilds.Server.Accounts;
using EmberWilds.Server.Calls;
using EmberWilds.Server.Players;
using EmberWilds.Server.Store;

namespace EmberWilds.Server.Residents;

/// <summary>A resident (a survivor whom the server plays) as a player of one zone, at one moment.</summary>
internal sealed class ResidentInZone(
    Session store,
    ServerSettings settings,
    long now,
    long player,
    Resident resident
) : Actor(store, settings, now, player)
{
    public static readonly FormattableString ResidentRows = $"players WHERE account < 0";

    public static readonly FormattableString IsPerson = $"account > 0";

    public Resident Resident => resident;

    public int Level => field == 0 ? field = resident.LevelOn(Zones.DayOfZone(this)) : field;
    public ResidentProfile Profile => ResidentProfile.Of(resident, Level);

    /// <summary>Within a minute, the same resident always gets the same numbers.</summary>
    public Random Chance => field ??= new(unchecked((int)(Player * 7919 + Now / 60 * 104_729)));

    public bool OneIn(int times) => Chance.Next(times) == 0;

    public T OneOf<T>(IReadOnlyList<T> things) => things[Chance.Next(things.Count)];

    public void ShowLevel()
    {
        if (Store.Number($"SELECT level FROM players WHERE id = {Player}") != Level)
            Profiles.Set(this, Profile.ColumnsIn(Zone));
    }

    /// <summary>After a refusal nothing is changed.</summary>
    public void Try(Action deed) => Store.Attempt<Refusal>(deed);
}
