namespace EmberWilds.KorruEngine;

/// <summary>Pushes and pulls crates.</summary>
public class PushingState : KorruState
{
    public const string idString = "Pushing";
}
