namespace EmberWilds;

/// <summary>One of the camp's food plots.</summary>
public partial class camp_one_food : Component
{
    public int oprateNow(bool isOneKey) => NotBuilt.Yet<int>();
}
