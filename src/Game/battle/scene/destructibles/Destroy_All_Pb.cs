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
    boomCar,

    /// <summary>Small things on the floor, which break when the hero steps on them.</summary>
    cup,
    sell_ticket,
    other,
}
