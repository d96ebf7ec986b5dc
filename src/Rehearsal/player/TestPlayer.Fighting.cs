/*
 * Fights the nearest monster that isn't put off as unreachable, one step for each call of Fight.
 * The temper decides first: watching, steady firing and blind running have short branches of their
 * own, and the rest of the method is the full fight with reach, distance, dodging and gas. Except
 * when he only watches, 8 seconds without progress make the player give up his distance and go
 * close. A monster to which no step leads goes into _outOfHisWay, which the choice of the next
 * enemy reads.
 */
namespace EmberWilds.Rehearsal;

public sealed partial class TestPlayer
{
    private const float GunDistance = 2,
        GunReach = 3,
        BladeDistance = 0.55f,
        BladeReach = 1.1f,
        WatchingDistance = 1.2f,
        CarefulSeconds = 8,
        WellWithinRange = 0.8f,
        LetsBeSeconds = 1;
    private const float BlindStepSeconds = 0.45f;
    private static readonly Vector2[] BlindSteps =
    [
        Vector2.UnitY,
        Vector2.UnitX,
        -Vector2.UnitY,
        -Vector2.UnitX,
    ];
    /// <summary>
    /// The index is the weapon slot, so a slot beyond the third would have no key.
    /// </summary>
    private static readonly Key[] SlotKeys = [Key.D1, Key.D2, Key.D3];

    /// <summary>Monsters that the player can't reach, with the time at which he checks for a way again.</summary>
    private readonly Dictionary<V_Monster, float> _outOfHisWay = [];

    public bool UsesSkills { get; set; } = true;

    /// <summary>The player stops dodging when the fight makes no progress.</summary>
    public bool Dodges { get; set; }

    private WeaponSlots Weapons => Player.Weapons;

    /// <summary>False if there is no monster that the player can reach.</summary>
    private bool Fight()
    {
        if (Nearest(Living.Where(monster => !IsOutOfHisWay(monster))) is not { } enemy)
            return false;
        Goal = $"fighting {enemy.Object.Name} at {enemy.Position.X:0.0} {enemy.Position.Y:0.0}";
        var place = enemy.Feet.Position;
        float gap = Vector2.Distance(place, Feet) - HalfWidthBeyondUsual(enemy);
        bool isInSight = _pathfinder.Sees(place);
        if (Temper == Temper.Watches)
        {
            _thumbs.Fire(isOn: false);
            // An attack range of 2 gives 0.8 * 2 = 1.6, and one of 1 gives the least distance,
            // 1.2.
            float wanted = Math.Max(
                WatchingDistance,
                WellWithinRange * (enemy.KindProfile?.attack_range ?? 0)
            );
            _thumbs.Steer(gap > wanted || !isInSight ? _pathfinder.Towards(place) : default);
            return true;
        }

        TakeWeapon(wantsBlade: enemy.IsShieldUp);
        // Empty hands count as a blade, so the player goes close.
        bool hasBlade = Weapons.InHand is not { } weapon || IsBlade(weapon);
        bool isGettingOn = Now < _progressAt + CarefulSeconds; // without progress the player goes closer, since his gun may not reach the monster
        if (Temper == Temper.KeepsFiring)
        {
            _thumbs.Fire(isOn: true);
            if (UsesSkills)
                UseReadySkills();
            Go(isGettingOn ? default : _pathfinder.Towards(place)); // a monster behind a corner doesn't come, so the player goes to it
            return true;
        }
        if (Temper == Temper.RunsBlindly)
        {
            _thumbs.Fire(isOn: true);
            // At 1 s this gives (int)2.2 % 4 = 2, a step along -Y; a round of four steps takes 1.8
            // s.
            var step = BlindSteps[(int)(Now / BlindStepSeconds) % BlindSteps.Length];
            _thumbs.Steer(isGettingOn ? step : _pathfinder.Towards(place));
            return true;
        }
        // While there is progress, a gun fires from up to 3, but beyond 1.1 only if the monster is
        // in sight.
        bool isInReach =
            gap < (hasBlade || !isGettingOn ? BladeReach : GunReach) && (isInSight || gap < BladeReach);
        _thumbs.Fire(isInReach);
        if (isInReach && UsesSkills)
            UseReadySkills();

        // Out of reach he approaches. With a blade he still closes in from 1.1 to 0.55 while
        // striking; with a gun he backs off below 2 and stands between 2 and 3.
        var way =
            !isInReach || (hasBlade && gap > BladeDistance) ? _pathfinder.Towards(place)
            : !hasBlade && isGettingOn && gap < GunDistance ? _pathfinder.AwayFrom(PlacesOfEnemies())
            : default;
        if (!isInReach && way == default)
            _outOfHisWay[enemy] = Now + LetsBeSeconds;
        if (Dodges && isGettingOn)
        {
            way = _dangers.SafestWay(way);
            if (_dangers.IsCaught && UsesSkills)
                Sprint();
        }
        // Gas is looked at last, so it can overrule the dodge.
        Go(AheadOfGas(way));
        return true;
    }

    /// <summary>Uses all ready skills but the sprint, which the player keeps for getting out of danger.</summary>
    private void UseReadySkills()
    {
        foreach (var key in ReadySkills().Where(key => key != Key.Shift))
            _thumbs.Hit(key);
    }

    private void Sprint()
    {
        if (ReadySkills().Contains(Key.Shift))
            _thumbs.Hit(Key.Shift);
    }

    private static IEnumerable<Key> ReadySkills() =>
        Registry
            .Hud.FightKeys.AllBelow<SkillKey>()
            .Where(skill => skill is { IsSwitchedOn: true, readyRim.Active: true })
            .SelectMany(skill => skill.Object.Get<Button>().Keys.Take(1));

    /// <summary>
    /// A listed monster is ignored without a path search until its time is up. Then a whole way to
    /// within 1.1 must be found, or it is put off for another second.
    /// </summary>
    private bool IsOutOfHisWay(V_Monster monster)
    {
        if (!_outOfHisWay.TryGetValue(monster, out float looksAgainAt))
            return false;
        if (Now < looksAgainAt)
            return true;
        _outOfHisWay.Remove(monster);
        if (_pathfinder.WayTo(monster.Feet.Position, BladeReach) != null)
            return false;
        _outOfHisWay[monster] = Now + LetsBeSeconds;
        return true;
    }

    private static Vector2[] PlacesOfEnemies() => [.. Living.Select(monster => monster.Feet.Position)];

    private static V_Monster? Nearest(IEnumerable<V_Monster> monsters) =>
        monsters.MinBy(monster => Vector2.Distance(monster.Feet.Position, Feet));

    private static float HalfWidthBeyondUsual(V_Monster monster)
    {
        const float Usual = 0.3f;
        var (low, high) = monster.Figure.Bounds;
        // A picture 2 wide gives 2 / 4 - 0.3 = 0.2; one of 1.2 or less gives 0.
        return Math.Max(0, (high.X - low.X) / 4 - Usual); // a body fills about half of its picture
    }

    /// <summary>
    /// Takes a blade if the monster has a shield that stops bullets, if no gun has rounds, or if the blade is much
    /// better.
    /// </summary>
    private void TakeWeapon(bool wantsBlade)
    {
        const double MuchBetter = 2.5;
        int blade = Array.FindIndex(Weapons.Slots, weapon => weapon != null && IsBlade(weapon));
        int gun = Array.FindLastIndex(Weapons.Slots, HasRounds);
        // Without a loaded gun MaxBy would give null, and IndexOf would then find an empty slot,
        // so this runs only if there is one.
        if (gun >= 0)
            gun = Array.IndexOf(Weapons.Slots, Weapons.Slots.Where(HasRounds).MaxBy(HarmASecond));
        // Against a gun that does 40 harm a second, the blade must do more than 100.
        bool isBladeBest =
            blade >= 0
            && (
                wantsBlade
                || gun < 0
                || HarmASecond(Weapons.Slots[blade]) > MuchBetter * HarmASecond(Weapons.Slots[gun])
            );
        int slot = OnlySlot ?? (isBladeBest ? blade : gun);
        // A slot of -1 means that there is neither blade nor loaded gun, and the weapon in hand
        // stays.
        if (slot >= 0 && slot != Weapons.SlotInHand)
            _thumbs.Hit(SlotKeys[slot]);
    }

    private static bool HasRounds(WeaponObj? weapon) =>
        weapon != null && !IsBlade(weapon) && weapon.RoundsInClip + weapon.SpareRounds > 0;

    private static double HarmASecond(WeaponObj? weapon) => weapon!.Item.Attack / weapon.SecondsBetweenAttacks;

    private static bool IsBlade(WeaponObj weapon) => weapon.Record.type == EquipType.Melee;
}
