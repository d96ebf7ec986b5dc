namespace EmberWilds;

/// <summary>Codes for the places of a hub at which the player can arrive.</summary>
public static class Landing
{
    public const int None = 0;
    public const int ShelterGate = 9900;
    public const int AtSecretRealm = 9980;
    public const int AtLimitChallenge = 9981;
    public const int AtLumberMachine = 1602;
    public const int AtForest = 1603;
    public const int AtDrill = 1702;
    public const int AtMineLift = 1703;
    public const int FirstInArcade = 3501;
    public const int AtAdventure = 3502;
    public const int AtSpaceShooter = 3503;

    /// <summary>The code of a map's landing point.</summary>
    public static int At(int map, int point) =>
        map switch
        {
            MapId.Camp => AtSecretRealm + point,
            MapId.Shelter => ShelterGate + point,
            MapId.GameRoom => FirstInArcade + point,
            MapId.LumberCamp => AtLumberMachine + point,
            MapId.MineEntrance => AtDrill + point,
            _ => None,
        };

    /// <summary>The number of the map's landing point; null for a code that belongs to another map.</summary>
    public static int? PointOf(int map, int code) =>
        (map, code) switch
        {
            (MapId.Camp, >= AtSecretRealm and <= 9988) => code - AtSecretRealm,
            (MapId.Shelter, >= ShelterGate and <= 9998) => code - ShelterGate,
            (MapId.GameRoom, >= FirstInArcade and <= 3509) => code - FirstInArcade,
            (MapId.LumberCamp, >= AtLumberMachine and <= 1609) => code - AtLumberMachine,
            (MapId.MineEntrance, >= AtDrill and <= 1709) => code - AtDrill,
            _ => null,
        };

    /// <summary>The landing at the entrance, for a player who comes out of the forest or the mine.</summary>
    public static int OnReturn(int from, int to) =>
        (from, to) switch
        {
            (MapId.MineFloor, MapId.MineEntrance) => AtMineLift,
            (_, MapId.LumberCamp) when MapId.IsForest(from) => AtForest,
            _ => None,
        };
}
