namespace EmberWilds;

/// <summary>The kinds of things that a fight leaves lying about.</summary>
public enum Normal_Despawn_All
{
    other,
    floorBlood,
    deadBody,

    /// <summary>The case of a fired cartridge.</summary>
    danke,
}

/// <summary>How long things lie about after a fight.</summary>
public static class Leftovers
{
    private const int ManyStains = 10;

    /// <summary>Where a thing lies. If several of these are true, the first one counts.</summary>
    public enum Place
    {
        SecretRealm,
        Car,
        Room,
        Open,
    }

    public static Place PlaceOfPlayer =>
        Registry.IsInSecretRealm ? Place.SecretRealm
        : Registry.IsDriving ? Place.Car
        : Registry.PlayersRoom != null ? Place.Room
        : Place.Open;

    /// <param name="stains">The number of blood stains on the floor, including a new one.</param>
    public static float Seconds(Normal_Despawn_All kind, Place place, int stains) =>
        (kind, place) switch
        {
            (Normal_Despawn_All.other, _) => Consts.const_delay_disappear_normal,
            (Normal_Despawn_All.danke, Place.SecretRealm) => 1.1f,
            (Normal_Despawn_All.danke, _) => Consts.const_delay_disappear_danke,
            (_, Place.SecretRealm) => 6,
            (_, Place.Car) => 1.5f,
            (Normal_Despawn_All.floorBlood, Place.Room) => 6,
            (Normal_Despawn_All.deadBody, Place.Room) => 5,
            (Normal_Despawn_All.floorBlood, _) when stains > ManyStains => 3,
            _ => Consts.const_delay_disappear_floorBlood,
        };
}
