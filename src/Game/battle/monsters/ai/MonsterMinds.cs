namespace EmberWilds;

/// <summary>The behaviour trees of monsters, by the names that their templates use.</summary>
public static class MonsterMinds
{
    public static void Register()
    {
        BehaviourTree.Kinds["monster"] = () => new RepeatTask(Attack());
        BehaviourTree.Kinds["monster_that_flees"] = () =>
            new RepeatTask(new SequenceTask(Attack(), new MonsterFlee()));
    }

    private static SequenceTask Attack() =>
        new(
            new MonsterWait { isMoveBefore = true },
            new MonsterSeek(),
            new MonsterWait(),
            new MonsterAttack()
        );
}
