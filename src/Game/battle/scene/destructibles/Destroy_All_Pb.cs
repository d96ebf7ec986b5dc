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
    cup,
    sell_ticket,
    other,
}
