/*
 * Puts ordinary monsters to sleep when they appear and wakes them when the hero comes close, fires
 * within earshot or hurts them. Each Update handles newcomers before it looks for sleepers to
 * wake. _sleepers pairs each sleeping monster with its sign, while _known remembers those already
 * handled, so that a woken monster does not fall asleep again.
 */
namespace EmberWilds;

/// <summary>Lets the infected of this map sleep on their feet.</summary>
public sealed class LightSleep : Component
{
    /// <summary>How far a noise wakes the sleepers, in world units.</summary>
    private const float Earshot = 4.2f;

    private const float TouchDistance = 0.75f,
        AboveHead = 1.05f;

    public ShowAlertMsg grumble;

    private readonly Dictionary<V_Monster, SceneObject?> _sleepers = [];
    private readonly HashSet<V_Monster> _known = [];
    private readonly List<V_Monster> _woken = [];

    private static bool IsShotHeard =>
        Registry.Hero is { isShooting: true }
        && Registry.Player.Weapons.InHand is { } weapon
        && !WeaponFamily.IsCrossbow(weapon.Record.sub_type);

    protected override void Update()
    {
        if (Registry.Hero is not { } hero)
            return;
        PutNewcomersToSleep();
        WakeWhoHears(hero.getFootPos());
    }

    private void PutNewcomersToSleep()
    {
        // A monster that is dead or switched off is forgotten, so the same object sleeps again if
        // it comes back up.
        _known.RemoveWhere(static monster => !IsUp(monster));
        foreach (var monster in Registry.Monsters)
            if (IsUp(monster) && !monster.IsBossOrElite() && _known.Add(monster))
                FallAsleep(monster);
    }

    private void WakeWhoHears(Vector2 hero)
    {
        float ear = IsShotHeard ? Earshot : TouchDistance;
        // The woken are gathered first, because Wake removes entries from _sleepers, which is
        // being enumerated here.
        foreach (var sleeper in _sleepers.Keys)
            if (!IsUp(sleeper) || IsHurt(sleeper) || Vector2.Distance(sleeper.getFootPos(), hero) < ear)
                _woken.Add(sleeper);
        _woken.ForEach(Wake);
        _woken.Clear();
    }

    private static bool IsUp(V_Monster monster) =>
        monster is { IsSwitchedOn: true, isDead: false, Stats: not null };

    private static bool IsHurt(V_Monster monster) =>
        monster.IsStaggering || monster.Stats.curHp < monster.Stats.maxHp;

    private void FallAsleep(V_Monster monster)
    {
        monster.ActsByItself = false;
        monster.disableAi();
        var sign = World.Templates.Make("talk/asleep", Object);
        sign?.Position = monster.getFootPos() + new Vector2(0, AboveHead);
        _sleepers[monster] = sign;
    }

    private void Wake(V_Monster monster)
    {
        _sleepers.Remove(monster, out var sign);
        sign?.Destroy();
        // A sleeper that died or was switched off only loses its entry and its sign; it is not
        // roused.
        if (!IsUp(monster))
            return;
        monster.Rouse();
        if (IsShotHeard && !grumble.isSayEnd)
            grumble.Speak();
    }
}
