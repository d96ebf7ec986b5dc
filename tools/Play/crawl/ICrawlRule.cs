using EmberWilds.Rehearsal;
using Engine;

namespace Play;

/// <summary>A rule that must hold whichever button is pressed, at every stage of a player's life.</summary>
internal interface ICrawlRule
{
    /// <summary>
    /// The returned function is called when the button has had its effect, and returns what is wrong; null if nothing is.
    /// </summary>
    /// <remarks>The returned function may restart the session: the crawler finds the way back to the stage.</remarks>
    Func<string?> Watch(Session session, SceneObject key);
}
