namespace EmberWilds;

/// <summary>The behaviour trees of allies and critters, by the names that their templates use.</summary>
public static class AllyMinds
{
    public static void Register()
    {
        var kinds = BehaviourTree.Kinds;
        kinds["pet"] = () => new PetFollow();
        kinds["escort"] = () => new EscortFollow();
        kinds["follower"] = () => Again(new FollowerFightFollow(), new AllyAttack(), new FollowerFightWait());
        kinds["other_player"] = () => Again(new OtherPlayerFollow(), new AllyAttack());
        kinds["critter_on_patrol"] = () => new MonsterPatrol();
        kinds["critter_that_flees"] = () => new WormFlee();
    }

    private static RepeatTask Again(params TreeTask[] steps) => new(new SequenceTask(steps));
}
