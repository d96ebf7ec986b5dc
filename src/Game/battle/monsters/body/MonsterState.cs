namespace EmberWilds;

/// <summary>The states of a monster's figure that don't belong to skills.</summary>
public static class MonsterState
{
    public const string Idle = "idle";
    public const string Enter = "enter";

    public const string Move = "move",
        Attack = "attack";

    /// <summary>The monster lies in wait.</summary>
    public const string Lurk = "lurk";
    public const string SecondAttack = "skill1";

    /// <summary>The monster winds up for a skill that has no state of its own.</summary>
    public const string Cast = "cast";

    public const string Hurt = "hurt",
        Dead = "dead";

    public const string Guard = "def";

    public const string GuardEnd = "def_back",
        LayMine = "set_boom",
        Split = "fenlie",
        Burrow = "down";

    /// <summary>The monster comes up from underground.</summary>
    public const string Surface = "up";
}
