namespace EmberWilds.KorruEngine;

/// <summary>The mind of an actor that no person steers.</summary>
public class KorruAIRoutine : Stepped
{
    public KorruController? controller;
}
