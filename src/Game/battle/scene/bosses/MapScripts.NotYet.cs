namespace EmberWilds;

/// <summary>A piece of floor that flies into the first chapter's pit.</summary>
public partial class M_bigPit_floor_fly_1 : Component
{
    public void startFly() => NotBuilt.Yet();

    public void reset() => NotBuilt.Yet();
}
