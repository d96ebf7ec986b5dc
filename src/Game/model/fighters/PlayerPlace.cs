namespace EmberWilds;

public enum Player_in_area_type
{
    normal,
    map_1_big_pit,
}

/// <summary>An area of a map. The save uses these names.</summary>
public enum Player_in_area_id
{
    area0,
    area1,
    area2,
    area3,
    area4,
    area5,
    area6,
    area7,
    area8,
    area9,
    area10,
    area1000,
    area1001,
    area1002,
    area1003,
    area1004,
    area1005,
    area1006,
    area1007,
    area1008,
    area1009,
    area1010,
}
