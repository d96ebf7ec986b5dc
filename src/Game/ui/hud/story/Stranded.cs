/*
 * Decides what a plea for help leads to. In a rescue, the person follows the hero, one at a time;
 * otherwise it is a trap, in which the person vanishes and one or two brutes appear on the spot.
 */
namespace EmberWilds;

/// <summary>A person who asks the hero for help.</summary>
public static class Stranded
{
    private const string Twins = "p_shuang_bao_tai";
    private const float BlessingToastSeconds = 2;
    private const int LevelsBelowHero = 2;

    public static void Answer(SceneObject person)
    {
        if (!Registry.IsInRescue)
            SpringTrap(person);
        else if (Registry.EscortedSurvivor != null)
            Announce.Toast("需要先将当前解救的幸存者带回医疗帐篷！", seconds: 3);
        else
            Escort(person.Get<V_Follower>());
    }

    private static void Escort(V_Follower survivor)
    {
        survivor.StartFollower();
        Registry.EscortedSurvivor = survivor;
        Registry.Player.addBuff(new BuffObj(BuffKey.FoundRegeneration, BuffObj.SecondsOfRecord));
        Announce.Toast("获得幸存者的祝福BUFF", BlessingToastSeconds);
        // Waits out the 2 seconds of the first message, so that the second doesn't cut into it.
        Timeline.Plan(BlessingToastSeconds, () => Announce.Toast("尽快将幸存者带回医疗帐篷！", seconds: 3));
    }

    private static void SpringTrap(SceneObject bait)
    {
        bait.Active = false;
        // The key is built from the object's name, so renaming the object would lose the mark.
        Util.MarkAsHappened("npc" + bait.Name);
        int brutes = bait.Name.Contains(Twins) ? 2 : 1;
        for (int i = 0; i < brutes; i++)
            ReleaseBrute(bait);
    }

    private static void ReleaseBrute(SceneObject bait)
    {
        var template = bait.World.Templates.Find("LoadPrefab/monster_pb/little_boss/bigmen_little_boss");
        if (UltimatePool.spawn(template, isNewCopy: true)?.Get<V_Monster>() is not { } brute)
            return;
        // Keeps the brute two levels below the hero but at 1 or more: a hero at 10 meets an 8, one
        // at 2 meets a 1.
        int level = Math.Max(1, Registry.Player.curLevel - LevelsBelowHero);
        string record = $"little_boss_bigmen_{Util.rndInt(1, 3)}";
        brute.Position = bait.Position;
        brute.setMonsterObj(MonsterType.LittleBoss, level, record);
        Bursts.Play(Registry.BaitGlow, bait.Position);
    }
}
