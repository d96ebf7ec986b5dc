/*
 * Gives each guild a crest worked out from its id alone, so the same id shows the same crest
 * everywhere and nothing has to be stored. Show hashes the id to a number, then takes the colour
 * and the sign from it.
 */
namespace EmberWilds;

/// <summary>A guild's crest.</summary>
public sealed class GuildCrest : Component
{
    private const int Signs = 8;

    /// <summary>
    /// The order matters: moving, adding or removing a colour changes the crests of existing
    /// guilds.
    /// </summary>
    private static readonly Colour[] Fields =
    [
        Colour.FromBytes(196, 62, 66),
        Colour.FromBytes(222, 116, 44),
        Colour.FromBytes(72, 150, 84),
        Colour.FromBytes(56, 138, 168),
        Colour.FromBytes(84, 104, 198),
        Colour.FromBytes(142, 84, 188),
        Colour.FromBytes(178, 74, 132),
        Colour.FromBytes(204, 156, 48),
    ];

    public Image field;

    [Count(Signs)]
    public SceneObject[] signs;

    public Image? banner;

    public void Show(string guildId)
    {
        // A rolling hash over the characters; for "1" it is 7 * 31 + 49 = 266. Long ids overflow,
        // and uint arithmetic wraps by default.
        uint mark = guildId.Aggregate(7u, (sum, letter) => sum * 31 + letter);
        field.Tint = Fields[mark % Fields.Length];
        banner?.Tint = field.Tint;
        // Exactly one sign is lit. Adding mark / 8 lets guilds of one colour differ in sign, which
        // 3 * mark alone would not. For 266 the colour is 266 % 8 = 2 and the sign (798 + 33) % 8
        // = 7.
        for (int i = 0; i < Signs; i++)
            signs[i].Active = i == (3 * mark + mark / Fields.Length) % Signs;
    }
}
