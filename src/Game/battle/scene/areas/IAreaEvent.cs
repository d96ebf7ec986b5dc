namespace EmberWilds;

/// <summary>A scripted event that begins anew whenever the player enters its area, also after a death.</summary>
public interface IAreaEvent
{
    /// <summary>Sets the event back to its beginning. Most events rest there until the player touches their zone, so this also ends them.</summary>
    void reset();
}
