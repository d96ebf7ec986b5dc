/*
 * Follows the red dots and notices on the screen and does the deeds in the window behind each.
 * _seen holds the names already tried in this call, so a dot that stays lit is not followed again.
 * After each key he goes home and looks anew.
 */
using EmberWilds.Rehearsal;
using Engine;

namespace Play;

internal sealed class RedDots(Hands hands, Deeds deeds) : Habit(hands)
{
    private const float MostSeconds = 600;
    private const string BarKey = "btnBarOpen";

    private readonly HashSet<string> _seen = [];

    private SceneObject Screen => Hands.Session.World.Interface.Root;

    public override void SeeToIt()
    {
        // The limit of ten minutes is checked only between keys.
        float end = Hands.Session.World.Clock.RealNow + MostSeconds;
        _seen.Clear();
        Hands.CloseEverything();
        while (Hands.Session.World.Clock.RealNow < end && Next() is { } key)
        {
            _seen.Add(key.Name);
            if (Hands.Tap(key))
                deeds.DoAllInWindow();
            Hands.CloseEverything();
            Hands.GoHome();
        }
    }

    /// <summary>
    /// The bar is opened only when nothing is left outside it.
    /// </summary>
    private SceneObject? Next() => NextShown() ?? (Hands.Tap(Hands.Session.Find(BarKey)) ? NextShown() : null);

    private SceneObject? NextShown() =>
        Front
            .Dotted(Screen)
            .Concat(Front.Keys(Screen).Where(IsNotice))
            .FirstOrDefault(key => key.Name != BarKey && !_seen.Contains(key.Name));

    private static bool IsNotice(SceneObject key) => key.Name.StartsWith("UI_MINI", StringComparison.Ordinal);
}
