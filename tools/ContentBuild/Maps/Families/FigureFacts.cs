/*
 * Answers questions such as "height" or "part:arm@attack" with text, from the kind of a figure and
 * the attributes of its element. IsFact checks only the form of a question, CanAnswer holds it
 * against a kind, and Of lists the part, state and call questions that fit a kind. The indexer
 * gives the answer itself, or null if there is none.
 */
using System.Globalization;
using System.Numerics;
using System.Xml.Linq;
using Engine;

namespace ContentBuild.Maps;

/// <summary>
/// Answers the questions of a <see cref="Family"/> about the figure of a template. Lengths and places are in
/// the object's own units.
/// </summary>
internal sealed class FigureFacts(FigureKind kind, XElement figure)
{
    private const string Yes = "yes";

    /// <summary>The places of parts are measured in this state, unless the question names another one.</summary>
    private const string Striking = "attack";

    public static readonly string[] Lengths = ["width", "height", "top", "middle", "left", "right"];
    private static readonly string[] Questions = ["part", "state", "calls"];

    /// <summary>
    /// Turns Y over, so that up is positive, and mirrors X for a flipped figure. With UnitsInOne at
    /// 100 and no flip, (50, -200) becomes (0.5, 2).
    /// </summary>
    private readonly Vector2 _toLocal =
        new Vector2((string?)figure.Attribute("FlipX") == Yes ? -1 : 1, -1)
        / ((float?)figure.Attribute("UnitsInOne") ?? Units.PerActorUnit);

    public static bool IsFact(string name) =>
        name == "muzzle"
        || Lengths.Contains(name)
        || (name.Split(':') is [var asks, _] && Questions.Contains(asks));

    /// <summary>
    /// For a part, a state after "@" is left out of this check.
    /// </summary>
    public static bool CanAnswer(FigureKind kind, string fact) =>
        fact.Split(':') switch
        {
            ["part", var part] => kind.IndexOf(part.Split('@')[0]) >= 0,
            ["state", var state] => kind.HasState(state),
            ["calls", var method] => kind.Clips.Any(clip => clip.Events.Any(e => e.Call == method)),
            _ => true,
        };

    public static IEnumerable<string> Of(FigureKind kind) =>
        [
            .. kind.Parts.Select(p => $"part:{p.Name}"),
            .. kind.Clips.SelectMany(c => c.Names).Select(name => $"state:{name}"),
            .. kind.Clips.SelectMany(c => c.Events).Select(e => $"calls:{e.Call}"),
        ];

    /// <summary>
    /// Any single word but "muzzle" is taken for a length, and one that isn't in Lengths would get
    /// the answer for "right". IsFact tells such words apart beforehand.
    /// </summary>
    public string? this[string fact] =>
        fact.Split(':', '@') switch
        {
            ["muzzle"] => Place("muzzle", Striking),
            ["part", var part] => Place(part, Striking),
            ["part", var part, var state] => Place(part, state),
            [var length] => Text(Length(length)),
            _ => CanAnswer(kind, fact) ? Yes : null,
        };

    /// <summary>
    /// A null from PlaceOf stays null through the multiplication, and so becomes the answer.
    /// </summary>
    private string? Place(string part, string state) =>
        kind.PlaceOf(part, state) * _toLocal is { } at ? $"{Text(at.X)} {Text(at.Y)}" : null;

    private float Length(string name)
    {
        // The negative factor swaps the ends, so they are sorted again. From (-50, -200) and To
        // (50, 0), at 100 units in one, give low (-0.5, 0) and high (0.5, 2): height 2, middle 1.
        var (from, to) = (kind.Extent.From * _toLocal, kind.Extent.To * _toLocal);
        var (low, high) = (Vector2.Min(from, to), Vector2.Max(from, to));
        return name switch
        {
            "width" => high.X - low.X,
            "height" => high.Y - low.Y,
            "top" => high.Y,
            "middle" => (low.Y + high.Y) / 2,
            "left" => low.X,
            _ => high.X,
        };
    }

    private static string Text(float number) => number.ToString("0.###", CultureInfo.InvariantCulture);
}
