namespace EmberWilds;

/// <summary>The far side of the pit: from here on the player can't fall.</summary>
public class M_bigPit_drop_end : FoundryEvent
{
    /// <summary>The last platform with monsters, which leaves when the player reaches the far side.</summary>
    public SceneObject? lastStepFloor;
    public SceneObject[] lastDropCheckAreaArr = [];

    protected override void PlayerEnters()
    {
        Object.FindInParents<M_bigPit_drop_manager>()!.disableDrop();
        lastStepFloor?.Find<M_bigPit_floor_fly_2_monster>()?.startFlyBack();
        Show(lastDropCheckAreaArr, areShown: false);
    }
}
