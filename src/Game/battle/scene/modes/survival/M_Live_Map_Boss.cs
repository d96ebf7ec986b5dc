/*
 * Shows one of three bosses by the season's remainder on division by 3: season 4 shows boss_obj_1,
 * season 6 boss_obj_3.
 */
namespace EmberWilds;

/// <summary>Shows the boss of a survival map.</summary>
public class M_Live_Map_Boss : Component
{
    public SceneObject boss_obj_1;
    public SceneObject boss_obj_2;
    public SceneObject boss_obj_3;

    protected override void Start()
    {
        int turn = Registry.Account.SurvivalSeason % 3;
        boss_obj_1.Active = turn == 1;
        boss_obj_2.Active = turn == 2;
        boss_obj_3.Active = turn == 0;
    }
}
