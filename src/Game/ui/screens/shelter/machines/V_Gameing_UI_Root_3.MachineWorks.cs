using static EmberWilds.System_Name_All;

namespace EmberWilds;

public partial class V_Gameing_UI_Root_3
{
    /// <summary>
    /// Takes the materials, and finishes at once what needs no time. Returns false when materials are lacking.
    /// </summary>
    /// <param name="newLevel">The motorcycle's new level; machines and repairs need none.</param>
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
        // Any other repair is that of the workbench, whose name in the code is "make"
        SaveUtil.OpenFacility(_systemOnCard is science or lab or motor ? _systemOnCard : make);
        repairTar?.Active = true;
        oldTar?.Active = false;
        Audio_Util.Play("repair_success");
        // Shows the burst of light of a level-up
        repairTar?.Child("first_open_sys")?.Active = true;
        closeMakeSys();
        checkShowSkinBtnAlertPoint();
    }
}
