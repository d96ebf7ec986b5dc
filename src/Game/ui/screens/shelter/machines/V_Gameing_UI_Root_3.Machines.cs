/*
 * Opens and closes the window that offers a level-up or a repair. showMakeSys builds the card,
 * stores the record, the system and the two map objects, and has the window painted; makeSysClick
 * and the timers then work from those fields. closeMakeSys clears the record, which is how the
 * other methods know that no card is open.
 */
using static EmberWilds.System_Name_All;

namespace EmberWilds;

// The card that offers a machine's next level, or the repair of a broken facility
public partial class V_Gameing_UI_Root_3
{
    public SceneObject makeSysMain;
    public SceneObject makeSysClose,
        makeSysUseBtnGuideShine,
        makeSysUpingBg,
        makeSysTopMark,
        makeSysGarage,
        makeSysMine,
        makeSysForest;
    public Image makeSysFacility;
    public Label makeSysNameLabel,
        makeSysInfoLabel,
        makeSysCurInfoLabel,
        makeSysTipLabel,
        makeSysUseBtnLabel;

    public Button makeSysUseBtn;

    public ref Button MendOrRaiseKey => ref makeSysUseBtn;

    /// <summary>Null while no card is open.</summary>
    public GDEMakeItemRootData? curMakeSysBase;

    /// <summary>The facility on the map as it stands there once it is mended.</summary>
    public SceneObject? repairTar;

    /// <summary>The broken facility on the map, which the mended one replaces.</summary>
    public SceneObject? oldTar;

    /// <summary>
    /// Keeps its last value after closing, so it says something about the open card only together
    /// with curMakeSysBase.
    /// </summary>
    private System_Name_All _systemOnCard;

    /// <summary>Null while no card is open, and on the cards of repairs and the motorcycle.</summary>
    private TimedMachine? MachineOnCard =>
        (curMakeSysBase, _systemOnCard) switch
        {
            (not null, kuang_zuan_jing_ji) => Drill,
            (not null, fa_mu_ji) => LumberMachine,
            _ => null,
        };

    /// <summary>
    /// Another name for showMakeSys, with the same effect.
    /// </summary>
    public void OpenWorks(
        System_Name_All machine,
        SceneObject? repairTar = null,
        SceneObject? oldTar = null
    ) => showMakeSys(machine, repairTar, oldTar);

    public void showMakeSys(System_Name_All machine, SceneObject? repairTar = null, SceneObject? oldTar = null)
    {
        var hud = Registry.Hud;
        if (hud.IsAsideForWindow)
            return;
        // The offer of drill packs belongs to the drill's card alone; for all other machines its
        // button must be hidden again.
        if (machine == kuang_zuan_jing_ji)
            hud.SupplyPackWindow.ShowKeysToIt(V_Pack_Sell_UI.DrillPacks);
        else
            hud.SupplyPackWindow.btn_for_type_5.Active = false;
        Audio_Util.Play("ui_alert");
        // The card is built before the HUD moves and before any field changes, so a missing record
        // can simply end the call.
        if (MachineCardOf(machine) is not { } card)
        {
            Log.Note("无该制作信息");
            return;
        }
        // If the HUD doesn't move aside, the window stays closed and the fields keep their former
        // values.
        if (!hud.MoveHudAside(showsFoodAndWater: false))
            return;
        (curMakeSysBase, _systemOnCard, this.repairTar, this.oldTar) = (
            card.Record,
            machine,
            repairTar,
            oldTar
        );
        // Scene and card read the fields set just above, so they can't be painted earlier.
        ShowMachineScene(machine);
        ShowMachineCard(card);
        // closeMakeSys takes itself off this list again; the two calls must stay paired.
        OpenWindows.Add(closeMakeSys);
        makeSysMain.Active = true;
        // Shows the countdown of a running level-up at once. It needs the stored fields, as
        // WatchMachine paints only the machine on the card.
        checkSysLevelUpOver();
        Util.PopUp(makeSysMain);
    }

    public void closeMakeSys(SceneObject? btn = null)
    {
        // FinishMachineLevelUp calls this even when no card is open. Without the test, the HUD
        // would be moved back for a window that never moved it aside.
        if (!makeSysMain.Active)
            return;
        ItemSlot.ClosePreview();
        OpenWindows.Remove(closeMakeSys);
        // A call from code passes no button and so plays no click.
        Registry.Hud.MoveHudBack(lowersFoodAndWaterBars: false, playsClick: btn != null);
        makeSysMain.Active = false;
        // MachineOnCard becomes null with this, so an answer from the server that comes later no
        // longer starts a level-up.
        curMakeSysBase = null;
    }

    /// <summary>
    /// motor_level_up is the working motorcycle, whose level is saved under motor. motor itself
    /// falls to the last case, the repair of the wreck.
    /// </summary>
    private MachineCard? MachineCardOf(System_Name_All machine) =>
        machine switch
        {
            motor_level_up => MachineCard.OfMotorcycle(SaveUtil.LevelOfFacility(motor)),
            kuang_zuan_jing_ji => MachineCard.Of(Drill),
            fa_mu_ji => MachineCard.Of(LumberMachine),
            _ => MachineCard.OfRepair(machine),
        };

    private void WireMachines()
    {
        makeSysClose.OnClick(closeMakeSys);
        MendOrRaiseKey.OnClick(makeSysClick);
        makeSysSpeedUpBtn.OnClick(makeSysSpeedUpBtnClick);
    }
}
