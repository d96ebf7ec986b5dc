namespace EmberWilds;

/// <summary>Moves the player's character and plays the poses of its body.</summary>
public partial class V_PlayerInput : Component
{
    /// <summary>1 to 8; 3 looks up, away from the camera.</summary>
    public int playerDir = 3;
    public int lastNormalWeaponNum,
        lastLiveWeaponNum;
    public bool isMoveing;

    public void moveByJoy(Vector2 axis) => NotBuilt.Yet();

    public void stopByJoy() => NotBuilt.Yet();

    public void tenTouch() => NotBuilt.Yet();

    public void changeCurUseWeapon(int num) => NotBuilt.Yet();

    public void stopMove() => NotBuilt.Yet();

    public void dirToOneObject(SortLiveUtil? tar, SceneObject? tarTran) => NotBuilt.Yet();

    public void playIdleAnim(bool isChangeDir) => NotBuilt.Yet();

    public void playSquatAnim(int squatType, int dir) => NotBuilt.Yet();

    public void playWaKuangAnim() => NotBuilt.Yet();

    public void syncWingSort() => NotBuilt.Yet();
}
