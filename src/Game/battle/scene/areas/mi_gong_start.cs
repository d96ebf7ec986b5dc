namespace EmberWilds;

/// <summary>The entrance of the maze, open on one difficulty only. No map uses this class.</summary>
public class mi_gong_start : PlayerZone
{
    public SceneObject? enter_block;

    public SceneObject? mi_gong_ob_1,
        mi_gong_ob_2,
        other,
        map;

    public void startEvent()
    {
        foreach (var piece in (SceneObject?[])[mi_gong_ob_1, mi_gong_ob_2, other, map])
            piece?.Active = true;
    }

    protected override void Awake()
    {
        if (Registry.Player.getCurDifficult() == Difficulty.Hard)
            enter_block?.Active = false;
    }

    protected override void PlayerEnters() => startEvent();
}
