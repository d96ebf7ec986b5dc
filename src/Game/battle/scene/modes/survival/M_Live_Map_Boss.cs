namespace EmberWilds;

/// <summary>Shows the boss on a survival map: three take turns, season by season.</summary>
public class M_Live_Map_Boss : Component
{
    /// <summary>The boss of the first season, the fourth and so on.</summary>
    public SceneObject boss_obj_1;

    /// <summary>The boss of the second season, the fifth and so on.</summary>
    public SceneObject boss_obj_2;

    /// <summary>The boss of the third season, the sixth and so on.</summary>
    public SceneObject boss_obj_3;

    protected override void Start()
    {
        int turn = Registry.Account.SurvivalSeason % 3;
        boss_obj_1.Active = turn == 1;
        boss_obj_2.Active = turn == 2;
        boss_obj_3.Active = turn == 0;
    }
}
