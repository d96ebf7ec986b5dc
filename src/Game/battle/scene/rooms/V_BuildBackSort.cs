namespace EmberWilds;

/// <summary>The zone behind a building.</summary>
public partial class V_BuildBackSort : Component
{
    public void updateChildShow() => NotBuilt.Yet();
}
