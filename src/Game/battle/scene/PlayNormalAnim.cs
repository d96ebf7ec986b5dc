namespace EmberWilds;

/// <summary>An effect that plays once and goes back to its pool.</summary>
public partial class PlayNormalAnim : Component
{
    public Drawable sp;

    /// <summary><paramref name="animName"/>: a state to play; null for effects without any.</summary>
    public void playAnim(string? animName) => NotBuilt.Yet();
}
