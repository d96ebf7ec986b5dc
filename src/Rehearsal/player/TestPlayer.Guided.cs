namespace EmberWilds.Rehearsal;

// Where the game leads a newcomer by the hand
public sealed partial class TestPlayer
{
    /// <summary>The hands show a moment after the window that they point into.</summary>
    private const float HandSeconds = 0.7f;

    /// <summary>What he has tried on, and at which level: it may have been beyond him, or had to be identified first.</summary>
    private readonly HashSet<(CollectObj, int, bool)> _triedOn = [];

    /// <summary>On: he looks into his bag for better things than he wears.</summary>
    public bool WearsFinds { get; set; }

    /// <summary>In a quiet moment he does what the hands show, until the lent sword is his weapon.</summary>
    private bool FollowTutorialHands()
    {
        if (Player.KnowsCamp || Living.Any())
            return false;
        if (Registry.Hud.guide_for_cur_wp_1.ActiveInHierarchy)
            _thumbs.Hit(Key.D1);
        if (!Registry.Hud.guide_for_bag.ActiveInHierarchy)
            return false;
        Goal = "following the hand into the bag";
        _thumbs.Rest();
        TapAndLook(Registry.Hud.BagKey);
        var cell = Registry.Hud.ShownBagCells.Find(cell => cell.guide_for_shine.ActiveInHierarchy);
        TapAndLook(cell?.Object ?? throw Failure("nothing shines in the bag"));
        TapAndLook(
            Registry.Hud.guide_for_use.ActiveInHierarchy
                ? Registry.Hud.guide_for_use.Parent!
                : throw Failure("no hand shows what to do")
        );
        return true;
    }

    /// <summary>At home, for instance after he has opened boxes.</summary>
    public void TryOnFinds()
    {
        while (WearFinds())
            _session.Back();
    }

    /// <summary>In a quiet moment he puts on what he has found, when its card shows that it is better.</summary>
    private bool WearFinds()
    {
        // In the pit the floor is falling
        if (!WearsFinds || Living.Any() || Registry.InControl != Guide.Player || _pit is { isStart: true })
            return false;
        if (
            Player.Bag.Items.Find(IsWorthTrying) is not { } find
            || Reach.Obstacle(Registry.Hud.BagKey) != null
        )
            return false;
        Goal = $"putting on {find.Key}";
        _thumbs.Rest();
        _session.Run(Session.GlanceSeconds);
        if (Reach.Obstacle(Registry.Hud.BagKey) != null)
            return true; // a scene has begun meanwhile
        _triedOn.Add((find, Player.curLevel, find.IsUnidentified));
        _session.TapAtOnce(Registry.Hud.BagKey);
        _session.Run(HandSeconds);
        TapIfStillThere(find.Cell);
        TapIfStillThere(Registry.Hud.guide_for_use.Parent);
        return true;
    }

    private bool IsWorthTrying(CollectObj item) =>
        item is { IsWorn: false, isInStoreRoom: false, Record.type: ItemKind.Weapon or ItemKind.Equipment }
        && item.EquipRecord!.level <= Player.curLevel
        && !_triedOn.Contains((item, Player.curLevel, item.IsUnidentified))
        && (item.IsUnidentified || GearWorth.IsBetter(item));

    /// <summary>The bag may close while he looks for the place, as when a scene begins.</summary>
    private void TapIfStillThere(SceneObject? key)
    {
        _session.Run(Session.GlanceSeconds);
        if (key == null || Reach.Obstacle(key) != null)
            return;
        _session.TapAtOnce(key);
        _session.Run(HandSeconds);
    }

    private void TapAndLook(SceneObject key)
    {
        _session.Tap(key);
        _session.Run(HandSeconds);
    }
}
