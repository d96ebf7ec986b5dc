/*
 * Guides the player from the road block to the charge that removes it. The first visit opens
 * crafting and queues remarks before the hint; later visits hint almost at once. Update then
 * watches for the detonation, for a newly made charge and for changes to the arrow. Once
 * isStartBoomIng is set, entering, hints and arrow updates stop.
 */
namespace EmberWilds;

/// <summary>The zone before a road block that only a crafted charge removes.</summary>
public partial class Map_2_LuZhang : PlayerZone
{
    [ItemKey]
    private const string Charge = ItemKey.DismantlingKit;
    /// <summary>
    /// The 9 seconds are the sum of the three remarks, 3 + 2 + 4, so the first hint comes when they
    /// have had their time. A change to their lengths needs one here.
    /// </summary>
    private const float HintSeconds = 0.01f,
        LinesSeconds = 9;

    public bool isFirst = true;

    public bool isInArea;

    /// <summary>Whether the player was told to craft a charge.</summary>
    private bool _lacksCharge;
    /// <summary>
    /// Kept so that useBoom can withdraw these remarks when the block is blown up.
    /// </summary>
    private PassingWords.Line[] _remarks = [];

    private SceneObject Block => Object.Parent!;

    public CollectObj? getBoomItem() => Registry.Player.Bag.getItem(Charge);

    public bool checkHasBoomItem() => getBoomItem() != null;

    public void startEvent()
    {
        // Must be read before startSay, which clears isFirst.
        float hintAfter = isFirst ? LinesSeconds : HintSeconds;
        if (isFirst)
        {
            OpenCrafting();
            startSay();
        }
        if (!Registry.IsDriving)
            After(hintAfter, Hint);
    }

    public void startSay()
    {
        isFirst = false;
        _remarks =
        [
            new(LangUtil.getStr("该死，路障堵住了道路！"), Seconds: 3),
            new(LangUtil.getStr("我应该在附近收集材料！"), Seconds: 2),
            new(LangUtil.getStr("制作{0}，将它拆除！", Util.getItemNameTxt(Charge)), Seconds: 4),
        ];
        Registry.CurrentMap.PassingWords.Add(_remarks);
    }

    protected override void Start()
    {
        // The block is gone once the player has reached a difficulty above normal, or if it was
        // already blown up.
        if (Registry.Player.Reached.Difficulty > Difficulty.Normal || ChapterTraces.Has(Block))
            Block.Active = false;
        Registry.Hud.isRoadBlocked = Block.Active;
    }

    protected override void Update()
    {
        checkUseBoom();
        // Catches a player who gets the charge while standing here. Hint clears _lacksCharge, so
        // the prompt comes once and not at every Update.
        if (_lacksCharge && isInArea && !Registry.Hud.IsAsideForWindow && checkHasBoomItem())
            Hint();
        if (!isFirst && !isStartBoomIng && _looks.Tick(Clock))
            ShowWay();
    }

    protected override void PlayerEnters()
    {
        if (Registry.IsPlayerDead || isStartBoomIng)
            return;
        isInArea = true;
        // Makes the next ShowWay set the arrow again, even if the number of missing parts is the
        // same as before.
        _ledFor = null;
        startEvent();
    }

    protected override void PlayerLeaves()
    {
        isInArea = false;
        Registry.Hud.hideBtnBoom();
    }

    private static void OpenCrafting()
    {
        if (SaveUtil.IsFacilityOpen(System_Name_All.make))
            return;
        SaveUtil.OpenFacility(System_Name_All.make);
        Announce.To(() => Registry.ShelterWindows?.initMake());
        Announce.To(() => Registry.ShelterWindows?.openMakeNewIcon());
    }

    private void Hint()
    {
        // A hint can be waiting for up to 9 seconds, so the blast may have begun meanwhile.
        if (isStartBoomIng)
            return;
        _lacksCharge = !checkHasBoomItem();
        // A player who has left by now still gets the advice to craft, but the button appears only
        // if he is in the zone.
        if (_lacksCharge)
            Registry.Hud.showAlertTxt(
                LangUtil.getStr("附近收集材料，通过[02D014]制作[-]功能制作拆解工具"),
                seconds: 3
            );
        else if (isInArea)
        {
            Registry.Hud.hideBtnDriveCar();
            Registry.Hud.hideBtnSearch();
            Registry.Hud.showBtnBoom();
            Registry.Hud.showAlertTxt(LangUtil.getStr("按[02D014][key=e][-]拆除路障！"));
        }
    }
}
