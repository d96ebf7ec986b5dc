/*
 * Runs the tabs of the skins window, one for each group, with the arrays indexed by group - 1.
 * ChooseSkinTab passes a click on to showSkinList, checkSkinTabAlertPoint sets the dots, and the
 * gem bench alone is held back by the player's level.
 */
namespace EmberWilds;

public partial class V_Gameing_UI_Root_3
{
    private const int DaysWithoutSkinDots = 1;

    [Count(11)]
    public SceneObject[] skin_tab_arr,
        skin_tab_choose_arr;

    [Count(11)]
    public SceneObject[] skin_tab_alert_point_arr;

    /// <summary>A <see cref="SkinGroup"/>.</summary>
    public int cur_open_skin_type;

    private TabBar SkinTabs => new(skin_tab_arr, skin_tab_choose_arr) { List = skinGrid };

    public void checkSkinTabAlertPoint()
    {
        // On day 1 this is false and puts out the dots of all tabs. Later a dot also needs a
        // waiting gift and a tab that the player may enter.
        bool showsDots = Registry.PlayerDay > DaysWithoutSkinDots;
        for (int group = 1; group <= skin_tab_alert_point_arr.Length; group++)
            skin_tab_alert_point_arr[group - 1].Active =
                showsDots && HasSkinGift(group) && AdmitsToSkinTab(group);
        if (showsDots)
            skinBtn_motor_alert_point?.Active = HasSkinGift(SkinGroup.Motorcycle);
    }

    private static bool AdmitsToSkinTab(int group) =>
        group != SkinGroup.GemBench || Registry.Player.curLevel >= Consts.GemsOpenAt;

    private void ShowGateOfGemBench()
    {
        bool isOpen = AdmitsToSkinTab(SkinGroup.GemBench);
        var tab = skin_tab_arr[SkinGroup.GemBench - 1].Get<Button>();
        tab.Refuses = !isOpen;
        tab.Text = isOpen ? "晶石台" : $"晶石台 {Consts.GemsOpenAt}级";
    }

    private void ChooseSkinTab(int group)
    {
        // The || asks Admits only for the gem bench; if it refuses, the list stays as it is.
        if (group != SkinGroup.GemBench || EntryKey.Admits(Consts.GemsOpenAt))
            showSkinList(group);
    }
}
