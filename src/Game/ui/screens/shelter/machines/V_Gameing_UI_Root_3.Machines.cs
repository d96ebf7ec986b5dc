using static EmberWilds.System_Name_All;

namespace EmberWilds;

// The one card of the machines, and of facilities that need a repair
public partial class V_Gameing_UI_Root_3
{
    private static readonly Colour MachineGain = new(238 / 255f, 131 / 255f, 1);

    /// <summary>The card of a machine, or of a facility that needs a repair.</summary>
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

    /// <summary>The main key on the card of a machine, which mends or raises it.</summary>
    public Button makeSysUseBtn;

    [Count(6)]
    public Image[] makeSysMaterialRarityArr,
        makeSysMaterialIconArr;

    [Count(6)]
    public Label[] makeSysMaterialNumArr;

    /// <summary>The record of the open card.</summary>
    public GDEMakeItemRootData? curMakeSysBase;

    /// <summary>The mended look of what a repair card is about.</summary>
    public SceneObject? repairTar;

    /// <summary>Its broken look.</summary>
    public SceneObject? oldTar;

    private System_Name_All _systemOnCard;

    /// <summary>Null while no card is open, and on those of repairs and the motorcycle.</summary>
    private TimedMachine? MachineOnCard =>
        (curMakeSysBase, _systemOnCard) switch
        {
            (not null, kuang_zuan_jing_ji) => Drill,
            (not null, fa_mu_ji) => LumberMachine,
            _ => null,
        };

    /// <summary>Opens the window of a machine or a bench of the shelter.</summary>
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
        if (machine == kuang_zuan_jing_ji)
            hud.SupplyPackWindow.ShowKeysToIt(V_Pack_Sell_UI.DrillPacks);
        else
            hud.SupplyPackWindow.btn_for_type_5.Active = false; // the key to the drill's packs
        Audio_Util.Play("ui_alert");
        if (MachineCardOf(machine) is not { } card)
        {
            Log.Note("无该制作信息");
            return;
        }
        if (!hud.MoveHudAside(showsFoodAndWater: false))
            return;
        (curMakeSysBase, _systemOnCard, this.repairTar, this.oldTar) = (
            card.Record,
            machine,
            repairTar,
            oldTar
        );
        ShowMachineScene(machine);
        ShowMachineCard(card);
        OpenWindows.Add(closeMakeSys);
        makeSysMain.Active = true;
        checkSysLevelUpOver();
        Util.PopUp(makeSysMain);
    }

    /// <summary>Closes the card of a machine.</summary>
    public void closeMakeSys(SceneObject? btn = null)
    {
        if (!makeSysMain.Active)
            return;
        ItemSlot.ClosePreview();
        OpenWindows.Remove(closeMakeSys);
        Registry.Hud.MoveHudBack(lowersFoodAndWaterBars: false, playsClick: btn != null);
        makeSysMain.Active = false;
        curMakeSysBase = null;
    }

    public void makeSysClick(SceneObject? btn)
    {
        if (curMakeSysBase is not { } record)
            return;
        int motorcycleLevel = SaveUtil.LevelOfFacility(motor);
        if (IsBeyondShelter(motorcycleLevel))
            ErrorLine.Show($"需要先提升避难所等级到{motorcycleLevel}级后，可继续升级摩托车", seconds: 2);
        else if (IsBeyondMine(record))
            Announce.Toast(MineNote(record));
        else if (MachineOnCard is { } machine)
            AskToLevelUp(machine);
        else
            SaveUtil.AllOrNothing(() => makeSysNow(motorcycleLevel + 1));
    }

    private bool IsBeyondShelter(int motorcycleLevel) =>
        _systemOnCard == motor_level_up && Registry.Account.ShelterLevel < motorcycleLevel;

    // For a drill open_level is the number of floors that must be passed: it opens on the next one
    private bool IsBeyondMine(GDEMakeItemRootData record) =>
        _systemOnCard == kuang_zuan_jing_ji && Registry.Account.NextMineFloor <= record.open_level;

    private static string MineNote(GDEMakeItemRootData record) =>
        LangUtil.getStr("矿洞达到{0}层后解锁", $"{record.open_level + 1}");

    /// <summary>Takes the card's materials, and does what takes no time. False when some are lacking.</summary>
    /// <param name="newLevel">Of the motorcycle; machines and repairs need none.</param>
    public bool makeSysNow(int newLevel = 0)
    {
        var record = curMakeSysBase!;
        if (!Materials.Of(record).Take())
        {
            ErrorLine.Show("修复或升级失败", seconds: 3);
            closeMakeSys();
            return false;
        }
        if (_systemOnCard == motor_level_up)
            RaiseMotorcycle(newLevel);
        else if (MachineOnCard == null)
            RepairFacility(record);
        return true;
    }

    private MachineCard? MachineCardOf(System_Name_All machine) =>
        machine switch
        {
            motor_level_up => MachineCard.OfMotorcycle(SaveUtil.LevelOfFacility(motor)),
            kuang_zuan_jing_ji => MachineCard.Of(Drill),
            fa_mu_ji => MachineCard.Of(LumberMachine),
            _ => MachineCard.OfRepair(machine),
        };

    private void ShowMachineScene(System_Name_All machine)
    {
        makeSysMine.Active = machine == kuang_zuan_jing_ji;
        makeSysForest.Active = machine == fa_mu_ji;
        makeSysGarage.Active = MachineOnCard == null;
        if (machine == motor_level_up)
            ShelterLooks.ShowWornLook(makeSysFacility, SkinGroup.Motorcycle);
        else
            ShelterLooks.Stand(
                makeSysFacility,
                machine == motor ? ShelterLooks.MotorWreck : ShelterLooks.ScienceWreck
            );
    }

    private void ShowMachineCard(MachineCard card)
    {
        var materials = Materials.Of(card.Record);
        (makeSysNameLabel.Text, makeSysTipLabel.Text) = (card.Name, card.Tip);
        (makeSysInfoLabel.Text, makeSysCurInfoLabel.Text) = (card.NextEffect, card.PresentEffect);
        if (IsBeyondMine(card.Record))
            makeSysTipLabel.Text = MineNote(card.Record);
        else if (SaveUtil.LevelOfFacility(motor) is var level && IsBeyondShelter(level))
            makeSysTipLabel.Text = $"需要先提升避难所等级到{level}级";
        makeSysInfoLabel.Tint = card.IsRepair ? Colour.White : MachineGain;
        makeSysCurInfoLabel.Object.Parent!.Active = card.PresentEffect != "";
        new MaterialCells(makeSysMaterialRarityArr, makeSysMaterialIconArr, makeSysMaterialNumArr).Show(
            materials
        );
        makeSysUseBtnLabel.Text = card.Action;
        MendOrRaiseKey.Usable = materials.AreHeld;
        MendOrRaiseKey.Refuses = IsBeyondShelter(SaveUtil.LevelOfFacility(motor)) || IsBeyondMine(card.Record);
        makeSysUseBtnGuideShine.Active = card.Guides && MendOrRaiseKey.IsLit;
        makeSysTopMark.Active = card.IsAtTop;
        ShowMachineAtWork(MachineOnCard is { IsBeingRaised: true });
    }

    /// <summary>Shows on the card whether the machine is being raised.</summary>
    private void ShowMachineAtWork(bool isRunning)
    {
        makeSysUpingBg.Active = isRunning;
        MendOrRaiseKey.Object.Active = !isRunning && !makeSysTopMark.Active;
        foreach (var amount in makeSysMaterialNumArr)
            amount.Object.Active = !isRunning;
    }

    private void RaiseMotorcycle(int level)
    {
        Announce.Toast(LangUtil.getStr("摩托车成功升到{0}级！", $"{level}"));
        TimedMachine.ShowOff(Registry.MotorcycleShine);
        Audio_Util.Play("repair_success");
        SaveUtil.OpenFacility(motor, level);
        closeMakeSys();
        Registry.Player.NewServerEvent.NoteBest(EventQuestKind.MotorcycleReaches, level);
    }

    private void RepairFacility(GDEMakeItemRootData record)
    {
        Announce.Toast(
            LangUtil.getStr(record.item_key) + " " + LangUtil.getStr("修复成功！再次对话打开功能"),
            seconds: 4
        );
        // "make" is the workbench
        SaveUtil.OpenFacility(_systemOnCard is science or lab or motor ? _systemOnCard : make);
        repairTar?.Active = true;
        oldTar?.Active = false;
        Audio_Util.Play("repair_success");
        // The burst of light of a level-up
        repairTar?.Child("first_open_sys")?.Active = true;
        closeMakeSys();
        checkShowSkinBtnAlertPoint();
    }

    private void WireMachines()
    {
        makeSysClose.OnClick(closeMakeSys);
        MendOrRaiseKey.OnClick(makeSysClick);
        makeSysSpeedUpBtn.OnClick(makeSysSpeedUpBtnClick);
    }
}
