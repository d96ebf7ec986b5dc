namespace EmberWilds;

/// <summary>The windows of cores: their slots, merge and stars, their draws, and the battle that yields them.</summary>
public partial class V_Core_Sys_UI : Component
{
    /// <summary>The owners whose slots of cores can be shown. Both followers share the same slots.</summary>
    public const int PlayersCores = 1,
        FollowersCores = 2;

    /// <summary>The button in the bag that opens the window of cores, and its dot.</summary>
    public SceneObject coreBtnForPlayer,
        coreBtnForPlayerAlertPoint;

    /// <summary>The button in the follower's sheet that opens the window of cores.</summary>
    public SceneObject coreBtnForFollower;

    /// <summary>The owner of the shown cores: <see cref="PlayersCores"/> or <see cref="FollowersCores"/>.</summary>
    public int curOpenCoreType;

    /// <summary>True while the window shows the cores that both followers share.</summary>
    public bool IsForFollowers => CoreDoor.IsOpen && curOpenCoreType == FollowersCores;

    /// <summary>The slots that are shown: the player's slots, or the slots that both followers share.</summary>
    public CoreSlots ShownSlots =>
        curOpenCoreType == PlayersCores ? Registry.Player.Cores : Registry.Account.FollowerCores;

    /// <summary>The cores that are in nobody's slots, in the order of the bag.</summary>
    private static IEnumerable<CollectObj> FreeCores =>
        Registry.Player.Bag.Items.Where(item => item is { Record.type: ItemKind.Core, IsCoreFitted: false });

    /// <summary>
    /// Shows the buttons that open the window of cores, in the bag and in the follower's sheet, and the dots for a
    /// free draw.
    /// </summary>
    public void ShowKeys(bool areShown, bool hasDraw)
    {
        coreBtnForPlayer.Active = coreBtnForFollower.Active = areShown;
        coreBtnForPlayerAlertPoint.Active =
            coreGachaBtnAlertPoint.Active =
            coreGachaBtnAlertPoint2.Active =
                hasDraw;
    }

    public void CoreOpenBtnClick1(SceneObject? btn)
    {
        if (Registry.Hero.Movement.isMoveing || !EntryKey.Admits(Consts.CoresOpenAt))
            return;
        Registry.Hud.LeaveBag();
        openCore(PlayersCores);
    }

    public void CoreOpenBtnClick2(SceneObject? btn)
    {
        if (!EntryKey.Admits(Consts.CoresOpenAt))
            return;
        Registry.ShelterWindows.followerInfoCloseClick();
        Registry.Hud.LetNextWindowOpen();
        openCore(FollowersCores);
    }

    protected override void Awake()
    {
        coreBtnForPlayer.OnClick(CoreOpenBtnClick1);
        coreBtnForFollower.OnClick(CoreOpenBtnClick2);
        EntryKey.TellLevel(coreBtnForPlayer, Consts.CoresOpenAt);
        EntryKey.TellLevel(coreBtnForFollower, Consts.CoresOpenAt);
        WireSlots();
        WireBonuses();
        WireList();
        WireStars();
        WireBattle();
        WireCoreDraws();
        initCoreLevelUp(); // the merge of cores
    }

    protected override void Update() => TickCoreDraws();
}
