namespace EmberWilds;

/// <summary>The states of a monster's figure that are no skills.</summary>
public static class MonsterState
{
    public const string Idle = "idle",
        Enter = "enter",
        Move = "move",
        Attack = "attack",
        SecondAttack = "skill1",
        Cast = "cast",
        Hurt = "hurt",
        Dead = "dead",
        Guard = "def",
        GuardEnd = "def_back",
        LayMine = "set_boom",
        Split = "fenlie",
        Burrow = "down",
        Surface = "up";
}
