/*
 * Finds how a prop falls from its name and the side it is pushed from. Of takes the first row with
 * a name that the prop's name contains, then the entry for that side. A row with only one entry
 * serves both sides, and a prop without a row doesn't turn.
 */
namespace EmberWilds;

/// <param name="Degrees">By how many degrees the object turns, anticlockwise.</param>
/// <param name="FloorHeight">The object's new <see cref="SortLiveUtil.m_floorHeight"/>; null if it doesn't change.</param>
public sealed record Topple(float Degrees, float? FloorHeight, [SoundName] string? Sound)
{
    private const string Thud = "fall_dizuo";

    /// <summary>How objects fall, by parts of their names. The first row that fits counts.</summary>
    private static readonly (string[] Names, Topple? FromRight, Topple? FromLeft)[] Rows =
    [
        (
            ["little1", "little3"],
            new(Degrees: 120, FloorHeight: 0.13f, Thud),
            new(Degrees: -120, FloorHeight: 0.13f, Thud)
        ),
        (
            ["little4", "little_19"],
            new(Degrees: 100, FloorHeight: 0.2f, "fall_ligan"),
            new(Degrees: -100, FloorHeight: 0.2f, "fall_ligan")
        ),
        (
            ["little7"],
            new(Degrees: 115, FloorHeight: 0.46f, "fall_tuiche"),
            new(Degrees: -115, FloorHeight: 0.273f, "fall_tuiche")
        ),
        (["china_chair_2"], null, new(Degrees: -120, FloorHeight: 0.4f, Thud)),
        (["chair_2", "chair_8"], null, new(Degrees: -118, FloorHeight: 0.3f, Thud)),
        (["chair_4", "chair_7"], new(Degrees: 118, FloorHeight: 0.28f, Thud), null),
        (
            ["chair_room_8"],
            new(Degrees: 115, FloorHeight: 0.13f, Thud),
            new(Degrees: -110, FloorHeight: 0.13f, Thud)
        ),
        (["school_item_3", "school_item_4"], null, new(Degrees: -120, FloorHeight: 0.19f, Thud)),
        (["school_item_5"], null, new(Degrees: -118, FloorHeight: 0.24f, Thud)),
        (["school_item_6"], null, new(Degrees: -118, FloorHeight: 0.25f, Thud)),
        (["china_chair_1"], null, new(Degrees: -109, FloorHeight: 0.33f, Thud)),
        (["music_room_2"], new(Degrees: -118, FloorHeight: null, Thud), null),
        (["music_room_3"], null, new(Degrees: -118, FloorHeight: 0.4f, Thud)),
        (["music_room_11", "music_room_12"], new(Degrees: 118, FloorHeight: null, Thud), null),
        (["rubbish"], new(Degrees: 116, FloorHeight: null, Sound: null), null),
    ];

    public static Topple Of(string name, bool isPushedFromRight)
    {
        // The order of the rows matters because parts of names overlap: "china_chair_2" also
        // contains "chair_2", so its row must come first, or it would turn by 118 degrees instead
        // of 120. If no row fits, the default tuple makes both sides null.
        var (_, fromRight, fromLeft) = Rows.FirstOrDefault(row => row.Names.Any(name.Contains));
        // "chair_4" has only an entry for the right, so a push from the left also turns it by +118
        // degrees. The last fallback has the floor height 0, not null, so a caller that skips only
        // null still sets the height to 0.
        return (isPushedFromRight ? fromRight ?? fromLeft : fromLeft ?? fromRight)
            ?? new(Degrees: 0, FloorHeight: 0, Sound: null);
    }
}
