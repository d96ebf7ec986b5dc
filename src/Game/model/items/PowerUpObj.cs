namespace EmberWilds;

/// <summary>One way to grow stronger, with a bonus for the step reached.</summary>
public partial class PowerUpObj
{
    /// <summary>1 attack, 2 defence, 3 health.</summary>
    public int curEfftetType;
    public int curEfftetVal;

    public PowerUpObj(GDEPowerUpRootData baseDate_) => NotBuilt.Yet();
}
