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
        public bool onWallContact = true;

        /// <summary>It turns back where it meets a ceiling or a floor.</summary>
        public bool onCeilingFloorContact;

        /// <summary>It turns back before it would fall.</summary>
        public bool onLedgeContact = true;
        public bool atTimerIntervals,
            useRandomInterval;

        /// <summary>Seconds from one turn to the next.</summary>
        public float interval = 2.5f;

        /// <summary>The least and the most seconds between two turns, when chance decides.</summary>
        public float intervalLow = 2.5f,
            intervalHigh = 5;
    }

    /// <summary>How deep the ground may lie that isn't yet a ledge.</summary>
    public sealed class Slopes
    {
        public AllowSlopeType allowSlopesOfSize = AllowSlopeType.Manual;

        /// <summary>Ground that lies no deeper than this is a slope, and no ledge.</summary>
        public float ledgeDetectionRaycastLength = 0.1f;
    }

    public sealed class Jump
    {
        public bool onWallContact = true,
            onLedgeContact = true;
    }
}
