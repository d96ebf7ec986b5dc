/*
 * Shows the motorcycle in the window of chapters and leads to its upgrade. openChapter calls
 * ShowMotorcycle at each opening, with true only for the list of sweeps.
 */
namespace EmberWilds;

public partial class V_Gameing_UI_Root_3
{
    public SceneObject chapterTimeIcon;

    public Label chapterTimeTxt;
    public Image chapterMotor;

    private static int MotorLevel => SaveUtil.LevelOfFacility(System_Name_All.motor);

    public void motorLevelUpBtnClick(SceneObject? btn)
    {
        chapterCloseBtnClick();
        OpenWorks(System_Name_All.motor_level_up);
    }

    private void ShowMotorcycle(bool isShown)
    {
        // Switched both ways, because the same window may last have been open for the other
        // purpose.
        chapterTimeIcon.Active =
            motorLevelUpBtn.Active =
            skinBtn_motor.Active =
            chapterMotor.Object.Active =
                isShown;
        if (!isShown)
            return;
        int level = MotorLevel;
        Audio_Util.Play("ui_open_motor");
        chapterTitleLabel.Text = LangUtil.getStr("摩托车[FFFB67]{0}级[-]", $"{level}");
        ShelterLooks.ShowWornLook(chapterMotor, SkinGroup.Motorcycle);
        updateMotorCountTxt();
        // The hint needs both a high enough player level and a motorcycle not yet upgraded past
        // level 1.
        motor_lv_up_guide.Active = Registry.Player.curLevel >= SweepsGuidedToLevel && level <= 1;
        motorLevelUpBtnAlertPoint.Active = MachineCard.MayMotorcycleRise;
    }
}
