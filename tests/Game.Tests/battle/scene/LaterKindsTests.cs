/*
 * Checks that a map swaps its ordinary and elite monsters for other kinds on later difficulties.
 * The difficulty is set before the journey, and the map is read only after arrival.
 */
using EmberWilds.Rehearsal;

namespace EmberWilds.Tests;

public class LaterKindsTests : ModeMap
{
    [Theory]
    [InlineData(5, "police", "police_little_boss")]
    [InlineData(6, "hunter", "hunter_little_boss")]
    [InlineData(11, "head_monster_shoot", "head_monster_shoot_little_boss")]
    public void On_later_difficulties_other_monsters_replace_those_of_a_chapter(
        int difficulty,
        string kind,
        string elite
    )
    {
        Player.setCurDifficult(difficulty, isSaveNow: true);
        Registry.Hud.goToMap(MapId.RingRoad, Player_in_area_id.area0);
        Session.RunUntil(() => Entrance.HasArrived);
        var map = Registry.CurrentMap;
        Assert.Equal((kind, elite), (map.monsterPbArr[0].Name, map.monsterLittleBossPbArr[0].Name));
        // The swap must also work for a single template: at difficulty 5 police stays police, at 6
        // it becomes hunter.
        Assert.Equal(kind, map.InPlaceOf(Util.getMonsterPb(Monster_All_Pb.police))!.Name);
    }
}
