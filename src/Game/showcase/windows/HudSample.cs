/*
 * Fills the head-up display with sample values and offers methods that turn numbers into bars and
 * text. AwakeHud runs at the end of the bag's setup in the same class; it binds UI_B to the bag,
 * creates the stick and then sets the values, partly through ShowHealth, ShowLevel and ShowBoss.
 * Bars take a fraction while labels take the readable figure, so the two are set together.
 */
namespace EmberWilds;

/// <summary>Fills the head-up display with a sample.</summary>
public partial class V_Gameing_UI_Root
{
    public Bar hpPro,
        expPro,
        foodPro,
        waterPro,
        uiBossHpPro;
    public Label hp_txt,
        lvlTxt,
        mapQuestTxt1,
        mapQuestTxt2,
        mapQuestTxt3,
        uiBossName,
        uiBossMore,
        uiBossHpTxt,
        combo_kill_txt;
    public Label[] map_quest_num;
    public SceneObject uiBossHp,
        mobile_ten_control,
        tenJoyFixPb,
        weapon_2_choose;
    public Image Q_icon,
        UI_FOOD_icon,
        UI_WATER_icon,
        weapon_0_icon,
        weapon_1_icon,
        weapon_2_icon;
    public Label Q_num,
        UI_FOOD_num,
        UI_WATER_num,
        weapon_1_num,
        weapon_2_num,
        btnSkillCD2_txt;
    public Button UI_B,
        UI_FIRE,
        btnReload,
        btnSkill1;

    /// <summary>The stick that steers the hero.</summary>
    public Joystick? Stick { get; private set; }

    private void AwakeHud()
    {
        UI_B.OnClick(_ => Show(uiBagObj));
        // Stick is null until this line has run, so code that steers by it must allow for that.
        Stick = tenJoyFixPb.Clone(mobile_ten_control).Get<Joystick>();
        // Switched on explicitly, so the template it is cloned from may itself be inactive.
        Stick.Object.Active = true;
        ShowHealth(2340, 3000);
        ShowLevel(27, 0.46f);
        (foodPro.Value, waterPro.Value) = (0.7f, 0.55f);
        mapQuestTxt1.Text = "主线 · 旧城环路";
        mapQuestTxt2.Text = "清除感染者";
        mapQuestTxt3.Text = "击败铁面屠夫";
        (map_quest_num[0].Text, map_quest_num[1].Text) = ("17/30", "0/1");
        ShowBoss("铁面屠夫", 0.64f);
        combo_kill_txt.Text = "12";
        Show(Q_icon, Q_num, 1003, "5");
        Show(UI_FOOD_icon, UI_FOOD_num, 2003, "3");
        Show(UI_WATER_icon, UI_WATER_num, 3001, "4");
        weapon_0_icon.Art = "Res_Texture/item/item_41331";
        Show(weapon_1_icon, weapon_1_num, 42132, "12/96");
        Show(weapon_2_icon, weapon_2_num, 43143, "28/180");
        weapon_2_choose.Active = true;
        btnSkillCD2_txt.Text = "6";
    }

    public void ShowHealth(int now, int most)
    {
        // Without the cast, any health below most would be cut to 0. 2340 of 3000 gives 0.78; most
        // has to be above 0.
        hpPro.Value = (float)now / most;
        hp_txt.Text = $"{now:N0} / {most:N0}";
    }

    public void ShowLevel(int level, float towardsNext)
    {
        lvlTxt.Text = $"Lv.{level}";
        expPro.Value = towardsNext;
    }

    public void ShowBoss(string name, float health)
    {
        // health is a fraction, not points: 0.64 reads as 64%, and at 0 the whole boss display is
        // hidden.
        uiBossHp.Active = health > 0;
        uiBossHpPro.Value = health;
        uiBossName.Text = name;
        uiBossMore.Text = "×3";
        uiBossHpTxt.Text = $"{health * 100:0}%";
    }

    public void ShowCombo(int kills)
    {
        combo_kill_txt.Text = kills.ToString();
        // Switches the label's parent, so that what surrounds the number goes with it; a single
        // kill isn't shown as a combo.
        combo_kill_txt.Object.Parent!.Active = kills > 1;
    }

    private static void Show(Image icon, Label number, int item, string text)
    {
        icon.Art = $"Res_Texture/item/item_{item}";
        number.Text = text;
    }
}
