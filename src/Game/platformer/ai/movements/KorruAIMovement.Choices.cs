namespace EmberWilds.KorruEngine;

// What a level may choose: whether it moves or waits, and how it takes turns, slopes and jumps
public partial class KorruAIMovement
{
    public enum Mode
    {
        Active,
        Wait,
    }

    public enum AllowSlopeType
    {
        None,
        Moderate,
        Severe,
        Manual,
    }

    public sealed class Turn
    {
        public bool onWallContact = true,
            onCeilingFloorContact,
            onLedgeContact = true,
            atTimerIntervals,
            useRandomInterval;
        public float interval = 2.5f,
            intervalLow = 2.5f,
            intervalHigh = 5;
    }

    /// <summary>How deep the ground may lie that isn't yet a ledge.</summary>
    public sealed class Slopes
    {
        public AllowSlopeType allowSlopesOfSize = AllowSlopeType.Manual;
        public float ledgeDetectionRaycastLength = 0.1f;
    }

    public sealed class Jump
    {
        public bool onWallContact = true,
            onLedgeContact = true;
    }
}
