/*
 * Joins the windows of cores: Awake wires the buttons of each, and two entry buttons open the same
 * window for the player or for the followers. openCore records the choice in curOpenCoreType, and
 * ShownSlots turns it into the slots that the rest of the class reads. Update drives the core
 * draws.
 */
namespace EmberWilds;

/// <summary>The windows of cores: their slots, merge and stars, their draws, and the battle that yields them.</summary>
public partial class V_Core_Sys_UI : Component
{
    /// <summary>Whose cores the window shows. Both followers share the same slots.</summary>
    public const int PlayersCores = 1,
        FollowersCores = 2;

    public SceneObject coreBtnForPlayer,
        coreBtnForPlayerAlertPoint;

    public SceneObject coreBtnForFollower;

    public int curOpenCoreType;

    public bool IsForFollowers => CoreDoor.IsOpen && curOpenCoreType == FollowersCores;

    /// <summary>
    /// Anything but PlayersCores gives the followers' slots, including the 0 that curOpenCoreType
    /// holds before the first opening.
    /// </summary>
    public CoreSlots ShownSlots =>
        curOpenCoreType == PlayersCores ? Registry.Player.Cores : Registry.Account.FollowerCores;

    /// <summary>
    /// A lazy query, so each pass over it sees the bag as it is at that moment.
    /// </summary>
    private static IEnumerable<CollectObj> FreeCores =>
        Registry.Player.Bag.Items.Where(item => item is { Record.type: ItemKind.Core, IsCoreFitted: false });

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
        // CoreDoor is set to open while no window is open, so the follower sheet is closed and the
        // HUD prepared before openCore asks it.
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
