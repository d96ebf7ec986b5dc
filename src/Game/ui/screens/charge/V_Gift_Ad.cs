namespace EmberWilds;

/// <summary>The free supplies that an advert unlocks.</summary>
public partial class V_Gift_Ad : Component
{
    public void checkGenNew() => NotBuilt.Yet();
}
