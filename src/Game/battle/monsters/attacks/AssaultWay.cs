namespace EmberWilds;

/// <summary>The ways in which a monster gets at somebody who keeps away from it. Its body tells which is its own.</summary>
public enum AssaultWay
{
    /// <summary>It crouches, takes off and lands on a mark.</summary>
    Leap,

    /// <summary>Heavy bodies: it jumps high, and the whole ground around its mark shakes.</summary>
    Pound,

    /// <summary>Low and quick ones run straight through him, down a lane.</summary>
    Rush,

    /// <summary>Whoever has hands and a tool throws something that comes down on a mark.</summary>
    Throw,

    /// <summary>Whose weapon, neck or arm is stretched out already waits until his prey strikes, and answers with a thrust through all its ground.</summary>
    Ambush,
}
