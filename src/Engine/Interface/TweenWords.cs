/*
 * Turns layout attributes, or a plain turning speed, into the settings of a tween, with a default
 * for what isn't written.
 */
namespace Engine;

/// <summary>Reads an <see cref="AttachedTween"/> from the attributes of a layout element.</summary>
internal static class TweenWords
{
    /// <summary>
    /// The value back sets both Loops and BackAndForth, while any other loop value sets only Loops.
    /// </summary>
    public static AttachedTween Read(LayoutElement words) =>
        new()
        {
            Property = words.Choice("kind", AttachedTween.Kind.Scale),
            From = words.Four("from"),
            To = words.Four("to"),
            Seconds = words.Number("time", otherwise: 1),
            Ease = words.Choice("ease", Ease.Linear),
            RestSeconds = words.Number("rest", otherwise: 0),
            Loops = words["loop"] != null,
            BackAndForth = words["loop"] == "back",
            PlaysAtOnce = words["play"] != "no",
        };

    /// <summary>
    /// Each round turns by -360 degrees, so 90 degrees a second gives rounds of 4 seconds.
    /// </summary>
    public static AttachedTween Spin(float degreesASecond) =>
        new()
        {
            Property = AttachedTween.Kind.Turn,
            To = new(-360, 0, 0, 0),
            Seconds = 360 / degreesASecond,
            Loops = true,
            PlaysAtOnce = true,
        };
}
