namespace EmberWilds;

/// <summary>How a monster attacks a fighter who keeps away from it.</summary>
public enum AssaultWay
{
    /// <summary>The monster crouches, takes off and lands on a mark.</summary>
    Leap,

    /// <summary>A heavy monster jumps high, and the whole ground around its mark shakes.</summary>
    Pound,

    /// <summary>A low and quick monster runs down a lane, straight through its target.</summary>
    Rush,

    /// <summary>A monster with hands and a tool throws something that comes down on a mark.</summary>
    Throw,

    /// <summary>A monster with a long weapon waits until its target strikes, and answers with a thrust.</summary>
    Ambush,
}
