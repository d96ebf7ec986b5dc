namespace EmberWilds;

/// <summary>Something scripted that begins anew whenever the player enters its area, also after a death.</summary>
public interface IAreaEvent
{
    /// <summary>Back to its beginning. Most events rest there until the player touches their zone, so this also ends them.</summary>
    void reset();
}
