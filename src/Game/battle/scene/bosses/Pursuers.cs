namespace EmberWilds;

/// <summary>
/// Monsters that have run after the player and come too late for the gate that shuts behind him.
/// They wait outside until the boss is dead.
/// Otherwise they would shoot over the gate and draw the player's aim, and an elite that finds no way to him would be put at his feet.
/// </summary>
public sealed class Pursuers
{
    private readonly List<V_Monster> _waiting = [];
    private readonly List<Vector2> _way = [];

    /// <summary>Makes all monsters that can't reach the player any more wait outside the gate.</summary>
    public void ShutOut()
    {
        var paths = World.Current.Paths;
        var player = paths.Nearest(Registry.Hero.getFootPos());
        foreach (var monster in Registry.Monsters)
        {
            bool isOutside =
                monster is { IsSwitchedOn: true, isDead: false, ActsByItself: true }
                && !monster.isBigBoss()
                && paths.GroundAt(player)?.Find(monster.getFootPos(), player, _way) == false;
            if (isOutside)
                Halt(monster);
        }
    }

    private void Halt(V_Monster monster)
    {
        monster.ActsByItself = false; // otherwise the monster would go on after a freeze
        monster.disableAi();
        monster.playIdleAnim();
        monster.aimBox.Enabled = false;
        _waiting.Add(monster);
    }

    /// <summary>Lets the waiting monsters go on.</summary>
    public void LetIn()
    {
        foreach (var monster in _waiting)
        {
            if (monster is not { IsSwitchedOn: true, isDead: false })
                continue;
            monster.aimBox.Enabled = true;
            monster.Rouse();
        }
        _waiting.Clear();
    }
}
