namespace EmberWilds;

/// <summary>A scripted event that begins anew whenever the player enters its area, also after a death.</summary>
public interface IAreaEvent
{
    /// <summary>Ends the event and makes it ready to begin again.</summary>
    void reset();
}
