namespace EmberWilds.Rehearsal;

public sealed partial class TestPlayer
{
    private const float HandSeconds = 0.7f;

    /// <summary>The items that the player has tried on, with his level, and whether the item was still unidentified.</summary>
    private readonly HashSet<(CollectObj, int, bool)> _triedOn = [];

    public bool WearsFinds { get; set; }

    /// <summary>Follows the tutorial's hands, which lead the player to the sword that he was lent.</summary>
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

    public void TryOnFinds()
    {
        while (WearFinds())
            _session.Back();
    }

    private bool WearFinds()
    {
        // The foundry's pit has floors that fall, so there is no time for the bag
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
            return true;
        var attempt = (find, Player.curLevel, find.IsUnidentified);
        _triedOn.Add(attempt);
        _session.TapAtOnce(Registry.Hud.BagKey);
        _session.Run(HandSeconds);
        if (find.Cell is { ActiveInHierarchy: true } cell)
            _session.ScrollTo(cell);
        TapIfStillThere(find.Cell);
        TapIfStillThere(Registry.Hud.guide_for_use.Parent);
        if (find.IsWorn)
            _triedOn.Remove(attempt); // a gun that has run out of rounds is worn again once there are new ones
        _errandsEnded++;
        return true;
    }

    private bool IsWorthTrying(CollectObj item) =>
        item is { IsWorn: false, isInStoreRoom: false, Record.type: ItemKind.Weapon or ItemKind.Equipment }
        && item.EquipRecord!.level <= Player.curLevel
        && !_triedOn.Contains((item, Player.curLevel, item.IsUnidentified))
        && (item.IsUnidentified || GearWorth.IsBetter(item));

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
