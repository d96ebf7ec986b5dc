namespace EmberWilds;

/// <summary>A festival, during which the supplies on the world map are called a present.</summary>
public sealed record Festival(string Present, DateTime First, DateTime Last)
{
    private static readonly Festival[] All =
    [
        new("万圣节礼物", new(2020, 10, 28), new(2020, 11, 2)),
        new("圣诞礼物", new(2020, 12, 20), new(2020, 12, 27)),
        new("元旦礼物", new(2020, 12, 30), new(2021, 1, 2)),
    ];

    /// <summary>Returns the festival at this time, if there is one.</summary>
    public static Festival? At(DateTime time) =>
        Array.Find(All, feast => time >= feast.First && time <= feast.Last);
}
