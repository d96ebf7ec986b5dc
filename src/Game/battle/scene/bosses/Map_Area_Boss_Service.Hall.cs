namespace EmberWilds;

public partial class Map_Area_Boss_Service
{
    public SceneObject bossStartPoint;

    /// <summary>The boss's template. For a boss who only talks it is the figure that stands and talks.</summary>
    public SceneObject bossPb;

    /// <summary>Where the second boss stands. For a boss who only talks it is the place from which he leaves.</summary>
    public SceneObject? bossStartPoint_2;
    public SceneObject? bossMovePoint;
    public SceneObject? bossJumpPoint1;
    public SceneObject? bossJumpPoint2;

    /// <summary>The second boss's template. For a boss who only talks it is the figure that moves away at the end.</summary>
    public SceneObject? bossPb_2;

    public SceneObject? bossPb_step2;
    public string boss_key = "",
        boss_key_2 = "",
        boss_key_step_2 = "";

    public SceneObject? enter_ob,
        exit_ob;
    public ref SceneObject? ExitBarrier => ref exit_ob;
    public ref SceneObject? EnterBarrier => ref enter_ob;
    public SceneObject? boss_map_2_train_about,
        boss_map_1_exit_floor;

    /// <summary>The thread on which the spider hangs as it comes in.</summary>
    public SceneObject? boss_4_enter_line;

    /// <summary>The plates of the first boss's arena, which fly in during the opening.</summary>
    public SceneObject[] boss_map_1_floor_arr = [];
    public SceneObject[] close_arr = [];

    /// <summary>The objects that are hidden once the fight is won.</summary>
    public SceneObject[] over_close_arr = [];

    /// <summary>The rows of people who sleep in the boss's hall.</summary>
    public SceneObject[] wokenRows = [];

    /// <summary>The objects that are sorted by depth again once the fight is won.</summary>
    public SceneObject[] openSortArrOnOver = [];
}
