using EmberWilds.Rehearsal;
using Engine;

namespace Play;

/// <summary>Something that must hold whichever key is pressed, at every stage of a player's life. One class for each; <see cref="CrawlRuns"/> lists them.</summary>
internal interface ICrawlRule
{
    /// <summary>Looks before a key is pressed. The answer looks again when all has come to pass, and says what is wrong; null: nothing.</summary>
    /// <remarks>It may restart the session: the crawler finds back to the stage.</remarks>
    Func<string?> Watch(Session session, SceneObject key);
}
