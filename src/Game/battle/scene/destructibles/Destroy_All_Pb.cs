namespace EmberWilds;

/// <summary>The kinds of things that can be broken.</summary>
public enum Destroy_All_Pb
{
    car,
    foodCar,
    train,
    woodBox,
    oil,
    rubbish,

    /// <summary>A salvage pile: the player takes it apart with an explosive charge.</summary>
    boomCar,

    /// <summary>Small things on the floor, which break when the hero steps on them.</summary>
    cup,
    sell_ticket,

    /// <summary>A metal thing without loot, such as a fuel tank.</summary>
    other,
}
