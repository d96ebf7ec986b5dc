namespace EmberWilds.KorruEngine;

// What a level may choose: whether the actor moves or waits, and how he handles turns, slopes and jumps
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

        /// <summary>Whether the actor turns back where he meets a ceiling or a floor.</summary>
        public bool onCeilingFloorContact;

        /// <summary>Whether the actor turns back before he would fall.</summary>
        public bool onLedgeContact = true;
        public bool atTimerIntervals,
            useRandomInterval;

        /// <summary>Seconds from one turn to the next.</summary>
        public float interval = 2.5f;

        /// <summary>The least and the most seconds between two turns, when chance decides.</summary>
        public float intervalLow = 2.5f,
            intervalHigh = 5;
    }

    public sealed class Slopes
    {
        public AllowSlopeType allowSlopesOfSize = AllowSlopeType.Manual;

        /// <summary>Ground that lies at most this much lower is a slope, not a ledge.</summary>
        public float ledgeDetectionRaycastLength = 0.1f;
    }

    public sealed class Jump
    {
        public bool onWallContact = true,
            onLedgeContact = true;
    }
}
