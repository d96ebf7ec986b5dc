namespace EmberWilds;

/// <summary>The followers who stand about in the camp.</summary>
public partial class Map_998_ShowFollowerFight : Component
{
    public void checkShowFollowerIn998() => NotBuilt.Yet();
}
