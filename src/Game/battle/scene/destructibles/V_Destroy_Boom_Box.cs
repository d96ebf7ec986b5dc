/*
 * Lets the player blow up the salvage pile that is the parent of this zone. Entering sets isInArea
 * and shows the key or a hint. While it is set, Update runs KeepKey, which watches for the press.
 * boomNow then spends a charge and shuts the zone, and after the fuse Blow breaks the pile through
 * deadNow.
 */
namespace EmberWilds;

/// <summary>The zone round a salvage pile, in which the player can set an explosive charge.</summary>
public class V_Destroy_Boom_Box : Component
{
    private const string Charge = ItemKey.DismantlingKit;
    private const float FuseSeconds = 0.5f;

    public bool isInArea;

    /// <summary>
    /// False while the detonate key is already shown, which keeps KeepKey from repeating the alert
    /// each frame.
    /// </summary>
    private static bool HasRoomForKey =>
        Registry.Hud
            is {
                IsAsideForWindow: false,
                DetonateKey.Active: false,
                SearchKey.Active: false,
                DriveKey.Active: false
            };

    /// <summary>
    /// Static, so that hurtNow can show the hint without having a zone at hand.
    /// </summary>
    public static void SayWhatIsNeeded() =>
        Registry.Hud.ShowHint(
            LangUtil.getStr("可制作使用")
                + Util.getItemNameTxt(Charge)
                + LangUtil.getStr("对废弃物进行拆解回收"),
            seconds: 2
        );

    public CollectObj? getBoomItem() => Registry.Player.Bag.getItem(Charge);

    public bool checkHasBoomItem() => getBoomItem() != null;

    public void startAlert()
    {
        if (!checkHasBoomItem())
        {
            SayWhatIsNeeded();
            return;
        }
        Registry.Hud.showBtnBoom();
        Registry.Hud.showAlertTxt(LangUtil.getStr("按[02D014]右侧按钮[-]对废弃物进行拆解回收"));
    }

    public void checkUseBoom()
    {
        if (isInArea && Registry.IsDetonatePressed)
            boomNow();
    }

    public void boomNow()
    {
        // Cleared before anything else, so that one press isn't handled again in the next frame,
        // even if the charge is missing.
        Registry.IsDetonatePressed = false;
        if (!Registry.Player.Bag.Spend(Charge, 1))
        {
            Registry.Hud.showErrTxt(LangUtil.getStr("{0}的数量不足", Util.getItemNameTxt(Charge)));
            return;
        }
        // The zone is shut during the fuse: no new entry can happen, and clearing isInArea below
        // stops Update from checking the key.
        Object.Get<Collider>().Enabled = false;
        Registry.Hud.hideBtnBoom();
        isInArea = false;

        var pile = Object.Parent!.Get<V_Destroy>();
        var charge = Bursts.Play(Registry.ReadyCharge, pile.Middle.Position, state: "ready_boom_new");
        Audio_Util.Play("ready_boom", Object);
        After(FuseSeconds, () => Blow(pile, charge));
    }

    /// <summary>
    /// The trace belongs to the parent, as deadNow records the pile's own object. A pile already
    /// broken keeps its zone shut.
    /// </summary>
    protected override void Start() => Object.Get<Collider>().Enabled = !ChapterTraces.Has(Object.Parent!);

    protected override void Update()
    {
        if (isInArea)
            KeepKey();
    }

    protected override void OnTriggerEnter(Collider mine, Collider other)
    {
        if (other.Object.Tag != "player_tag" || Registry.IsPlayerDead || Registry.IsDriving)
            return;
        isInArea = true;
        startAlert();
    }

    protected override void OnTriggerExit(Collider mine, Collider other)
    {
        if (other.Object.Tag != "player_tag")
            return;
        isInArea = false;
        // The key is left alone while the player drives.
        if (!Registry.IsDriving)
            Registry.Hud.hideBtnBoom();
    }

    /// <summary>Shows the button also to a player who has just crafted a charge, or was revived on the spot.</summary>
    private void KeepKey()
    {
        // A hero who wakes elsewhere counts as gone, and KeepKey then rests until the zone is
        // entered again.
        isInArea = !Registry.Hero.WakesElsewhere;
        if (Registry.IsPlayerDead || Registry.IsMapChanging || Registry.IsDriving)
            return;
        checkUseBoom();
        // isInArea is tested again because checkUseBoom may just have set off the charge and
        // cleared it.
        if (isInArea && HasRoomForKey && checkHasBoomItem())
            startAlert();
    }

    private void Blow(V_Destroy pile, SceneObject? charge)
    {
        // Shown here because deadNow plays no splinters or blast for a salvage pile.
        World.Effects.Play("boom_big", pile.Position);
        pile.deadNow();
        UltimatePool.despawn(charge);
        Audio_Util.Play("ui_open_talent", Object);
    }
}
