/*
 * Groups the settings that the base movement reads for its reflexes. CheckTurnsAndJumps goes by
 * Turn and Jump, while SetTurnRaycastLength converts the slope choice into a ledge length, except
 * for Manual, which keeps the length given.
 */
namespace EmberWilds.KorruEngine;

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

        public bool onCeilingFloorContact;

        public bool onLedgeContact = true;
        public bool atTimerIntervals,
            useRandomInterval;

        /// <summary>
        /// In seconds, and of effect only with atTimerIntervals.
        /// </summary>
        public float interval = 2.5f;

        /// <summary>
        /// ResetTimer draws a new interval between these two when useRandomInterval is on.
        /// </summary>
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
