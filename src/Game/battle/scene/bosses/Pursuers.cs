namespace EmberWilds;

/// <summary>Monsters that have run after the player and come too late for the gate that shuts behind him.</summary>
public sealed class Pursuers
{
    private readonly List<V_Monster> _waiting = [];
    private readonly List<Vector2> _way = [];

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
        monster.ActsByItself = false; // otherwise a frozen monster would run again when it thaws
        monster.disableAi();
        monster.playIdleAnim();
        monster.aimBox.Enabled = false;
        _waiting.Add(monster);
    }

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
