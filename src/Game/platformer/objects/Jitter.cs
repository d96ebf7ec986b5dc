namespace EmberWilds.KorruEngine;

/// <summary>Lets a thing tremble when it is hit.</summary>
public sealed class Jitter : Component
{
    public void Play() => NotBuilt.Yet();
}
