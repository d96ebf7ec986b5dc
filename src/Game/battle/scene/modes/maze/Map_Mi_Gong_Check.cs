/*
 * Shows either the road or the block, decided once in Awake: the road needs both type 2 and hard
 * difficulty, so a later change of difficulty does not alter the entrance, whose zone leads on to
 * the second maze.
 */
namespace EmberWilds;

/// <summary>The entrance to another maze.</summary>
public class Map_Mi_Gong_Check : PlayerZone
{
    private const int ToSecondMaze = 2;

    public SceneObject? block;
    public SceneObject? road;
    public int mi_gong_type;

    protected override void Awake()
    {
        bool isOpen = mi_gong_type == ToSecondMaze && Registry.Player.getCurDifficult() == Difficulty.Hard;
        road?.Active = isOpen;
        block?.Active = !isOpen;
    }

    protected override void PlayerEnters()
    {
        Registry.IsInSecondMaze = true;
        if (mi_gong_type == ToSecondMaze)
            Registry.Hud.goToMap(MapId.SecondMaze, Player_in_area_id.area0);
    }
}
