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

    /// <summary>The steps of an attack. The monster pauses before it walks up to its target, and again before it strikes.</summary>
    private static SequenceTask Attack() =>
        new(
            new MonsterWait { isMoveBefore = true },
            new MonsterSeek(),
            new MonsterWait(),
            new MonsterAttack()
        );
}
