/*
 * Checks once, at Start, and switches the object off outside the range from first to last, both
 * included.
 */
namespace EmberWilds;

/// <summary>Shows its object only on certain difficulty levels.</summary>
public sealed class FromDifficulty : Component
{
    public int first = Difficulty.Normal,
        last = int.MaxValue;

    protected override void Start()
    {
        if (Registry.Player is not { } player)
            return;
        // In a chapter the difficulty being played counts, elsewhere the one reached.
        int difficulty = Registry.IsInChapter ? player.getCurDifficult() : player.Reached.Difficulty;
        if (difficulty < first || difficulty > last)
            Object.Active = false;
    }
}
