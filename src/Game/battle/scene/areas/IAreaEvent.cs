namespace EmberWilds;

/// <summary>A scripted event that begins anew whenever the player enters its area, also after a death.</summary>
public interface IAreaEvent
{
    void reset();
}
