/*
 * Sets the stage for tests of pets, followers and a helping player on top of SkillYard. The
 * constructor prepares the map and the shared Registry state first; then a test calls Pet,
 * Follower or Helper, each of which has the game create the ally and returns the actor it
 * registered.
 */
using System.Text.Json.Nodes;

namespace EmberWilds.Tests;

public class AllyYard : SkillYard
{
    /// <summary>The value of the talents that a test gives to a follower.</summary>
    protected const int ShareOfTalents = 2;

    public AllyYard()
    {
        Player.setCurMapId(MapId.BrokenBridge);
        Registry.ItemsToFetch = [];
        Registry.PetSkillShine = World.Templates.Find("hits/petCastSkillShine");
    }

    public static CollectObj PetItem(string key = PetKey.First, params string[] skills) =>
        new(key, 1)
        {
            PetSkills = [.. skills.Select(skill => GdeRootUtil.getRootData<GDEPetSkillRootData>(skill)!)],
        };

    public V_Pet Pet(CollectObj item, int slot = 1)
    {
        Hero.createPet(item, slot);
        return PetSlots.Pet(slot)!;
    }

    public V_FollowerFight Follower(FollowerFight_All_Pb kind, params int[] ready)
    {
        Player.BringFirstFollower($"{kind}");
        var follower = Registry.FollowerActor!;
        // Full health and a hit rate of 1 keep misses out of the tests.
        var stats = follower.Fighter;
        (stats.curHp, stats.HitRate) = (stats.maxHp, 1);
        foreach (int type in ready)
        {
            var talent = new GDETalentRootData
            {
                type = type,
                cd = 100,
                value1_float = ShareOfTalents,
                value2 = ShareOfTalents,
            };
            // A remaining time of 0 makes the talent ready at once. Using it sets the time to its
            // cd of 100 seconds, so it comes only once in a short test.
            stats.Talents.curFollowerSkill.Add(new(talent) { curTimeCd = 0 });
        }
        return follower;
    }

    public V_OtherPlayer Helper()
    {
        // Name | level of the shelter | level of the player | points of achievements.
        Player.initOtherPlayer(
            new JsonObject { ["base_info"] = "NULL|4|30|0", ["weapon_list"] = "null|null|null|ak1_10_3" }
        );
        return Registry.OtherPlayerActor!;
    }
}
