namespace EmberWilds;

/// <summary>The ways in which a monster attacks somebody who keeps away from it. Its body decides which one it has.</summary>
public enum AssaultWay
{
    /// <summary>The monster crouches, takes off and lands on a mark.</summary>
    Leap,

    /// <summary>The way of heavy bodies: the monster jumps high, and the whole ground around its mark shakes.</summary>
    Pound,

    /// <summary>The way of low and quick bodies: the monster runs down a lane, straight through its target.</summary>
    Rush,

    /// <summary>The way of monsters with hands and a tool: they throw something that comes down on a mark.</summary>
    Throw,

    /// <summary>
    /// The way of monsters whose weapon, neck or arm is stretched out already: they wait until their prey strikes, and answer with a thrust
    /// down a whole lane.
    /// </summary>
    Ambush,
}
