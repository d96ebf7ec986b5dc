namespace EmberWilds;

public partial class V_Gameing_UI_Root
{
    private const int LevelOfBoxShop = 30,
        LevelOfExperienceText = 21,
        LevelsOfTitleHint = 5,
        TenThousand = 10_000;

    /// <summary>The buttons of the mech and of its bonuses appear this many levels before they work.</summary>
    private const int MechKeyLead = 2,
        MechBonusKeyLead = 3;

    public SceneObject player_equip_bg,
        player_ji_jia_shine,
        playerSkinBtn;

    public SceneObject player_ji_jia_bg;
    public SceneObject JiJia_Enhance_Epic_open_btn;
    public Button player_ji_jia_btn;
    public Label exp_txt;
    public SceneObject exp_line;

    /// <summary>The marks of new gear: at the five places of equipment, then at the weapon.</summary>
    [Count(6)]
    public SceneObject[] equip_new_icon_arr;

    /// <summary>True while the sheet shows the gear.</summary>
    public bool isChangeToJiJia;

    /// <inheritdoc cref="isChangeToJiJia"/>
    public ref bool IsGearPageShown => ref isChangeToJiJia;

    public void TurnSheet() => player_ji_jia_btn_click();

    public void player_ji_jia_btn_click(SceneObject? btn = null)
    {
        if (btn != null && !PassGate(Consts.MechOpensAt, toastSeconds: 1))
            return;
        IsGearPageShown = !IsGearPageShown;
        player_equip_bg.Active = IsGearPageShown;
        player_ji_jia_bg.Active = !IsGearPageShown;
        player_ji_jia_btn.Refuses = Registry.Player.curLevel < Consts.MechOpensAt;
        player_ji_jia_btn.Text = player_ji_jia_btn.Refuses
            ? LangUtil.getStr("{0}级", $"{Consts.MechOpensAt}")
            : LangUtil.getStr(IsGearPageShown ? "机甲" : "装备");
        player_ji_jia_shine.Active = Registry.Player.Mech.curEquipCount == MechParts;
        JiJia_Enhance_Epic_open_btn.Active =
            Registry.Player.curLevel >= Consts.MechRaisingOpensAt - MechBonusKeyLead;
    }

    /// <summary>Marks a place on the sheet whose piece is new, or long outgrown.</summary>
    /// <param name="equipType">An <see cref="EquipType"/>; all weapons share a mark.</param>
    public void showEquipNewIcon(int equipType)
    {
        bool isEquipment = equipType is >= EquipType.Clothes and <= EquipType.Armour;
        equip_new_icon_arr[isEquipment ? equipType - EquipType.Clothes : ^1].Active = true;
    }

    public void closeEquipNewIcon()
    {
        foreach (var mark in equip_new_icon_arr)
            mark.Active = false;
    }

    private void OpenSheet()
    {
        int level = Registry.Player.curLevel;
        var rewards = RewardWindows;
        rewards.titleSysBtn.Active = level >= Consts.TitlesOpenAt;
        if (
            level < Consts.TitlesOpenAt + LevelsOfTitleHint
            && Util.HasNeverHappened("title_first_open") // the player has never looked at the titles
        )
            rewards.titleSysBtnAlertPoint.Active = true;
        ShelterWindows.box_shop_open_btn.Active = level >= LevelOfBoxShop;
        playerSkinBtn.Active = SaveUtil.loadAllSkinId() != null;
        IsGearPageShown = false;
        TurnSheet();
        player_ji_jia_btn.Object.Active =
            Registry.IsMechUpdateOut && level >= Consts.MechOpensAt - MechKeyLead;
        updatePlayerInfo();

        long gained = (Registry.Player.TotalExperience - Registry.Player.LevelBeginsAt) / TenThousand,
            needed = (Registry.Player.NextLevelAt - Registry.Player.LevelBeginsAt) / TenThousand;
        exp_line.Active = level >= LevelOfExperienceText && !Registry.Player.IsAtTopLevel;
        exp_txt.Text = exp_line.Active ? $"{gained}万/{needed}万" : "";
    }
}
